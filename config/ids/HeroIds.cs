namespace Tessaroon.Config;

/// <summary>Keys of <see cref="ConfContractHero"/> (10000 + element × 100 + number) and of the tables by which heroes grow.</summary>
public static class HeroIds
{
    public const int Brunna = 10101;
    public const int Basko = 10102;
    public const int Zizi = 10103;
    public const int Odo = 10104;
    public const int Lirren = 10201;
    public const int Tarko = 10202;
    public const int Pia = 10203;
    public const int Maud = 10204;
    public const int Joss = 10301;
    public const int Mirel = 10302;
    public const int Dorro = 10303;
    public const int Pippa = 10304;
    public const int Quillon = 10401;
    public const int Vesna = 10402;
    public const int Gorm = 10403;
    public const int Morwen = 10404;
    public const int Aldo = 10501;
    public const int Senna = 10502;
    public const int Tomas = 10503;
    public const int Rufus = 10504;

    // The invitation page and the chat rules show these two; no player ever gets them.
    public const int InvitationHost = 4305;
    public const int ChatHost = 4307;

    public static bool IsForShow(int hero) => hero is InvitationHost or ChatHost;

    /// <summary>The key of <see cref="ConfHeroUpLevel"/>.</summary>
    public static int Level(int stars, int rank, int level) => (stars * 10_000) + (rank * 1000) + level;

    /// <summary>The key of <see cref="ConfHeroUpgrade"/> for leaving a rank: the digits joined, a 0 before the cap.</summary>
    public static int Ascent(int element, int stars, int rank, int levelCap) => int.Parse($"{element}{stars}{rank}0{levelCap}");
}
