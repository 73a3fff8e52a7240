using static Tessaroon.Rules.AllianceWarStage;

namespace Tessaroon.Server;

/// <summary>The time between wars: who takes part, when an alliance looks for an opponent, and whom it finds.</summary>
internal static class WarCalendar
{
    private const long Notice = 2 * TimeSpan.MillisecondsPerMinute, Search = TimeSpan.MillisecondsPerMinute;
    private const long RestAfterFailure = TimeSpan.MillisecondsPerHour;

    /// <summary>Call it when a member has come or gone, reached a level, or switched wars on or off.</summary>
    public static void Review(Change change, Alliance alliance)
    {
        var clock = change.WarClock(alliance.Id);
        if (clock.Host != 0) return;

        var people = Fighters(change, alliance).FindAll(member => !member.IsNeighbour());
        if (people.Count == 0 || !alliance.Settings.GoesToWar)
        {
            if (clock.Stage != None) Enter(change, alliance.Id, None, long.MaxValue);
        }
        else if (clock.Stage == None)
        {
            Enter(change, alliance.Id, MatchBefore, Math.Max(change.Now + Notice, clock.RestsUntil));
        }
        else if (clock.Stage == MatchBefore && clock.Ends <= change.Now && people.Exists(member => member.IsOnline))
        {
            Enter(change, alliance.Id, Matching, change.Now + Search);
        }
    }

    /// <summary>A stage between wars has ended.</summary>
    public static void Turn(Change change, Alliance alliance, long due)
    {
        var clock = change.WarClock(alliance.Id);
        if (clock.Host != 0 || clock.Ends != due) return;

        Review(change, alliance);
        if (clock.Stage == MatchingFailure) Enter(change, alliance.Id, MatchBefore, due + Notice);
        else if (clock.Stage == Matching && clock.Ends == due) FindOpponent(change, alliance, due);
    }

    /// <summary>The alliance has no war any more.</summary>
    public static void Release(Change change, long allianceId, long restsUntil)
    {
        var clock = change.WarClock(allianceId);
        clock.Host = 0;
        clock.Stage = None;
        clock.Ends = long.MaxValue;
        clock.RestsUntil = restsUntil;
        if (change.FindAlliance(allianceId) is not { } alliance) return;

        Review(change, alliance);
        if (clock.Stage == None) WarReports.TellAll(change, alliance);
    }

    /// <summary>The opponent has gone before the battle, so another is looked for.</summary>
    public static void SearchAgain(Change change, long allianceId)
    {
        change.WarClock(allianceId).Host = 0;
        Enter(change, allianceId, Matching, change.Now + Search);
    }

    private static void Enter(Change change, long allianceId, AllianceWarStage stage, long ends)
    {
        var clock = change.WarClock(allianceId);
        clock.Stage = stage;
        clock.Ends = ends;
        if (ends == long.MaxValue) change.CancelTimer(new WarFeature.StageEnds(allianceId));
        else change.SetTimer(new WarFeature.StageEnds(allianceId), ends);
        if (change.FindAlliance(allianceId) is { } alliance) WarReports.TellAll(change, alliance);
    }

    private static void FindOpponent(Change change, Alliance alliance, long due)
    {
        var fighters = Fighters(change, alliance);

        // No war begins while all are asleep. Who comes next starts the search again.
        if (!fighters.Exists(member => member.IsOnline))
        {
            Enter(change, alliance.Id, MatchBefore, due);
            return;
        }

        if (Equal(change, alliance, fighters) is { } rival)
        {
            WarCourse.Begin(change, due, (alliance, fighters), (rival, Fighters(change, rival)));
        }
        else if (IdleNeighbours(change) is { Count: > 0 } idle)
        {
            var hosts = idle[change.Dice.Next(idle.Count)];
            var weakest = Fighters(change, hosts).OrderBy(member => WarDefender.Muster(member).Power).Take(fighters.Count);
            WarCourse.Begin(change, due, (alliance, fighters), (hosts, [.. weakest]));
        }
        else
        {
            Enter(change, alliance.Id, MatchingFailure, due + RestAfterFailure);
        }
    }

    /// <summary>The alliance nearest in power that also waits for a war, if it is near enough and somebody there still plays.</summary>
    private static Alliance? Equal(Change change, Alliance alliance, List<Player> fighters)
    {
        var power = PowerOf(fighters);
        var others =
            from other in change.AllAlliances()
            where other != alliance && change.WarClock(other.Id) is { Host: 0, Stage: MatchBefore or Matching }
            let rivals = Fighters(change, other)
            let distance = Math.Abs(PowerOf(rivals) - power)
            where distance * 3 <= power && rivals.Exists(member => !member.IsLongAway())
            orderby distance
            select other;
        return others.FirstOrDefault();
    }

    /// <summary>The neighbours' own alliances, but for those in which a person still plays.</summary>
    private static List<Alliance> IdleNeighbours(Change change) =>
    [
        .. from alliance in change.AllAlliances()
           where alliance.CameWithWorld && change.WarClock(alliance.Id).Host == 0
               && change.MembersOf(alliance).TrueForAll(member => member.IsLongAway()) && Fighters(change, alliance).Count > 0
           select alliance,
    ];

    private static long PowerOf(List<Player> fighters) => fighters.Sum(member => (long)WarDefender.Muster(member).Power);

    private static List<Player> Fighters(Change change, Alliance alliance)
    {
        var level = GameRows.Shipped.ValueOf(GameConstants.ALLIANCE_WAR_NEED_HUMAN_LEVEL);
        return change.MembersOf(alliance).FindAll(member => member.Get<Profile>().Level >= level && member.Get<WarPart>().JoinsWars);
    }
}
