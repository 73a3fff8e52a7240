using System.Text.Json;

namespace Tessaroon.Tools;

/// <summary>Makes the window ids and the rows of the window registry from their list.</summary>
public sealed class WindowGenerator : IGenerator
{
    private const string Home = "client/framework/views/registry";
    private const string ListPath = $"{Home}/windows.json";

    private const string Preamble = $"""
        // Generated from {ListPath} by "dotnet run --project tools -- generate". Change the list, not this file.

        namespace Tessaroon.Client;
        """;

    public string Folder => Home;

    public IEnumerable<(string Path, string Text)> Generate(string root)
    {
        var list = ReadList(root);
        yield return ($"{Home}/WindowType.g.cs", $$"""
            {{Preamble}}

            /// <summary>The ids by which windows are opened, grouped by hundreds for each feature.</summary>
            public static class WindowType
            {
            {{string.Join('\n', list.Ids.Select(id => $"    public const int {id.Key} = {id.Value};"))}}
            }

            """);
        yield return ($"{Home}/WindowRegistry.g.cs", $$"""
            {{Preamble}}

            public static partial class WindowRegistry
            {
                private static WindowRow[] ListedScreens() =>
                [
            {{string.Join('\n', list.Screens)}}
                ];

                private static WindowRow[] ListedWindows() =>
                [
            {{string.Join('\n', list.Windows)}}
                ];
            }

            """);
    }

    private static WindowList ReadList(string root)
    {
        try
        {
            return JsonSerializer.Deserialize<WindowList>(File.ReadAllText(Path.Combine(root, ListPath)), JsonSerializerOptions.Web)!;
        }
        catch (JsonException error)
        {
            throw new FormatException($"{ListPath}: {error.Message}", error);
        }
    }

    private sealed record WindowList(Row[] Screens, Row[] Windows, OrderedDictionary<string, int> Ids);

    private sealed record Row(
        int Id, string Class, string Template, int Level, bool Modal, bool TapCloses, string? Align, bool ManualCloseOnly)
    {
        public override string ToString() => $"        new({Id}, \"{Class}\", \"{Template}\", {Level}"
            + (Modal ? ", Modal: true" : "")
            + (TapCloses ? ", TapCloses: true" : "")
            + (Align is null ? "" : $", Align: AlignType.{Align}")
            + (ManualCloseOnly ? ", ManualCloseOnly: true" : "")
            + "),";
    }
}
