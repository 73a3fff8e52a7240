namespace Tessaroon.Server.Tests;

public sealed class WarAbsenceTests : WarTest
{
    private const int Birds = 3, Union = 4;

    public WarAbsenceTests()
    {
        // Ada joins an alliance of eight neighbours, so that both sides attack throughout the day.
        Server.AwaitNeighbours();
        Bob.Ask(new CSLeagueLeave { leagueId = BobsAlliance });
        Ask(new CSLeagueLeave { leagueId = AdasAlliance });
        Ask(new CSLeagueRequest { leagueId = Birds });
        SkipTo(Battle);
    }

    [Fact]
    public void Thirty_days_away_are_one_war_whose_result_waits()
    {
        Ask(Played(Begin(Ada, WarOf(Ada).warInfos[1].grids[0].humanId)));
        Server.Wait(TimeSpan.FromDays(15));
        Server.Restart(TimeSpan.FromDays(15));

        BothLogInAgain();
        Assert.Equal(Waiting, WarOf(Ada).warStatus);
        Assert.Single(Ada.InitialData.OfType<SCLeagueWarReward>());
        SkipTo(Battle);
        Assert.Equal($"{Birds}-2", WarOf(Ada).battleUID);
    }

    [Fact]
    public void Somebody_who_has_given_up_the_game_is_one_opponent_among_others()
    {
        // Bob's new alliance equals Ada's, so as long as he plays, it is the first choice.
        Bob.Ask(new CSLeagueRequest { leagueId = Union });
        Server.Wait(TimeSpan.FromSeconds(10));
        Bob.Dispose();
        Server.AwaitAbsence(Bob.Human.id);
        Server.Wait(TimeSpan.FromDays(7));

        for (LogInAgain(); WarOf(Ada).warStatus != Matching; LogInAgain()) Server.Command("war ada");
        Server.Dice.Load(1);
        Server.Command("war ada");
        LogInAgain();
        Assert.Equal("Kettle's On", WarOf(Ada).warInfos[1].name);
    }
}
