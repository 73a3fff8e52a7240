using System.Buffers.Binary;

namespace Tessaroon.Server;

/// <summary>
/// What SQLite keeps beside the server's file until it is copied into it. SQLite does not notice that somebody has put another copy of
/// the file in place, and would ruin that copy with a journal that is not its own. So each change has a number: see
/// <see cref="Database.NumberChange"/>.
/// </summary>
internal sealed class Journal(string file)
{
    // Where SQLite's file format has these things.
    private const int HeadSize = 32, PageSizeAt = 8, SaltAt = 16, FrameHeadSize = 24, CommitAt = 4, FrameSaltAt = 8, SaltSize = 8;
    private const int ChangeNumberAt = 68;

    private const string Foreign = ".foreign";

    private readonly string path = file + "-wal";

    public bool IsEmpty => new FileInfo(path) is not { Exists: true, Length: > 0 };

    private static string Stamp => $".{DateTime.UtcNow:yyyyMMddHHmmss}";

    /// <summary>
    /// The change number in the file alone; null if it is no database. SQLite cannot tell either while there is a journal: it reads the first
    /// page from there, also if the journal was copied only in part.
    /// </summary>
    public static int? ChangeNumberOf(string file)
    {
        var page = new byte[ChangeNumberAt + sizeof(int)];
        using var content = File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        content.ReadAtLeast(page, page.Length, throwOnEndOfStream: false);
        return page.AsSpan().StartsWith("SQLite format 3\0"u8) ? NumberAt(page, ChangeNumberAt) : null;
    }

    /// <summary>Whether SQLite may read it with the file: it goes on from there, or has been copied into the file up to there.</summary>
    /// <param name="inFile">The <see cref="ChangeNumberOf"/> the file.</param>
    public bool Continues(int inFile)
    {
        if (IsEmpty) return true;

        var changes = ChangeNumbersIn(path);

        // An earlier version of the game did not number its changes.
        return changes is [] || changes[0] == inFile + 1 || changes.Contains(inFile);
    }

    /// <summary>Gives it and its index other names, and returns its own.</summary>
    public string PutAside()
    {
        var ending = Stamp + Foreign;
        HeldFile.Move(path, path + ending);
        if (File.Exists(file + "-shm")) HeldFile.Move(file + "-shm", file + "-shm" + ending);

        return path + ending;
    }

    /// <summary>A file that was away when its journal was put aside, and has come back, gets it back.</summary>
    /// <param name="inFile">The <see cref="ChangeNumberOf"/> the file.</param>
    public void Return(int inFile)
    {
        // An earlier version did not number its changes, so any journal of its time would seem to fit.
        if (!IsEmpty || inFile == 0) return;

        // One that ends with the file's own number has nothing to add to it.
        var folder = Path.GetDirectoryName(path)!;
        var own = Directory.GetFiles(folder, $"{Path.GetFileName(path)}.*{Foreign}").FirstOrDefault(aside =>
            ChangeNumbersIn(aside) is [var first, ..] changes && (first == inFile + 1 || changes.SkipLast(1).Contains(inFile)));
        if (own is null) return;

        File.Delete(path);
        HeldFile.Move(own, path);
    }

    /// <summary>Whether SQLite has read less in it than was written, because a part of it is damaged.</summary>
    /// <param name="read">The latest change that SQLite has found in the file and its journal.</param>
    public bool IsAheadOf(int read) => !IsEmpty && ChangeNumbersIn(path, isPastDamage: true).LastOrDefault() != read;

    /// <summary>Saves it from being written over, and gives the name of the copy.</summary>
    public string Keep()
    {
        var copy = $"{path}{Stamp}.damaged";
        File.Copy(path, copy);
        return copy;
    }

    /// <summary>The change numbers in all first pages of a journal, which every change writes. One that was cut short does not count.</summary>
    /// <param name="isPastDamage">Whether to go on where SQLite stops reading.</param>
    private static List<int> ChangeNumbersIn(string path, bool isPastDamage = false)
    {
        var changes = new List<int>();
        int? begun = null;
        using var journal = File.Open(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var head = new byte[HeadSize];
        journal.ReadAtLeast(head, HeadSize, throwOnEndOfStream: false);
        if (NumberAt(head, PageSizeAt) is not (>= 512 and <= 65536 and var pageSize)) return changes;

        var frame = new byte[FrameHeadSize + pageSize];
        while (journal.ReadAtLeast(frame, frame.Length, throwOnEndOfStream: false) == frame.Length)
        {
            // A frame with another salt is damaged, or old: behind the latest frames lie those of an earlier use of the same journal.
            if (!frame.AsSpan(FrameSaltAt, SaltSize).SequenceEqual(head.AsSpan(SaltAt, SaltSize)))
            {
                if (isPastDamage) continue;
                break;
            }

            if (NumberAt(frame, 0) == 1) begun = NumberAt(frame, FrameHeadSize + ChangeNumberAt);
            if (NumberAt(frame, CommitAt) == 0 || begun is not { } change) continue;

            changes.Add(change);
            begun = null;
        }

        return changes;
    }

    private static int NumberAt(byte[] bytes, int place) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(place));
}
