/*
 * Writes objects as indented XML without a declaration and reads them back from a text or a
 * stream. The work runs inside Failures.LoggedAsDefault, so an error comes back as null, or as
 * false from the generic overloads.
 */
using System.Diagnostics.CodeAnalysis;
using System.Xml;
using System.Xml.Serialization;

namespace Tessaroon.Client;

/// <summary>Objects to and from XML. A failure is logged and gives nothing; document type definitions are refused.</summary>
public static class XmlUtil
{
    public static string? Serializer<T>(T value) => Serializer(value, typeof(T));

    public static string? Serializer(object? value, Type type) => Failures.LoggedAsDefault(() =>
    {
        using var text = new StringWriter();
        // The writer is closed by its own block before the text is taken, or buffered output could
        // be missing.
        using (var writer = XmlWriter.Create(text, new() { Indent = true, OmitXmlDeclaration = true }))
            new XmlSerializer(type).Serialize(writer, value);
        return text.ToString();
    });

    public static object? Deserialize(string xml, Type type) => Read(() => XmlReader.Create(new StringReader(xml)), type);

    /// <summary>
    /// The reader's default settings leave the stream open for the caller to close.
    /// </summary>
    public static object? Deserialize(Stream xml, Type type) => Read(() => XmlReader.Create(xml), type);

    public static bool Deserialize<T>(string xml, [NotNullWhen(true)] out T? value) where T : class =>
        (value = (T?)Deserialize(xml, typeof(T))) is not null;

    public static bool Deserialize<T>(Stream xml, [NotNullWhen(true)] out T? value) where T : class =>
        (value = (T?)Deserialize(xml, typeof(T))) is not null;

    /// <summary>
    /// The reader comes as a function so that a failure to open it is logged too.
    /// </summary>
    private static object? Read(Func<XmlReader> open, Type type) => Failures.LoggedAsDefault(() =>
    {
        using var reader = open();
        return new XmlSerializer(type).Deserialize(reader);
    });
}
