namespace Tessaroon.Config;

/// <summary>What the id of a reward names.</summary>
public static class RewardTypes
{
    /// <summary>The id names a further set of <see cref="ConfNewDropRewards"/>.</summary>
    public const int NestedSet = -1;
    public const int Resource = 1;
    public const int Item = 2;
    public const int Hero = 3;
    public const int Troop = 4;
    public const int Avatar = 5;
    public const int Artifact = 6;
    public const int ExperienceHero = 7;
    public const int Sleepwalker = 8;
    public const int Token = 9;
    public const int TokenHero = 11;
}
