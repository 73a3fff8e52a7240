using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Brings every generated file up to date with its schema.</summary>
public sealed class GenerateCommand : ICommand
{
    public string Name => "generate";

    public string Usage => """
        generate
            rewrites every generated file from its schema
        """;

    public int Run(string[] arguments)
    {
        if (arguments.Length > 0) return 2;

        var root = ContentFolders.Repository!;
        List<(string Path, string? Text)> outdated;
        try
        {
            outdated = [.. GeneratedFiles.Outdated(root)];
        }
        catch (FormatException error)
        {
            Console.Error.WriteLine($"error: {error.Message}");
            return 1;
        }

        foreach (var (path, text) in outdated)
        {
            var file = new FileInfo(Path.Combine(root, path));
            if (text is null)
            {
                file.Delete();
                Console.WriteLine($"removed {path}");
                continue;
            }

            file.Directory!.Create();
            File.WriteAllText(file.FullName, text);
            Console.WriteLine($"wrote {path}");
        }

        Console.WriteLine("All generated files agree with their schemas.");
        return 0;
    }
}
