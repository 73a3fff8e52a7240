namespace Tessaroon.Builder;

/// <summary>File operations that stay right when builds are cut off or run side by side.</summary>
internal static class Disk
{
    private static readonly TimeSpan LongestWait = TimeSpan.FromMinutes(15);

    /// <summary>Changes when the file does, and is known without reading it.</summary>
    public static string Stamp(string file) =>
        new FileInfo(file) is { Exists: true } info ? $"{info.Length} {info.LastWriteTimeUtc.Ticks}" : "";

    /// <summary>Readers see the old file or the new one, never a part; a file that is right already keeps its time.</summary>
    public static void Write(string file, byte[] bytes)
    {
        if (File.Exists(file) && File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var draft = $"{file}.{Guid.NewGuid():N}";
        File.WriteAllBytes(draft, bytes);
        File.Move(draft, file, overwrite: true);
    }

    /// <summary>Waits until no other process holds the file. The system frees it when its holder dies.</summary>
    public static IDisposable Lock(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var giveUp = DateTime.UtcNow + LongestWait;
        while (true)
        {
            try
            {
                return File.Open(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(file) && DateTime.UtcNow < giveUp)
            {
                Thread.Sleep(50);
            }
        }
    }

    /// <summary>Removes all other files below a folder, and the folders that this leaves empty.</summary>
    public static void KeepOnly(string folder, IReadOnlySet<string> files)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder).Where(file => !files.Contains(file))) File.Delete(file);
        foreach (var inner in Directory.GetDirectories(folder))
        {
            if (new DirectoryInfo(inner).LinkTarget is not null) continue;
            KeepOnly(inner, files);
            if (!Directory.EnumerateFileSystemEntries(inner).Any()) Directory.Delete(inner);
        }
    }
}
