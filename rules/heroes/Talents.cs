namespace Tessaroon.Rules;

/// <summary>What learned cells of a talent tree add up to. A cell without its rows counts for nothing.</summary>
public static class Talents
{
    /// <summary>The row that names a hero's tree.</summary>
    public static ConfTalentClassRelation? TreeOf(IRowSource rows, ConfContractHero hero) =>
        rows.Get<ConfTalentClassRelation>((hero.heroClass * 100) + hero.star);

    /// <summary>Those whose demands the hero meets now. An ascent sets the level back, and a talent may rest for a while.</summary>
    public static List<int> InForce(IRowSource rows, IEnumerable<int> cells, int rank, int level, int skillLevel) =>
    [
        .. cells.Where(id => rows.Get<ConfTalentGrid>(id) is { } cell
            && rank >= cell.reqAscention && level >= cell.reqLevel && skillLevel >= cell.reqSpeicalSkillLevel),
    ];

    /// <summary>The sums of the talents that grant no skill, by <see cref="TalentStats"/>.</summary>
    public static Dictionary<int, int> Sums(IRowSource rows, IEnumerable<int> cells) => Of(rows, cells)
        .Where(talent => talent.passiveSkillId < 1)
        .AggregateBy(talent => talent.statType, 0, (sum, talent) => sum + talent.statValue)
        .ToDictionary();

    public static Bonuses BonusesOf(IRowSource rows, IEnumerable<int> cells)
    {
        var sums = Sums(rows, cells);
        return new()
        {
            TalentPoints = Read(TalentStats.Attack, TalentStats.Defence, TalentStats.Health),
            Percent = Read(TalentStats.AttackRate, TalentStats.DefenceRate, TalentStats.HealthRate).Share(1),
        };

        Stats Read(int attack, int defence, int health) =>
            new(sums.GetValueOrDefault(attack), sums.GetValueOrDefault(defence), sums.GetValueOrDefault(health));
    }

    /// <summary>The skill of the last talent that grants one, at the highest level of any; zeros without such a talent.</summary>
    public static (int Id, int Level) SkillOf(IRowSource rows, IEnumerable<int> cells) => Of(rows, cells)
        .Where(talent => talent.passiveSkillId > 0)
        .Aggregate((Id: 0, Level: 0), (skill, talent) => (talent.passiveSkillId, Math.Max(skill.Level, talent.passiveSkillLevel)));

    public static int Power(IRowSource rows, IEnumerable<int> cells) => Of(rows, cells).Sum(talent => talent.power);

    /// <summary>As the other, at the rate of the hero's class and stars.</summary>
    public static int Power(IRowSource rows, IEnumerable<int> cells, ConfContractHero hero) =>
        (int)(Power(rows, cells) * (TreeOf(rows, hero) is { powerRate: > 0 } tree ? tree.powerRate : 1));

    private static IEnumerable<ConfTalent> Of(IRowSource rows, IEnumerable<int> cells) => cells
        .Select(id => rows.Get<ConfTalentGrid>(id) is { } cell ? rows.Get<ConfTalent>(cell.relatedTalentId) : null)
        .OfType<ConfTalent>();
}
