namespace Tessaroon.Rows;

/// <summary>What a mission can ask for beside the counted <see cref="ConditionIds"/>, with which it shares one range of codes.</summary>
public static class MissionGoals
{
    public const int WinLevel = 2;
    public const int ViewTalents = 107;
    public const int HallLevel = 201;
    public const int HeroesAtLevel = 202;
    public const int OtherDailies = 203;
    public const int ForgeSips = 204;
    public const int NewBuildings = 205;
}
