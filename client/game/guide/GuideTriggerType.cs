namespace Tessaroon.Client;

/// <summary>What sets a triggered guide off.</summary>
public enum GuideTriggerType
{
    BattleWave = 1,
    BattleAliveHero = 2,
    FightResult = 3,
    EnterNewChapter = 4,
    ReachCityLevel = 5,
    BeforeFight = 6,
}
