using Tessaroon.Rules;

namespace Tessaroon.Server.Tests;

/// <summary>Two people who raid each other. The clock stands, so no neighbour has moved in yet.</summary>
public sealed class RaidTests : IDisposable
{
    private const int FullFlags = 5, Raiders = 2;

    private readonly TestServer server = new(options => options with { Features = [new Residents()] });
    private RawClient ada;
    private RawClient bob;

    public RaidTests()
    {
        ada = Resident("ada");
        bob = Resident("bob");
    }

    /// <summary>The raider has Hall 3, where a farm yields 95 an hour, and room for 2000 bread.</summary>
    [Theory]
    [InlineData(0, 0, 600, 600, true, 25, 0, 60)]
    [InlineData(0, 400, 600, 2000, true, 40, -25, 95)]
    [InlineData(1000, 400, 600, 2000, true, 10, -5, 95)]
    [InlineData(90, 100, 1950, 2000, true, 25, -15, 50)]
    [InlineData(90, 100, 600, 5, true, 25, -15, 0)]
    [InlineData(90, 100, 600, 2000, false, -14, 24, 0)]
    [InlineData(3, 100, 600, 2000, false, -3, 20, 0)]
    public void Medals_and_loot(int own, int others, int ownBread, int othersBread, bool isWin, int gained, int given, int loot)
    {
        server.Command($"medals ada {own}");
        server.Command($"medals bob {others}");
        server.Command($"give ada bread {ownBread - 600}");
        server.Command($"give bob bread {othersBread - 600}");

        var offer = Offer(ada, PvpLogType.MATCH);
        var answer = Fight(ada, Begin(ada, PvpLogType.MATCH)!, isWin).OfType<SCBattleResult>().Single();

        Assert.Equal((isWin, gained), (answer.win, answer.medalChange));
        Assert.Equal(loot, answer.dropInfo.Where(bonus => bonus.amountType == ResourceIds.Bread).Sum(bonus => bonus.amount));
        if (isWin) Assert.Equal((loot, gained), (offer.foodReward, offer.winMedal));
        var adaNow = server.LogIn("ada").Human;
        var bobNow = server.LogIn("bob").Human;
        Assert.Equal((own + gained, others + given), (adaNow.medal, bobNow.medal));
        Assert.Equal((ownBread + loot, othersBread - loot), (adaNow.food, bobNow.food));
    }

    [Fact]
    public void Who_was_raided_while_away_gets_one_report_and_takes_one_revenge()
    {
        server.Restart();
        ada = server.LogIn("ada");
        for (var i = 0; i < 2; i++)
        {
            Offer(ada, PvpLogType.MATCH);
            Fight(ada, Begin(ada, PvpLogType.MATCH)!, isWin: i == 0);
        }

        server.Restart();
        bob = server.LogIn("bob");
        Assert.Empty(bob.InitialData.OfType<SCBattleLogInit>().Single().logs);
        var report = bob.InitialData.OfType<SCBattleLogUpdate>().Single().adds;
        Assert.Equal([(false, 1), (true, 0)], report.Select(log => (log.isWin, log.revengeAmount)));

        Assert.Null(Match(bob, PvpLogType.REVERGE, report[1].id));
        Assert.Equal(ada.Human.id, Offer(bob, PvpLogType.REVERGE, report[0].id).id);
        var revenge = Fight(bob, Begin(bob, PvpLogType.REVERGE)!, isWin: true);
        Assert.True(revenge.OfType<SCBattleResult>().Single().win);
        Assert.Null(Match(bob, PvpLogType.REVERGE, report[0].id));
        Assert.Null(Begin(bob, PvpLogType.REVERGE));

        bob = server.LogIn("bob");
        Assert.Equal([0, 0, 0], bob.InitialData.OfType<SCBattleLogInit>().Single().logs.Select(log => log.revengeAmount));
        Assert.Empty(bob.InitialData.OfType<SCBattleLogUpdate>());
        Assert.Equal(0, server.LogIn("ada").InitialData.OfType<SCBattleLogUpdate>().Single().adds.Single().revengeAmount);
    }

    [Fact]
    public void A_forged_result_gives_flag_and_revenge_back_and_moves_nothing()
    {
        Offer(bob, PvpLogType.MATCH);
        Fight(bob, Begin(bob, PvpLogType.MATCH)!, isWin: true);
        var log = ada.Drain().OfType<SCBattleLogUpdate>().Single().adds.Single();
        Offer(ada, PvpLogType.REVERGE, log.id);
        var forged = FightReport.Of(AutoPlayer.PlayToEnd(new(FightStarts.Of(GameRows.Shipped, Begin(ada, PvpLogType.REVERGE)!))));
        forged.heros[0].endHp++;

        ada.Send(new CSBattleResult { result = forged });
        var answers = ada.Drain();

        Assert.False(answers.OfType<SCBattleResult>().Single().result);
        Assert.Equal(FullFlags, answers.OfType<SCHumanUpdate>().Last().human!.raidEnergy);
        Assert.NotNull(Match(ada, PvpLogType.REVERGE, log.id));
    }

    [Fact]
    public void Two_raiders_of_one_victim_share_what_there_is()
    {
        var cleo = Resident("cleo");
        server.Command("give bob bread -590");
        SCPvpBattle[] starts = [Besiege(ada), Besiege(cleo)];

        var loot = Fight(ada, starts[0], isWin: true).Concat(Fight(cleo, starts[1], isWin: true)).OfType<SCBattleResult>()
            .SelectMany(answer => answer.dropInfo).Where(bonus => bonus.amountType == ResourceIds.Bread).Sum(bonus => bonus.amount);

        Assert.Equal((1, 9), (loot, server.LogIn("bob").Human.food));

        SCPvpBattle Besiege(RawClient raider)
        {
            while (Offer(raider, PvpLogType.MATCH).id != bob.Human.id) { }
            return Begin(raider, PvpLogType.MATCH)!;
        }
    }

    [Fact]
    public void Nobody_is_raided_who_was_not_offered_is_new_or_is_an_ally()
    {
        Assert.Null(Begin(ada, PvpLogType.MATCH));
        Offer(ada, PvpLogType.MATCH);
        Assert.Null(Begin(ada, PvpLogType.REVERGE));

        server.Command("newcomer bob");
        Assert.Null(Begin(ada, PvpLogType.MATCH));
        Assert.Null(Match(ada, PvpLogType.MATCH));

        server.Command("resident bob");
        Offer(ada, PvpLogType.MATCH);
        ada.Send(new CSCreateLeague { name = "Early Risers", description = "", bannerBackgroud = 101, banner = 214, language = 1 });
        ada.Drain();
        bob.Send(new CSLeagueRequest { leagueId = 1 });
        bob.Drain();
        Assert.Null(Begin(ada, PvpLogType.MATCH));
        Assert.Null(Match(ada, PvpLogType.MATCH));
    }

    [Fact]
    public void Five_wins_fill_the_box_which_opens_once()
    {
        for (var i = 0; i < RaidRules.WinsForBox; i++)
        {
            Assert.False(Open().result);
            Offer(ada, PvpLogType.MATCH);
            Fight(ada, Begin(ada, PvpLogType.MATCH)!, isWin: true);
        }

        ada = server.LogIn("ada");
        var box = ada.InitialData.OfType<SCPvpBattleBoxUpdate>().Single();
        Assert.Equal((1, RaidRules.WinsForBox), (box.status, box.progress));
        Assert.Contains(Open().dropInfo, bonus => bonus.type == RewardTypes.Troop);
        Assert.False(Open().result);

        SCOpenPvpBattleBox Open()
        {
            ada.Send(new CSOpenPvpBattleBox());
            return ada.Drain().OfType<SCOpenPvpBattleBox>().Single();
        }
    }

    public void Dispose() => server.Dispose();

    private static DMatchInfo Offer(RawClient raider, PvpLogType kind, int log = 0) =>
        Match(raider, kind, log) ?? throw new InvalidOperationException("Nobody was offered.");

    private static DMatchInfo? Match(RawClient raider, PvpLogType kind, int log = 0)
    {
        raider.Send(new CSPvpMatch { pvpBattleType = (int)kind, pvpBattleParam = log });
        var answers = raider.Drain();
        var result = answers.OfType<SCPvpMatchResult>().SingleOrDefault();
        Assert.Equal(result is not null, answers.OfType<SCPvpMatch>().Single().result);
        return result?.opponentInfo;
    }

    private static SCPvpBattle? Begin(RawClient raider, PvpLogType kind)
    {
        raider.Send(new CSPvpBattle { teamId = Raiders, pvpBattleType = (int)kind });
        return raider.Drain().OfType<SCPvpBattle>().Single() is { result: true } start ? start : null;
    }

    /// <summary>Plays it by Auto, or leaves it, which is a defeat.</summary>
    private static List<msg_base> Fight(RawClient raider, SCPvpBattle start, bool isWin)
    {
        var fight = new Fight(FightStarts.Of(GameRows.Shipped, start));
        raider.Send(new CSBattleResult { result = FightReport.Of(isWin ? AutoPlayer.PlayToEnd(fight) : fight) });
        return raider.Drain();
    }

    /// <summary>Somebody who raids with five grown heroes and leaves the defence to the first three.</summary>
    private RawClient Resident(string name)
    {
        var player = server.LogIn(name);
        int[] grown = [HeroIds.Basko, HeroIds.Pippa, HeroIds.Maud, HeroIds.Gorm, HeroIds.Rufus];
        string[] steps =
        [
            $"put {name} 1001 103", $"put {name} 1002 901", $"give {name} experience 5000", $"give {name} zest 80",
            .. from hero in grown select $"hero {name} {hero} 30 1",
            $"resident {name}",
        ];
        Array.ForEach(steps, server.Command);
        var places = grown.Select((_, index) => new DTeamItem { positionId = index + 1, heroId = Roster.StartRows.Count + index + 1 });
        player.Send(new CSSaveTeam { teams = [new() { teamType = Raiders, items = [.. places] }] });
        player.Drain();
        return player;
    }

    private sealed class Residents : IFeature
    {
        public void Register(Registry on)
        {
            on.Command("medals", "COUNT", "", (player, words) => player.Get<Profile>().Medals = words.Number<int>());
            on.Command("newcomer", "", "", (player, _) => player.Get<Profile>().Created = player.Now);
            on.Command("resident", "", "", (player, _) => player.Get<Profile>().Created = 0);
        }
    }
}
