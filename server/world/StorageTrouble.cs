namespace Tessaroon.Server;

/// <summary>Why the server's file cannot be used.</summary>
public enum StorageTrouble
{
    InUse,
    Damaged,
    ReadOnly,
    Full,

    /// <summary>The file works, and is held open, but something that it stores cannot be read.</summary>
    DamagedRecord,

    /// <summary>Beside the file lay the journal of another copy, which is put aside now. The next try opens the file.</summary>
    ForeignJournal,

    /// <summary>Only copies or the journal are left of the file. Without a copy, the next try begins a new city.</summary>
    MissingFile,
}
