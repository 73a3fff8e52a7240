namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfArtifacts"/> (40000 + element × 100 + number) and of its growth tables.</summary>
public static class ArtifactIds
{
    public const int EmberHammer = 40101;
    public const int ClockworkHeart = 40102;
    public const int OldBoot = 40103;
    public const int Acorn = 40201;
    public const int LuckyCat = 40202;
    public const int Spyglass = 40203;
    public const int CrownedNightcap = 40301;
    public const int TideHorn = 40302;
    public const int StormKettle = 40303;
    public const int Umbrella = 40304;
    public const int MoonLantern = 40401;
    public const int SleeperMask = 40402;
    public const int Pillow = 40403;
    public const int Weathercock = 40501;
    public const int AlarmBell = 40502;
    public const int Compass = 40503;

    /// <summary>The key of <see cref="ConfArtifactsUpLevel"/> for a level, and of <see cref="ConfArtifactsEvolve"/> for a rank.</summary>
    public static int Step(int stars, int levelOrRank) => (stars * 100) + levelOrRank;
}
