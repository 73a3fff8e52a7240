using Tessaroon.Generator;

try
{
    foreach (var (path, text) in GeneratedFiles.Outdated(".").ToList())
    {
        if (text is null)
        {
            File.Delete(path);
            Console.WriteLine($"removed {path}");
            continue;
        }

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        Console.WriteLine($"wrote {path}");
    }

    Console.WriteLine("All generated files agree with their schemas.");
    return 0;
}
catch (FormatException error)
{
    Console.Error.WriteLine($"error: {error.Message}");
    return 1;
}
