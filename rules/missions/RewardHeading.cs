namespace Tessaroon.Rules;

/// <summary>Under which heading the recent rewards are listed: the <c>rewardType</c> of a <see cref="DRewardRecord"/>.</summary>
public enum RewardHeading
{
    Titan = 1,
    War = 2,
    Campaign = 3,
    Mission = 4,
    SignIn = 5,
    Shop = 6,
    Present = 7,
    City = 8,
    Tarot = 9,
    Artifact = 10,
    Errand = 11,
    Raid = 12,
    RareTitan = 13,
}
