namespace Tessaroon.Rows;

/// <summary>What a quest or a mission counts. The client gives the codes below 101, and 107, a meaning of its own.</summary>
public static class ConditionIds
{
    public const int WinFights = 101;
    public const int Collect = 102;
    public const int FinishBuildingJobs = 103;
    public const int TrainHeroes = 104;
    public const int LevelHeroesUp = 105;
    public const int Craft = 106;
    public const int WinRaids = 108;
    public const int SendErrands = 109;
    public const int SpendEnergy = 110;
    public const int AscendHeroes = 111;
    public const int LearnTalents = 112;
    public const int UseItems = 113;
    public const int GainGems = 114;
}
