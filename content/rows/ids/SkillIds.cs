namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfSkill"/> and <see cref="ConfImpact"/>.</summary>
public static class SkillIds
{
    public static int OfHero(int hero) => 50_000 + hero;

    public static int ClassGift(int heroClass) => 61_000 + heroClass;

    public static int OfWar(int number) => 63_000 + number;

    public static int OfPotion(int item) => 65_000 + (item % 1000);

    public static int Impact(int skill, int number) => (skill * 10) + number;
}
