namespace Tessaroon.Client;

/// <summary>Where a hero is shown from.</summary>
public enum OpenHeroInfoType
{
    None = 0,
    FromBattleResult = 6,
    FromSummonNormal = 10,
    FromAppointFarm = 19,
    FromAppointTrain = 21,
    FromAppointMine = 23,
}
