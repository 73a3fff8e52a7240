namespace Tessaroon.Client;

/// <summary>The formulas that windows share with the fight.</summary>
public static partial class BattleUtils
{
    public static int getCHeroAtk(DContractHero hero, ConfContractHero row, int rank, int level) =>
        HeroFormula.Plain(hero, row, rank, level).Attack;

    public static int getCHeroDef(DContractHero hero, ConfContractHero row, int rank, int level) =>
        HeroFormula.Plain(hero, row, rank, level).Defence;

    public static int getCHeroHp(DContractHero hero, ConfContractHero row, int rank, int level) =>
        HeroFormula.Plain(hero, row, rank, level).Health;

    /// <summary>The line of one effect; empty if it has none.</summary>
    public static string GetPassiveSkillDesc(int impactSn, int level, int heroAttack) =>
        SkillTexts.ForHero([impactSn], level, heroAttack).FirstOrDefault("");

    /// <summary>No skill turns into another one as it grows.</summary>
    [Uncalled]
    public static int GetRealSkillSn(int skillSn, int skillLevel) => skillSn;
}
