namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfLevelInfo"/>, which <see cref="ConfLevelData"/> shares, and of <see cref="ConfMonster"/>.</summary>
public static class LevelIds
{
    public const int EliteStage = 5;
    public const int BossStage = 10;
    public const int LookoutStage = 11;

    public static int Of(int chapter, int stage) => (chapter * 100) + stage;

    public static int AreaFight(int area) => 9000 + area;

    public static int Monster(int level, int number) => (level * 10) + number;
}
