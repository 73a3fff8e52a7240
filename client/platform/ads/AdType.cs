namespace Tessaroon.Client;

/// <summary>The places at which an advertisement is offered.</summary>
public enum AdType
{
    AdTower = 0,
    WatchTower = 1,
    Pve = 2,
    OutOfEnergy = 3,
    BattlePass = 4,
    Tarot = 5,
    VureRev = 6,
    PveResDouble = 7,
    Invite = 8,
}
