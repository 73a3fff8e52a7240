using System.Diagnostics;

namespace Tessaroon.Server.Tests;

public sealed class WarAbsenceTests : WarTest
{
    private const int Birds = 3, MostMilliseconds = 200;

    public WarAbsenceTests()
    {
        // Ada joins eight neighbours, so that both sides are at it for a day.
        Server.Wait(TimeSpan.FromSeconds(3));
        Ask(Bob, new CSLeagueLeave { leagueId = BobsAlliance });
        Ask(Ada, new CSLeagueLeave { leagueId = AdasAlliance });
        Ask(Ada, new CSLeagueRequest { leagueId = Birds });
        SkipTo(Battle);
    }

    [Fact]
    public void Thirty_days_away_are_one_war_whose_result_waits()
    {
        Ask(Ada, Played(Begin(Ada, WarOf(Ada).warInfos[1].grids[0].humanId)));
        Server.Wait(TimeSpan.FromDays(15));
        Server.Restart(TimeSpan.FromDays(15));

        LogInAgain();
        Assert.Equal(Waiting, WarOf(Ada).warStatus);
        Assert.Single(Ada.InitialData.OfType<SCLeagueWarReward>());
        SkipTo(Battle);
        Assert.Equal($"{Birds}-2", WarOf(Ada).battleUID);
    }

    [Fact]
    public void A_login_after_thirty_days_is_as_quick_as_after_one()
    {
        // The least of several, as the machine may have other things to do.
        var times = Enumerable.Range(0, 4).Select(_ => (OneDay: LoginAfter(days: 1), ThirtyDays: LoginAfter(days: 30))).ToList();

        Assert.InRange(times.Min(time => time.ThirtyDays) - times.Min(time => time.OneDay), double.MinValue, MostMilliseconds);
    }

    private double LoginAfter(int days)
    {
        SkipTo(Battle);
        Server.Restart(TimeSpan.FromDays(days));
        var watch = Stopwatch.StartNew();
        Server.LogIn("ada");
        return watch.Elapsed.TotalMilliseconds;
    }
}
