namespace Tessaroon.Server;

/// <summary>The attacks of neighbours in a war. A formula decides them, as nobody plays.</summary>
internal static class WarNeighbours
{
    private const long Delay = TimeSpan.MillisecondsPerMinute, Interval = 30 * TimeSpan.MillisecondsPerMinute;
    private const long StillFlies = 10_000;
    private const int LeastPercent = 50, MostPercent = 110;

    public static long FirstAttack(Change change, War war, long begin) =>
        war.Members.Any(member => change.Player(member.PlayerId).IsNeighbour()) ? begin + Delay : long.MaxValue;

    /// <summary>One neighbour of each side attacks, whoever has done so least.</summary>
    public static void Attack(Change change, War war, long time, WarNews news)
    {
        war.NeighboursAttackAt = time + Interval;
        foreach (var side in war.Sides)
        {
            var attacker = side.Members
                .Where(member => war.AttacksLeft(member) > 0 && change.Player(member.PlayerId).IsNeighbour())
                .MinBy(member => member.Attacks);
            if (attacker is null) continue;

            var target = war.Against(side).Members
                .Where(member => member.Status == WarMemberStatus.Free && member.Stands)
                .MinBy(member => Math.Abs(member.Power - attacker.Power));
            if (target is not null) Attack(change, war, (attacker, target), time, news);
        }
    }

    private static void Attack(Change change, War war, (WarMember Attacker, WarMember Target) pair, long time, WarNews news)
    {
        var (attacker, target) = pair;
        attacker.Attacks++;
        var before = target.PointsLeft;
        var full = target.Team.Sum(hero => (long)hero.FullHealth);
        var damage = full * change.Dice.Next(LeastPercent, MostPercent + 1) / 100 * attacker.Power / Math.Max(1, target.Power);
        foreach (var hero in target.Team.OrderBy(hero => hero.Position))
        {
            var taken = (int)Math.Min(hero.Health, damage);
            hero.Health -= taken;
            damage -= taken;
        }

        if (change.Now - time < StillFlies) news.Flights.Add((attacker, target));
        WarCourse.Settle(war, attacker, target, before, time, news);
    }
}
