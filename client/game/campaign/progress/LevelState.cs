namespace Tessaroon.Client;

/// <summary>Whether a level is locked, waits to be won, or is won.</summary>
public enum LevelState
{
    None = 0,
    Lock = 1,
    Unlock = 2,
    Pass = 3,
}
