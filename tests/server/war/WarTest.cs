using Tessaroon.Rules;

namespace Tessaroon.Server.Tests;

/// <summary>A server on which Ada and an equally strong Bob lead an alliance each, and the steps that tests of wars share.</summary>
public abstract class WarTest : IDisposable
{
    protected const int Quiet = 0, Waiting = 1, Matching = 2, Preparation = 3, Battle = 4, Result = 5, Nobody = 93;
    protected const long AdasAlliance = 1, BobsAlliance = 2;

    protected WarTest()
    {
        Ada = Leader("ada");
        Bob = Leader("bob");
    }

    protected TestServer Server { get; } = new();

    protected RawClient Ada { get; set; }

    protected RawClient Bob { get; set; }

    public void Dispose()
    {
        Assert.All(Server.Log, line => Assert.Contains("refused", line));
        Server.Dispose();
        GC.SuppressFinalize(this);
    }

    protected RawClient Grown(string name)
    {
        var player = Server.LogIn(name);
        Server.Command($"grow {name}");
        Server.Command($"give {name} zest 40");
        return player;
    }

    protected RawClient Leader(string name)
    {
        var player = Grown(name);

        // No neighbour comes in by himself.
        player.Send(new CSCreateLeague
        {
            name = $"{name} & Co", description = "", bannerBackgroud = 101, banner = 214, language = 1, needRequest = true,
        });
        player.Drain();
        return player;
    }

    protected static SCLeagueWarInit WarOf(RawClient player) => player.InitialData.OfType<SCLeagueWarInit>().Single();

    protected RawClient Joined(string name, RawClient leader)
    {
        var player = Grown(name);
        var alliance = leader == Ada ? AdasAlliance : BobsAlliance;
        Ask(player, new CSLeagueRequest { leagueId = alliance });
        Ask(leader, new CSLeagueRequestAccept { leagueId = alliance, humanId = player.Human.id });
        return player;
    }

    protected void LogInAgain()
    {
        Ada = Server.LogIn("ada");
        Bob = Server.LogIn("bob");
    }

    /// <summary>Ends stages until that one has come, and logs in again.</summary>
    protected void SkipTo(int stage)
    {
        for (LogInAgain(); WarOf(Ada).warStatus != stage; LogInAgain()) Server.Command("war ada");
    }

    protected static List<msg_base> Ask(RawClient player, msg_base request)
    {
        player.Send(request);
        return player.Drain();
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
        Assert.True(Ask(player, new CSLockTarget { targetId = target }).OfType<SCLockTarget>().Single().result);
        return Ask(player, Attack(player, target)).OfType<SCLeagueWarBattle>().Single();
    }

    protected static CSBattleResult Played(SCLeagueWarBattle start) =>
        new() { result = FightReport.Of(AutoPlayer.PlayToEnd(new(FightStarts.Of(GameRows.Shipped, start)))) };
}
