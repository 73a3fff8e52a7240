using System.Diagnostics;

namespace Tessaroon.Engine;

/// <summary>Writes files so that a crash at any moment leaves either the old content or the new, whole.</summary>
public static class SafeFile
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1), Pause = TimeSpan.FromMilliseconds(20);

    /// <summary>Whoever holds a file may be writing to a slow disk.</summary>
    private static readonly TimeSpan PatienceWithHolder = TimeSpan.FromSeconds(5);

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var draft = path + ".draft";
        using (var file = File.Create(draft))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }

        Replace(path, draft);
    }

    /// <summary>Gives a finished file its name. Windows refuses that while a virus scanner or a backup holds either of the two.</summary>
    public static void Replace(string path, string draft)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            try
            {
                File.Move(draft, path, overwrite: true);
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException
                && Stopwatch.GetElapsedTime(start) < Patience && !IsWriteProtected(path))
            {
                Thread.Sleep(Pause);
            }
        }
    }

    /// <summary>Waits until no other process holds the file. The system frees it when its holder ends.</summary>
    /// <exception cref="IOException">It is still held after some seconds, or cannot be made.</exception>
    public static IDisposable Hold(string path)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            try
            {
                return File.Open(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(path) && Stopwatch.GetElapsedTime(start) < PatienceWithHolder)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    /// <summary>That does not pass by itself.</summary>
    private static bool IsWriteProtected(string path) => Path.Exists(path) && File.GetAttributes(path).HasFlag(FileAttributes.ReadOnly);
}
