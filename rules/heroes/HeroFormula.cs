using msg;

namespace Tessaroon.Rules;

/// <summary>A hero's stats, power and team cost: the same in windows, previews, fights and on the server.</summary>
public static class HeroFormula
{
    private const int PlainBorder = 13, PlainBackground = 4, SlowestCharge = 10_000;

    /// <summary>The level counted over all ranks: the caps of the ranks below, and the level in this one.</summary>
    public static int TotalLevel(ConfContractHero row, int rank, int level) => level + row.titleLv.Take(rank - row.title).Sum();

    public static int LevelCap(ConfContractHero row, int rank) => row.titleLv.ElementAtOrDefault(rank - row.title);

    /// <summary>Without bonuses, at any rank and level. <see cref="Bonuses.Raise"/> adds them.</summary>
    public static Stats Plain(DContractHero hero, ConfContractHero row, int rank, int level) =>
        Grown(new(hero.atkInit, hero.defInit, hero.hpInit), new(hero.atkUp, hero.defUp, hero.hpUp), TotalLevel(row, rank, level));

    public static Stats Plain(DBattleHero hero, ConfContractHero row) =>
        Grown(new(hero.atkInit, hero.defInit, hero.hpInit), new(hero.atkUp, hero.defUp, hero.hpUp), TotalLevel(row, hero.rank, hero.level));

    /// <summary>What a hero's windows show: with talents, without troop and artifact.</summary>
    public static Stats Shown(IRowSource rows, DContractHero hero, ConfContractHero row) =>
        Talents.BonusesOf(rows, Talents.InForce(rows, hero.talents, hero.rank, hero.level, hero.skillLevel))
            .Raise(Plain(hero, row, hero.rank, hero.level));

    /// <summary>What a hero brings to a fight by himself: talents and the gift of his class.</summary>
    public static Bonuses OwnBonuses(IRowSource rows, DBattleHero hero, ConfContractHero row)
    {
        var talents = Talents.InForce(rows, hero.talentsList, hero.rank, hero.level, hero.skillLevel);
        return Talents.BonusesOf(rows, talents) + ClassGifts.BonusesOf(rows, row.heroClass, Talents.SkillOf(rows, talents).Level);
    }

    public static int Power(IRowSource rows, DContractHero hero, ConfContractHero row) =>
        Power(hero, row, Shown(rows, hero, row)) + Talents.Power(rows, hero.talents, row);

    /// <summary>The power of these stats, without the share that learned talents add by themselves.</summary>
    public static int Power(DContractHero hero, ConfContractHero row, Stats stats)
    {
        var weighted = (int)MathF.Floor((stats.Attack * 0.35f) + (stats.Defence * 0.25f) + (stats.Health * 0.14f));
        var skillLevels = hero.skillLevel - 1 + hero.passiveSkills.Sum(skill => skill.level - 1);
        return StarPower(row.star) + weighted + (5 * skillLevels);
    }

    public static int StarPower(int stars) => stars switch { 2 => 10, 3 => 30, 4 => 50, 5 => 90, _ => 0 };

    /// <summary>From rank 2 on the cost stands in the row of the last ascent, and replaces that of the hero's own row.</summary>
    public static int TeamCost(IRowSource rows, ConfContractHero row, int rank) =>
        (rank < 2 ? null : AscentRow(rows, row, rank - 1))?.teamCostAdd ?? row.teamCost;

    public static ConfHeroUpLevel? LevelRow(IRowSource rows, ConfContractHero row, int rank, int level) =>
        rows.Get<ConfHeroUpLevel>(Joined($"{row.star}{rank}0{level:D2}"));

    /// <summary>The step from this rank to the next; null at the top.</summary>
    public static ConfHeroUpgrade? AscentRow(IRowSource rows, ConfContractHero row, int rank) =>
        rows.Get<ConfHeroUpgrade>(Joined($"{row.relation}{row.star}{rank}0{LevelCap(row, rank)}"));

    /// <summary>The record of a hero of this row, without an id. Previews show it and the server gives it.</summary>
    public static DContractHero NewRecord(ConfContractHero row, int rank, int level, int skillLevel) => new()
    {
        confId = row.sn,
        rank = rank,
        level = level,
        skillLevel = skillLevel,
        borderId = PlainBorder,
        backgroudId = PlainBackground,
        atkInit = row.atkMax,
        defInit = row.defenceMax,
        hpInit = row.hpMax,
        atkUp = Hundredths(row.atkUpLvMax),
        defUp = Hundredths(row.defUpLvMax),
        hpUp = Hundredths(row.hpUpLvMax),
        mana = row.manaPool.Append(SlowestCharge).Min(),
    };

    private static Stats Grown(Stats start, Stats hundredthsPerLevel, int totalLevel) => start + hundredthsPerLevel.Share(totalLevel - 1);

    // Rounded, or a growth of 1.05 would lose a hundredth to the float's last digit.
    private static int Hundredths(float growth) => (int)MathF.Round(growth * 100);

    private static int Joined(string digits) => int.TryParse(digits, out var key) ? key : 0;
}
