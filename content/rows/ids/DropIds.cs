namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfNewDropTemplate"/> and of <see cref="ConfNewDropGroups"/>, which reward sets share.</summary>
public static class DropIds
{
    public const int WarChest = 650_000;

    public static int Win(int level) => 200_000 + level;

    public static int FirstWin(int level) => 300_000 + level;

    public static int ChapterBox(int chapter) => 400_000 + chapter;

    /// <summary>What a titan brings that counts as one of so many stars.</summary>
    public static int Titan(int grade) => 660_000 + grade;

    /// <summary>A group of which one material is drawn.</summary>
    public static int Materials(int stars) => 1000 + (stars * 100);

    /// <summary>A group whose rune comes with 15 of 100 wins.</summary>
    public static int RuneChance(int element) => 2000 + (element * 100);

    /// <summary>How often a group brings anything at all. The tables have no column for it.</summary>
    public static int PercentOf(int group) => ElementIds.All.Any(element => group == RuneChance(element)) ? 15 : 100;
}
