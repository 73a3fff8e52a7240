namespace Tessaroon.Client;

/// <summary>The window that lists a raid.</summary>
public enum PvpLogTypeFrom
{
    RaidEnemy = 1,
    WatchTower = 2,
}
