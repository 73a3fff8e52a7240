namespace Tessaroon.Server;

/// <summary>The way of a titan from getting up to being tucked in or getting away, and the rest until the next one.</summary>
internal static class TitanCourse
{
    private const long Hour = TimeSpan.MillisecondsPerHour, Minute = TimeSpan.MillisecondsPerMinute;
    private const long TimeUp = 14 * Hour, Rest = 10 * Hour, NeighboursDelay = Minute, NeighboursPause = 35 * Minute;
    private const int NeighbourAttacks = 3, LeastPercent = 80, MostPercent = 120, DamageByPower = 3;

    /// <summary>Brings the next titan if its time has come and somebody is there to see it.</summary>
    public static void Review(Change change, Alliance alliance)
    {
        var hunt = change.TitanHunt(alliance.Id);
        if (hunt.IsUp || hunt.Until > change.Now) return;
        if (!change.MembersOf(alliance).Exists(member => member.IsOnline)) return;

        var element = ElementIds.All[hunt.Number % ElementIds.All.Count];
        hunt.AllianceId = alliance.Id;
        hunt.Number++;
        hunt.Titan = TitanIds.Of(element, hunt.Stars);
        hunt.Health = hunt.Monster.hp;
        hunt.Status = TitanStatus.Up;
        hunt.Until = change.Now + TimeUp;
        hunt.NeighboursAttackAt = change.Now + NeighboursDelay;
        hunt.Hits = [];
        hunt.DartHits = 0;
        Show(change, hunt);
    }

    /// <summary>Lets the next thing happen, which was due at that time.</summary>
    public static void Pass(Change change, TitanHunt hunt, long due)
    {
        if (!hunt.IsUp)
        {
            if (change.FindAlliance(hunt.AllianceId) is { } alliance) Review(change, alliance);
        }
        else if (hunt.Until <= due)
        {
            End(change, hunt, TitanStatus.GotAway, due);
        }
        else
        {
            hunt.NeighboursAttackAt = due + NeighboursPause;
            if (!LetNeighbourAttack(change, hunt, due)) Await(change, hunt);
        }
    }

    /// <summary>Takes the damage off the health that the titan has now.</summary>
    /// <returns>What was left to take.</returns>
    public static int Strike(Change change, TitanHunt hunt, Player attacker, int damage, int dartHits, long time)
    {
        damage = Math.Min(damage, hunt.Health);
        hunt.Health -= damage;
        hunt.DartHits += dartHits;
        hunt.Hits.Add(new(attacker.Id, damage, time));
        if (hunt.Health == 0) End(change, hunt, TitanStatus.TuckedIn, time);
        else Show(change, hunt);
        return damage;
    }

    public static void End(Change change, TitanHunt hunt, TitanStatus status, long time)
    {
        hunt.Status = status;
        hunt.Until = time + Rest;
        TitanRewards.Award(change, hunt);
        hunt.Stars = Math.Clamp(hunt.Row.star + (status == TitanStatus.TuckedIn ? 1 : -1), 1, TitanIds.MostStars);
        Show(change, hunt);
    }

    /// <summary>The one who has attacked least, the weakest among equals. They leave half of the titan to people.</summary>
    private static bool LetNeighbourAttack(Change change, TitanHunt hunt, long time)
    {
        var spared = hunt.Hits.Exists(hit => !change.Player(hit.PlayerId).IsNeighbour()) ? 0 : hunt.Monster.hp / 2;
        if (hunt.Health <= spared || change.FindAlliance(hunt.AllianceId) is not { } alliance) return false;

        var next = change.MembersOf(alliance)
            .Where(member => member.IsNeighbour())
            .Select(member => (Player: member, Attacks: hunt.Hits.Count(hit => hit.PlayerId == member.Id)))
            .Where(each => each.Attacks < NeighbourAttacks)
            .OrderBy(each => each.Attacks).ThenBy(each => each.Player.Get<Neighbour>().Number)
            .Select(each => each.Player)
            .FirstOrDefault();
        if (next is null) return false;

        var damage = DamageByPower * next.PowerOf(next.DefenceTeam()) * change.Dice.Next(LeastPercent, MostPercent + 1) / 100;
        Strike(change, hunt, next, Math.Min(damage, hunt.Health - spared), dartHits: 1, time);
        return true;
    }

    private static void Show(Change change, TitanHunt hunt)
    {
        Titans.TellAlliance(change, hunt);
        Await(change, hunt);
    }

    private static void Await(Change change, TitanHunt hunt)
    {
        change.SetTimer(new TitanFeature.Due(hunt.AllianceId), hunt.IsUp ? Math.Min(hunt.Until, hunt.NeighboursAttackAt) : hunt.Until);
    }
}
