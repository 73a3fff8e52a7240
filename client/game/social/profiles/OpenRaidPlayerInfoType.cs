namespace Tessaroon.Client;

/// <summary>From where another player's profile was opened. Only from the alliance it has the officers' buttons.</summary>
public enum OpenRaidPlayerInfoType
{
    FromReadyToBattle = 0,
    FromServerMsg = 1,
    FromAlliance = 2,
    FromeMonthRace = 3,
    FromeBabylonTower = 4,
    FromMine = 5,
}
