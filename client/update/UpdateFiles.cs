using System.Xml;
using System.Xml.Linq;

namespace Tessaroon.Client;

/// <summary>Reads what a server sent without trusting it, and writes to a disk that may refuse.</summary>
internal static class UpdateFiles
{
    /// <summary>A download lies beside its place under this ending until it is found good: the loaders take whatever they find.</summary>
    public const string Unchecked = ".unchecked";

    /// <exception cref="InvalidDataException">It is no XML, or has a document type, which could name other files.</exception>
    public static XElement ParseXml(string text)
    {
        try
        {
            using var reader = XmlReader.Create(new StringReader(text), new() { DtdProcessing = DtdProcessing.Prohibit });
            return XDocument.Load(reader).Root!;
        }
        catch (XmlException exception)
        {
            throw new InvalidDataException(exception.Message, exception);
        }
    }

    /// <exception cref="InvalidDataException">The attribute is missing.</exception>
    public static string Required(this XElement entry, string attribute) =>
        entry.Attribute(attribute)?.Value ?? throw new InvalidDataException($"<{entry.Name}> lacks \"{attribute}\"");

    /// <returns>False, with a line in the log, when the disk refused.</returns>
    public static bool Try(string path, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"savetofile {path} error {exception.Message}");
            return false;
        }
    }
}
