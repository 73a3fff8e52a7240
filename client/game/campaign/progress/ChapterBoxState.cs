namespace Tessaroon.Client;

/// <summary>Whether a chapter's box is locked, can be taken, or has been.</summary>
public enum ChapterBoxState
{
    None = 0,
    Lock = 1,
    Unlock = 2,
    Receive = 3,
}
