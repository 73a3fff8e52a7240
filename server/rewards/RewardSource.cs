namespace Tessaroon.Server;

/// <summary>Where a reward comes from. The names are free to change; the numbers are stored.</summary>
public enum RewardSource
{
    Console = 0,
    Level = 1,
    ChapterBox = 2,
    Mission = 3,
    SignIn = 4,
    Tarot = 5,
    Shop = 6,
    Pass = 7,
    Film = 8,
    Letter = 9,
    GiftCode = 10,
    Invitation = 11,
    Raid = 12,
    Titan = 13,
    War = 14,
    Workshop = 15,
    Errand = 16,
    Farewell = 17,
    Tutorial = 18,
    FirstWin = 19,
    TalentReset = 25,
    LinkedAccount = 30,

    /// <summary>A price that comes back.</summary>
    Refund = 31,
}
