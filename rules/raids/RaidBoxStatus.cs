namespace Tessaroon.Rules;

/// <summary>The <c>status</c> of <c>SCPvpBattleBoxUpdate</c>.</summary>
public enum RaidBoxStatus
{
    Filling = 0,
    Full = 1,
}
