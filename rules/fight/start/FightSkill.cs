namespace Tessaroon.Rules;

/// <summary>A skill at one level: first what it does to the other side, then to its own.</summary>
public sealed record FightSkill(ConfSkill Row, IReadOnlyList<FightImpact> Impacts)
{
    /// <summary>Whether it is wasted on a team in good health.</summary>
    public bool IsHealing => Impacts is [{ Heals: true }, ..];

    /// <summary>Null without its row. An impact without its row is left out.</summary>
    public static FightSkill? Of(IRowSource rows, int sn, int level)
    {
        if (rows.Get<ConfSkill>(sn) is not { } skill) return null;
        return new(skill, [.. Read(skill.impactEnemy, skill.targetEnemy, false), .. Read(skill.impactFriend, skill.targetFriend, true)]);

        IEnumerable<FightImpact> Read(int[] impacts, int[] targets, bool isForFriends) =>
            from pair in impacts.Zip(targets)
            let row = rows.Get<ConfImpact>(pair.First)
            where row is not null
            let rate = row.rate.Take(Math.Max(1, level)).LastOrDefault()
            select new FightImpact(row.type, rate, pair.Second, isForFriends, row.buffTime.FirstOrDefault());
    }
}
