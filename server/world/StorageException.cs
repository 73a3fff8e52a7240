using Microsoft.Data.Sqlite;

namespace Tessaroon.Server;

/// <summary>The server's file cannot be used, for a reason that its owner can do something about.</summary>
public sealed class StorageException(StorageTrouble trouble, string file, string detail) : IOException($"{file}: {detail}")
{
    // What .NET gives where a file is locked or a disk is full: EAGAIN and ENOSPC, and what Windows has for them.
    private const int Again = 11, AgainOnMac = 35, Shared = unchecked((int)0x80070020), NoSpace = 28, DiskFull = unchecked((int)0x80070070);

    // The same for a disk that cannot read what it holds: EIO, and two errors of Windows.
    private const int BadSector = 5, BadData = unchecked((int)0x80070017), BadDevice = unchecked((int)0x8007045D);

    private const int Busy = 5, Locked = 6, ReadOnly = 8, InputOutput = 10, Corrupt = 11, Full = 13, CannotOpen = 14, NoDatabase = 26;
    private const int ReadFailed = InputOutput | (1 << 8), LockFailed = InputOutput | (15 << 8);

    public StorageTrouble Trouble => trouble;

    public string File => file;

    /// <summary>What a player whose city is damaged or gone can go on with.</summary>
    public WorldCopy? Copy => field ??= trouble is StorageTrouble.Damaged or StorageTrouble.DamagedRecord or StorageTrouble.MissingFile
        ? FindCopy()
        : null;

    /// <summary>Null for an error that is not about the file, such as a mistake in a query.</summary>
    internal static StorageTrouble? TroubleIn(Exception error) => error switch
    {
        SqliteException { SqliteErrorCode: Busy or Locked } => StorageTrouble.InUse,
        SqliteException { SqliteErrorCode: Corrupt or NoDatabase } => StorageTrouble.Damaged,
        SqliteException { SqliteExtendedErrorCode: ReadFailed } or IOException { HResult: BadSector or BadData or BadDevice }
            => StorageTrouble.Damaged,
        SqliteException { SqliteErrorCode: ReadOnly or CannotOpen } or UnauthorizedAccessException => StorageTrouble.ReadOnly,

        // SQLite opens a write-protected file for reading, and only fails at the lock for writing.
        SqliteException { SqliteExtendedErrorCode: LockFailed } => StorageTrouble.ReadOnly,

        // On a Mac, the lock with which .NET reads a file meets that of the server that has it open.
        IOException { HResult: Again or AgainOnMac or Shared } => StorageTrouble.InUse,
        IOException { HResult: NoSpace or DiskFull } => StorageTrouble.Full,

        // A limit on the size of files, or a quota, is reported as a failed write.
        SqliteException { SqliteErrorCode: Full or InputOutput } => StorageTrouble.Full,
        _ => null,
    };

    private WorldCopy? FindCopy()
    {
        try
        {
            return new WorldCopies(file).LatestSound;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Without the folder of copies, the player still has to hear of the trouble itself.
            return null;
        }
    }
}
