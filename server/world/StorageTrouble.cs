namespace Tessaroon.Server;

/// <summary>Why the server's file cannot be used.</summary>
public enum StorageTrouble
{
    InUse,
    Damaged,
    ReadOnly,
    Full,
}
