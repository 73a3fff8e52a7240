/*
 * Measures the work that a long absence causes in reads of the server's clock, which do not depend
 * on the speed of the machine. CostOf sets up its own server with an alliance at war and counts
 * only from after the restart to the end of the next login.
 */
namespace Tessaroon.Server.Tests;

public sealed class AbsenceTests
{
    /// <summary>
    /// Thirty times the absence may cost half as much again: 200 reads for a day would allow 300.
    /// </summary>
    [Fact]
    public void A_month_away_costs_the_server_no_more_than_a_day() =>
        Assert.InRange(CostOf(TimeSpan.FromDays(30)), 1, CostOf(TimeSpan.FromDays(1)) * 3 / 2);

    /// <summary>For a grown player who leaves neighbours in the middle of a war.</summary>
    private static int CostOf(TimeSpan absence)
    {
        using var server = new TestServer();
        server.LogIn();
        server.Command("grow ada");
        server.AwaitNeighbours();
        var birds = server.LogIn().Ask<SCLeagueSearch>(new CSLeagueSearch { name = "Early Birds" }).leagueInfo.Single();
        server.Command($$"""as ada CSLeagueRequest {"leagueId":{{birds.leagueId}}}""");
        for (var minute = 0; minute < 10; minute++) server.Wait(TimeSpan.FromMinutes(1));
        Assert.Equal(4, server.LogIn().InitialData.OfType<SCLeagueWarInit>().Single().warStatus);
        server.Restart();

        var before = server.ClockReads;
        server.Wait(absence);
        server.LogIn();
        return server.ClockReads - before;
    }
}
