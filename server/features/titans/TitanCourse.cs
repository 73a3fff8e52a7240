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
        hunt.Number++;
        hunt.Titan = TitanIds.Of(element, hunt.Stars);
        hunt.Health = hunt.Monster.hp;
        hunt.Status = TitanStatus.Up;
        hunt.Until = change.Now + TimeUp;
        hunt.NeighboursAttackAt = change.Now + NeighboursDelay;
        hunt.Hits = [];
        hunt.DartHits = 0;
        Show(change, alliance.Id);
    }

    /// <summary>Lets the next thing happen, which was due at that time.</summary>
    public static void Pass(Change change, long allianceId, long due)
    {
        var hunt = change.TitanHunt(allianceId);
        if (!hunt.IsUp)
        {
            if (change.FindAlliance(allianceId) is { } alliance) Review(change, alliance);
        }
        else if (hunt.Until <= due)
        {
            End(change, allianceId, TitanStatus.GotAway, due);
        }
        else
        {
            hunt.NeighboursAttackAt = due + NeighboursPause;
            if (!LetNeighbourAttack(change, allianceId, due)) Await(change, allianceId);
        }
    }

    /// <summary>Takes the damage off the health that the titan has now.</summary>
    /// <returns>What was left to take.</returns>
    public static int Strike(Change change, long allianceId, Player attacker, int damage, int dartHits, long time)
    {
        var hunt = change.TitanHunt(allianceId);
        damage = Math.Min(damage, hunt.Health);
        hunt.Health -= damage;
        hunt.DartHits += dartHits;
        hunt.Hits.Add(new(attacker.Id, damage, time));
        if (hunt.Health == 0) End(change, allianceId, TitanStatus.TuckedIn, time);
        else Show(change, allianceId);
        return damage;
    }

    public static void End(Change change, long allianceId, TitanStatus status, long time)
    {
        var hunt = change.TitanHunt(allianceId);
        hunt.Status = status;
        hunt.Until = time + Rest;
        TitanRewards.Award(change, allianceId, hunt);
        hunt.Stars = Math.Clamp(hunt.Row.star + (status == TitanStatus.TuckedIn ? 1 : -1), 1, TitanIds.MostStars);
        Show(change, allianceId);
    }

    /// <summary>The one who has attacked least, the weakest among equals. They leave half of the titan to people.</summary>
    private static bool LetNeighbourAttack(Change change, long allianceId, long time)
    {
        var hunt = change.TitanHunt(allianceId);
        var spared = hunt.Hits.Exists(hit => !change.Player(hit.PlayerId).IsNeighbour()) ? 0 : hunt.Monster.hp / 2;
        if (hunt.Health <= spared || change.FindAlliance(allianceId) is not { } alliance) return false;

        var next = change.MembersOf(alliance)
            .Where(member => member.IsNeighbour())
            .Select(member => (Player: member, Attacks: hunt.Hits.Count(hit => hit.PlayerId == member.Id)))
            .Where(each => each.Attacks < NeighbourAttacks)
            .OrderBy(each => each.Attacks).ThenBy(each => each.Player.Get<Neighbour>().Number)
            .Select(each => each.Player)
            .FirstOrDefault();
        if (next is null) return false;

        var damage = DamageByPower * next.PowerOf(next.DefenceTeam()) * change.Dice.Next(LeastPercent, MostPercent + 1) / 100;
        Strike(change, allianceId, next, Math.Min(damage, hunt.Health - spared), dartHits: 1, time);
        return true;
    }

    private static void Show(Change change, long allianceId)
    {
        Titans.TellAlliance(change, allianceId);
        Await(change, allianceId);
    }

    private static void Await(Change change, long allianceId)
    {
        var hunt = change.TitanHunt(allianceId);
        change.SetTimer(new TitanFeature.Due(allianceId), hunt.IsUp ? Math.Min(hunt.Until, hunt.NeighboursAttackAt) : hunt.Until);
    }
}
