namespace Tessaroon.Generator;

/// <summary>Holds the generated files of the repository against their schemas.</summary>
public static class GeneratedFiles
{
    private static readonly IGenerator[] Generators = [new ProtocolGenerator(), new TableGenerator()];

    /// <summary>The files that are not what their schema gives, each with its right text, or with null where it has to go.</summary>
    public static IEnumerable<(string Path, string? Text)> Outdated(string root)
    {
        foreach (var generator in Generators)
        {
            var wanted = generator.Generate(root).ToDictionary(file => file.Path, file => file.Text.ReplaceLineEndings("\n"));
            foreach (var (path, text) in wanted)
            {
                var file = Path.Combine(root, path);
                if (!File.Exists(file) || File.ReadAllText(file) != text) yield return (path, text);
            }

            foreach (var path in Present(root, generator.Folder).Except(wanted.Keys)) yield return (path, null);
        }
    }

    private static List<string> Present(string root, string folder)
    {
        var directory = new DirectoryInfo(Path.Combine(root, folder));
        var files = directory.Exists ? directory.GetFiles("*.g.cs", SearchOption.AllDirectories) : [];
        return [.. files.Select(file => Path.GetRelativePath(root, file.FullName).Replace('\\', '/'))];
    }
}
