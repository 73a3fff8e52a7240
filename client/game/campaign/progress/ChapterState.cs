namespace Tessaroon.Client;

/// <summary>How far a player has come with a chapter. NotOpen is one whose day has not come.</summary>
public enum ChapterState
{
    None = 0,
    Lock = 1,
    Unlock = 2,
    Pass = 3,
    NotOpen = 4,
}
