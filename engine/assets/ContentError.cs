using System.Xml;

namespace Tessaroon.Engine;

/// <summary>A mistake in a content file, told in words for its author. Whoever catches it knows the file and the line.</summary>
internal sealed class ContentError(string message) : Exception(message)
{
    /// <summary>What the member is set to all the same.</summary>
    public object? StandIn { get; init; }

    /// <summary>"There is no colour 'Gren'. Did you mean 'Green'?"</summary>
    public static ContentError Unknown(string what, string name, IEnumerable<string> known) =>
        new($"There is no {what} '{name}'{Spelling.Hint(name, known)}");

    /// <summary>Whatever goes wrong while reading is logged under the file's name and gives null.</summary>
    public static T? Guard<T>(string file, Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (XmlException error)
        {
            EngineLog.Error($"{file}:{error.LineNumber}: {error.Message}");
        }
        catch (Exception error)
        {
            var namesFile = error.Message.StartsWith($"{file}:", StringComparison.Ordinal);
            EngineLog.Error(namesFile ? error.Message : $"{file}: {error.Message}");
        }
        return null;
    }
}
