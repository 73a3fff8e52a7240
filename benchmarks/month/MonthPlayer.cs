/*
 * Plays one player through a plan against a server of its own. Play puts the clock forward to each
 * visit, and Visit logs in, then repeats one step until the time is up: read the state, take the
 * first wish that has not been refused, send it and let its seconds pass. Because the wishes are
 * worked out anew after each request, they need not foresee what an earlier one changes. The
 * client, the remaining time and the counts of fights belong to the current visit and are set at
 * its start.
 */
using msg;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Rules;
using Tessaroon.Server;
using Tessaroon.Server.Tests;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Benchmarks;

/// <summary>
/// Plays as a sensible person does who never pays: takes what is ready, keeps everybody at work, spends earned gems on the builder and
/// fights by Auto. They do the first thing that can be done, until the time of their visit is up. They never raid, buy or drink a potion.
/// </summary>
internal sealed class MonthPlayer(MonthServer server)
{
    private const int TutorialSeconds = 300, PauseSeconds = 15, TipChannel = 2;

    // What the server has refused is not tried again in the same visit.
    private readonly HashSet<string> refused = [];
    private RawClient client = null!;
    /// <summary>
    /// Seconds left in this visit. The last wish may take more than there are, so this can end
    /// below zero.
    /// </summary>
    private double left;
    private int won, lost;

    private static GameRows Rows => GameRows.Shipped;

    /// <summary>The first days of a plan, visit by visit.</summary>
    public static List<MonthVisit> Play(MonthPlan plan, int seed, int days)
    {
        using var server = new MonthServer(seed);
        var player = new MonthPlayer(server);
        // The clock's starting time is taken as the hour of the first visit, so day 1 begins that
        // many hours earlier. With visits from 8 o'clock on, the one at 13 on day 2 starts 24 + 13
        // = 37 hours after this point.
        var begin = server.Now - (plan.Visits[0].Hour * TimeSpan.MillisecondsPerHour);
        var visits = (
            from day in Enumerable.Range(1, days).Except(plan.DaysAway)
            from visit in plan.Visits
            let hours = ((day - 1) * 24) + visit.Hour
            select (Day: day, visit.Minutes, Start: begin + (hours * TimeSpan.MillisecondsPerHour))).ToList();
        List<MonthVisit> seen = [];
        foreach (var (index, (day, minutes, start)) in visits.Index())
        {
            // A visit that ran past the start of the next one gives a negative difference; the
            // clock must not go back, so it then waits for nothing.
            server.Wait(TimeSpan.FromMilliseconds(Math.Max(0, start - server.Now)));
            // After the last visit there is no next one and Start is 0, which makes the pause 0.
            seen.Add(player.Visit(day, minutes, next: visits.ElementAtOrDefault(index + 1).Start));
        }

        return seen;
    }

    private MonthVisit Visit(int day, int minutes, long next)
    {
        refused.Clear();
        won = 0;
        lost = 0;
        left = 60 * minutes;
        client = server.LogIn();
        if (server.Look(player => player.IsInTutorial())) Do(new(new CSComleteNewGuide { name = "Ada" }, TutorialSeconds));
        // If the login brought several such messages, the latest one counts.
        var gifts = client.InitialData.OfType<SCNewPlayerGiftInfoMessage>().Last().gifts;
        if (gifts.Find(gift => gift.state == (int)GiftState.Ready) is { } gift) Do(new(new CSNewPlayerGiftGainMessage { sn = gift.sn }));

        while (left > 0)
        {
            var pause = Math.Max(0, next - server.Now) / 1000;
            // FirstOrDefault runs inside Look, so the lazy wishes are read while the server shows
            // the player. Requests are compared by their text, so the same kind of request with
            // other contents may still be tried.
            var wish = server.Look(player => Wishes(player, pause).FirstOrDefault(wish => !refused.Contains($"{wish.Request}")));
            // An empty Wish has no request: there is nothing to do. Time still has to pass, both
            // to end the loop and to let running work finish.
            if (wish.Request is null) Spend(PauseSeconds);
            else Do(wish);
        }

        // The state is read before logging out, while the player is still there to be shown.
        var visit = server.Look(player => Describe(player, day));
        server.LogOut(client);
        return visit;
    }

    /// <param name="pause">The seconds until the next visit.</param>
    private IEnumerable<Wish> Wishes(Player player, long pause) => GiftWishes.Of(player)
        .Concat(WorkshopWishes.ToCollect(player))
        .Concat(CityWishes.Of(player))
        .Concat(WorkshopWishes.ToStart(player, pause))
        .Concat(HeroWishes.Of(player))
        .Concat(ArmyWishes.Of(player))
        .Concat(FightWishes.Of(player, left, lost));

    private void Do(Wish wish)
    {
        var answers = client.Ask(wish.Request);
        Spend(wish.Seconds);
        // A tip on this channel is taken as a refusal. Without the note the same wish would come
        // first again and use up the rest of the visit.
        if (answers.OfType<SCInformMsg>().Any(tip => tip.channel == TipChannel)) refused.Add($"{wish.Request}");
        foreach (var answer in answers)
        {
            // The server only starts the fight; it has to be played and reported before the next
            // request. Its seconds are already spent, as they are part of the wish.
            if (answer is SCStageLevelBattle { result: true } level) Finish(FightStarts.Of(Rows, level), level.isFirst);
            if (answer is SCLeagueBossBattle { result: true } titan) Finish(FightStarts.Of(Rows, titan), isNew: false);
        }
    }

    private void Finish(FightStart start, bool isNew)
    {
        // The fight is played to its end here and the server gets the report. Only fights for
        // something new are counted, so repeated levels and titans change neither number.
        var fight = AutoPlayer.PlayToEnd(new(start));
        client.Ask<SCBattleResult>(new CSBattleResult { result = FightReport.Of(fight) });
        won += isNew && fight.IsWon ? 1 : 0;
        lost += isNew && !fight.IsWon ? 1 : 0;
    }

    private void Spend(int seconds)
    {
        server.Wait(TimeSpan.FromSeconds(seconds));
        left -= seconds;
    }

    private MonthVisit Describe(Player player, int day)
    {
        var city = player.Get<City>();
        var next = FightWishes.NextLevel(player);
        return new(
            day,
            city.Hall.sn,
            next?.sn ?? 0,
            player.PowerOf(player.Team(1)),
            next is null ? 0 : FightWishes.PowerAsked(next),
            player.Amount(Bread),
            city.Limit(Bread),
            player.Amount(Iron),
            city.Limit(Iron),
            player.Amount(Gems),
            won,
            lost,
            string.Join(" and ", new[] { FightWishes.WaitsFor(player, lost), CityWishes.WaitsFor(player) }.OfType<string>()));
    }
}
