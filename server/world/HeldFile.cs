using System.Diagnostics;

namespace Tessaroon.Server;

/// <summary>Renames or opens a file that others hold for a moment: Windows refuses that while a virus scanner or backup reads it.</summary>
internal static class HeldFile
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1), Pause = TimeSpan.FromMilliseconds(20);

    /// <summary>Opens a file for this process alone, and makes it if there is none.</summary>
    public static FileStream Claim(string path)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            try
            {
                return File.Open(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (File.Exists(path) && Stopwatch.GetElapsedTime(start) < Patience)
            {
                Thread.Sleep(Pause);
            }
        }
    }

    /// <summary>Fails at once when the file is gone, or when another has the new name.</summary>
    public static void Move(string path, string newPath)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            try
            {
                File.Move(path, newPath);
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException
                && File.Exists(path) && !File.Exists(newPath) && Stopwatch.GetElapsedTime(start) < Patience)
            {
                Thread.Sleep(Pause);
            }
        }
    }
}
