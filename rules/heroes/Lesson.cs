namespace Tessaroon.Rules;

/// <summary>What training with these helpers brings a hero and what it costs. The preview shows it and the server gives it.</summary>
/// <param name="Exp">What the hero gains, without what the cap of the rank cuts off.</param>
/// <param name="SkillChance">In percent, for one more level of the special skill.</param>
public sealed record Lesson(int Exp, LevelGain Gain, int SkillChance, int Bread)
{
    public const int MostHelpers = 10;

    private const int ChanceOfTwin = 25, ChanceFactorWhenGrown = 5;

    public static Lesson Of(IRowSource rows, DContractHero hero, IReadOnlyList<DContractHero> helpers)
    {
        var row = RowOf(rows, hero);
        var cap = HeroFormula.LevelCap(row, hero.rank);
        var exp = helpers.Sum(helper => WorthOf(rows, helper, row));
        var gain = LevelGain.Of(
            hero.level, hero.exp + exp, cap, level => HeroFormula.LevelRow(rows, row, hero.rank, level)?.upgradeExp ?? 0);

        var factor = hero.rank >= row.maxTitle && hero.level >= cap ? ChanceFactorWhenGrown : 1;
        var chance = hero.skillLevel < row.skillMaxLv ? factor * helpers.Sum(helper => ChanceOf(RowOf(rows, helper), row)) : 0;
        var breadEach = HeroFormula.LevelRow(rows, row, hero.rank, hero.level)?.cardFood ?? 0;
        return new(gain.Passed.Sum() + gain.Exp - hero.exp, gain, Math.Min(chance, 100), breadEach * helpers.Count);
    }

    /// <summary>False at the cap of his rank once his skill is at its top too.</summary>
    public static bool CanTeach(DContractHero hero, ConfContractHero row) =>
        hero.level < HeroFormula.LevelCap(row, hero.rank) || hero.skillLevel < row.skillMaxLv;

    /// <summary>An ascent brings one level of the special skill, up to its top.</summary>
    public static int SkillAfterAscent(int skillLevel, ConfContractHero row) => skillLevel < row.skillMaxLv ? skillLevel + 1 : skillLevel;

    private static int WorthOf(IRowSource rows, DContractHero helper, ConfContractHero pupil)
    {
        var row = RowOf(rows, helper);
        if (HeroFormula.LevelRow(rows, row, helper.rank, helper.level) is not { } level) return 0;
        return level.supplyExp + (row.relation == pupil.relation ? (int)(level.colorAdd / 100f * level.supplyExp) : 0);
    }

    private static int ChanceOf(ConfContractHero helper, ConfContractHero pupil)
    {
        if (helper.sn == pupil.sn) return ChanceOfTwin;
        return helper.relation == pupil.relation ? 2 * helper.star : helper.star;
    }

    private static ConfContractHero RowOf(IRowSource rows, DContractHero hero) =>
        rows.Get<ConfContractHero>(hero.confId) ?? new() { sn = hero.confId };
}
