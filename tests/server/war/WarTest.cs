namespace Tessaroon.Server.Tests;

/// <summary>A server on which Ada and an equally strong Bob lead an alliance each, and the steps that tests of wars share.</summary>
public abstract class WarTest : ServerTest
{
    protected const int Quiet = 0, Waiting = 1, Matching = 2, Preparation = 3, Battle = 4, Result = 5, Nobody = 93;
    protected const long AdasAlliance = 1, BobsAlliance = 2;

    protected WarTest()
    {
        Ada = Grown("ada");
        Bob = Grown("bob");

        // They take in only whom they are asked to, so that no neighbour comes by himself.
        Server.FoundAlliance(Ada, "ada & Co", needsRequest: true);
        Server.FoundAlliance(Bob, "bob & Co", needsRequest: true);
    }

    protected RawClient Bob { get; private set; }

    protected RawClient Grown(string name)
    {
        var player = Server.LogIn(name);
        Server.Command($"grow {name}");
        return player;
    }

    protected static SCLeagueWarInit WarOf(RawClient player) => player.InitialData.OfType<SCLeagueWarInit>().Single();

    protected RawClient Joined(string name, RawClient leader)
    {
        var player = Grown(name);
        var alliance = leader == Ada ? AdasAlliance : BobsAlliance;
        player.Ask(new CSLeagueRequest { leagueId = alliance });
        leader.Ask(new CSLeagueRequestAccept { leagueId = alliance, humanId = player.Human.id });
        return player;
    }

    protected void BothLogInAgain()
    {
        Ada = Server.LogIn("ada");
        Bob = Server.LogIn("bob");
    }

    /// <summary>Ends stages until that one has come, and logs in again.</summary>
    protected void SkipTo(int stage)
    {
        for (BothLogInAgain(); WarOf(Ada).warStatus != stage; BothLogInAgain()) Server.Command("war ada");
    }

    protected static DWarGrid CampOf(RawClient player) =>
        WarOf(player).warInfos.SelectMany(side => side.grids).Single(grid => grid.humanId == player.Human.id);

    /// <summary>With the heroes who defend the player's own camp.</summary>
    protected static CSLeagueWarBattle Attack(RawClient player, long target) => new()
    {
        targetId = target,
        heros = [.. CampOf(player).heros.Select(each => new DWarBattleHero { id = each.hero!.hero!.id, position = each.hero.position })],
    };

    protected static SCLeagueWarBattle Begin(RawClient player, long target)
    {
        Assert.True(player.Ask<SCLockTarget>(new CSLockTarget { targetId = target }).result);
        return player.Ask<SCLeagueWarBattle>(Attack(player, target));
    }

    protected static CSBattleResult Played(SCLeagueWarBattle start) =>
        new() { result = FightReport.Of(AutoPlayer.PlayToEnd(new(FightStarts.Of(GameRows.Shipped, start)))) };
}
