using System.Diagnostics;

namespace Tessaroon.Server;

/// <summary>Renames or opens a file that others hold for a moment: Windows refuses that while a virus scanner or backup reads it.</summary>
internal static class HeldFile
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1), Pause = TimeSpan.FromMilliseconds(20);

    /// <summary>Opens a file for this process alone, and makes it if there is none.</summary>
    public static FileStream Claim(string path)
    {
        FileStream? claimed = null;
        Insist(() => claimed = File.Open(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None), () => File.Exists(path));
        return claimed!;
    }

    /// <summary>Fails at once when the file is gone, or when another has the new name.</summary>
    public static void Move(string path, string newPath) =>
        Insist(() => File.Move(path, newPath), () => File.Exists(path) && !File.Exists(newPath));

    private static void Insist(Action act, Func<bool> mayPass)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            try
            {
                act();
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException
                && mayPass() && Stopwatch.GetElapsedTime(start) < Patience)
            {
                Thread.Sleep(Pause);
            }
        }
    }
}
