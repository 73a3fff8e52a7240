namespace Tessaroon.Client;

/// <summary>From where the window of a lookout was opened.</summary>
public enum StagePvpFrom
{
    Stage = 0,
    RaidReadyToBattle = 1,
}
