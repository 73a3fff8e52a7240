using System.Text.RegularExpressions;

namespace Tessaroon.Generator;

/// <summary>One column of the table schema: "name type", then perhaps "text", "picture:set|set" or "row:Table[.column]".</summary>
internal sealed partial record ColumnSchema(string Name, string Type, string Link)
{
    public string? TargetTable => Link.StartsWith("row:", StringComparison.Ordinal) ? Argument.Split('.')[0] : null;

    public string? TargetColumn => TargetTable is null ? null : Argument.Split('.').ElementAtOrDefault(1);

    public string[] IconSets => Link.StartsWith("picture:", StringComparison.Ordinal) ? Argument.Split('|') : [];

    [GeneratedRegex(@"^(\w+) (long|bool|(?:int|float|string)(?:\[\])?)(?: (text|picture:\w+(?:\|\w+)*|row:\w+(?:\.\w+)?))?$")]
    private static partial Regex Grammar { get; }

    private string Argument => Link.Split(':')[1];

    public static ColumnSchema Parse(string table, string text) => Grammar.Match(text) is { Success: true, Groups: var parts }
        ? new ColumnSchema(parts[1].Value, parts[2].Value, parts[3].Value)
        : throw new FormatException($"{table}: \"{text}\" is not a column.");
}
