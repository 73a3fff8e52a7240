using System.Buffers.Binary;

namespace Tessaroon.Server;

/// <summary>
/// What SQLite keeps beside the server's file until it is copied into it. SQLite does not notice that somebody has put another copy of
/// the file in place, and would ruin that copy with a journal that is not its own.
/// </summary>
internal sealed class Journal(string file)
{
    // Where SQLite's file format has these things.
    private const int HeadSize = 32, PageSizeAt = 8, SaltAt = 16, FrameHeadSize = 24, FrameSaltAt = 8, SaltSize = 8;
    private const int ChangeNumberAt = 68;

    private readonly string path = file + "-wal";

    public bool IsEmpty => new FileInfo(path) is not { Exists: true, Length: > 0 };

    /// <summary>
    /// The change number in the file alone. SQLite cannot tell it while a journal that was copied only in part has left the file unfinished.
    /// </summary>
    public static int ChangeNumberOf(string file)
    {
        var page = new byte[ChangeNumberAt + sizeof(int)];
        using var content = File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        content.ReadAtLeast(page, page.Length, throwOnEndOfStream: false);
        return NumberAt(page, ChangeNumberAt);
    }

    /// <summary>Whether it goes on from a file with that change number, or has been copied into it up to there.</summary>
    public bool Continues(int change)
    {
        if (IsEmpty) return true;

        var changes = ReadChangeNumbers();

        // An earlier version of the game did not number its changes.
        return changes is [] || changes[0] == change + 1 || changes.Contains(change);
    }

    /// <summary>Gives it and its index other names, and returns the error that tells of it.</summary>
    public StorageException PutAside(StorageTrouble reason)
    {
        var ending = $".{DateTime.UtcNow:yyyyMMddHHmmss}.foreign";
        HeldFile.Move(path, path + ending);
        if (File.Exists(file + "-shm")) HeldFile.Move(file + "-shm", file + "-shm" + ending);

        return new(reason, path + ending, $"the journal of another {Database.FileName} was put aside");
    }

    /// <summary>The change numbers in all first pages of the journal, which every change writes.</summary>
    private List<int> ReadChangeNumbers()
    {
        var changes = new List<int>();
        using var journal = File.Open(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var head = new byte[HeadSize];
        journal.ReadAtLeast(head, HeadSize, throwOnEndOfStream: false);
        if (NumberAt(head, PageSizeAt) is not (>= 512 and <= 65536 and var pageSize)) return changes;

        // Behind the latest frames lie old ones, with another salt.
        var frame = new byte[FrameHeadSize + pageSize];
        while (journal.ReadAtLeast(frame, frame.Length, throwOnEndOfStream: false) == frame.Length
            && frame.AsSpan(FrameSaltAt, SaltSize).SequenceEqual(head.AsSpan(SaltAt, SaltSize)))
        {
            if (NumberAt(frame, 0) == 1) changes.Add(NumberAt(frame, FrameHeadSize + ChangeNumberAt));
        }

        return changes;
    }

    private static int NumberAt(byte[] bytes, int place) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(place));
}
