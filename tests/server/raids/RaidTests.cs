namespace Tessaroon.Server.Tests;

/// <summary>Two people who raid each other. The clock stands, so no neighbour has moved in yet.</summary>
public sealed class RaidTests : ServerTest
{
    private const int FullFlags = 5, Raiders = 2;

    private RawClient bob;

    public RaidTests()
    {
        Ada = Resident("ada");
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
        Server.Do("ada", player => player.Get<Profile>().Medals = own);
        Server.Do("bob", player => player.Get<Profile>().Medals = others);
        Server.Command($"give ada bread {ownBread - 600}", $"give bob bread {othersBread - 600}");

        var offer = Offer(Ada, PvpLogType.MATCH);
        var answer = Fight(Ada, Begin(Ada, PvpLogType.MATCH)!, isWin).OfType<SCBattleResult>().Single();

        Assert.Equal((isWin, gained), (answer.win, answer.medalChange));
        Assert.Equal(loot, answer.dropInfo.Where(bonus => bonus.amountType == ResourceIds.Bread).Sum(bonus => bonus.amount));
        if (isWin) Assert.Equal((loot, gained), (offer.foodReward, offer.winMedal));
        var adaNow = LogInAgain().Human;
        var bobNow = Server.LogIn("bob").Human;
        Assert.Equal((own + gained, others + given), (adaNow.medal, bobNow.medal));
        Assert.Equal((ownBread + loot, othersBread - loot), (adaNow.food, bobNow.food));
    }

    [Fact]
    public void Who_was_raided_while_away_gets_one_report_and_takes_one_revenge()
    {
        Server.Restart();
        LogInAgain();
        for (var i = 0; i < 2; i++)
        {
            Offer(Ada, PvpLogType.MATCH);
            Fight(Ada, Begin(Ada, PvpLogType.MATCH)!, isWin: i == 0);
        }

        Server.Restart();
        bob = Server.LogIn("bob");
        Assert.Empty(bob.InitialData.OfType<SCBattleLogInit>().Single().logs);
        var report = bob.InitialData.OfType<SCBattleLogUpdate>().Single().adds;
        Assert.Equal([(false, 1), (true, 0)], report.Select(log => (log.isWin, log.revengeAmount)));

        Assert.Null(Match(bob, PvpLogType.REVERGE, report[1].id));
        Assert.Equal(Ada.Human.id, Offer(bob, PvpLogType.REVERGE, report[0].id).id);
        var revenge = Fight(bob, Begin(bob, PvpLogType.REVERGE)!, isWin: true);
        Assert.True(revenge.OfType<SCBattleResult>().Single().win);
        Assert.Null(Match(bob, PvpLogType.REVERGE, report[0].id));
        Assert.Null(Begin(bob, PvpLogType.REVERGE));

        bob = Server.LogIn("bob");
        Assert.Equal([0, 0, 0], bob.InitialData.OfType<SCBattleLogInit>().Single().logs.Select(log => log.revengeAmount));
        Assert.Empty(bob.InitialData.OfType<SCBattleLogUpdate>());
        Assert.Equal(0, LogInAgain().InitialData.OfType<SCBattleLogUpdate>().Single().adds.Single().revengeAmount);
    }

    [Fact]
    public void A_forged_result_gives_flag_and_revenge_back_and_moves_nothing()
    {
        Offer(bob, PvpLogType.MATCH);
        Fight(bob, Begin(bob, PvpLogType.MATCH)!, isWin: true);
        var log = Ada.Drain().OfType<SCBattleLogUpdate>().Single().adds.Single();
        Offer(Ada, PvpLogType.REVERGE, log.id);
        var forged = FightReport.Of(AutoPlayer.PlayToEnd(new(FightStarts.Of(GameRows.Shipped, Begin(Ada, PvpLogType.REVERGE)!))));
        forged.heros[0].endHp++;

        var answers = Ask(new CSBattleResult { result = forged });

        Assert.False(answers.OfType<SCBattleResult>().Single().result);
        Assert.Equal(FullFlags, answers.OfType<SCHumanUpdate>().Last().human!.raidEnergy);
        Assert.NotNull(Match(Ada, PvpLogType.REVERGE, log.id));
    }

    [Fact]
    public void A_raid_that_was_won_as_the_game_closed_counts_on_the_next_day()
    {
        Offer(Ada, PvpLogType.MATCH);
        var start = Begin(Ada, PvpLogType.MATCH)!;
        Server.Restart(pause: TimeSpan.FromDays(1));
        LogInAgain();

        Assert.True(Fight(Ada, start, isWin: true).OfType<SCBattleResult>().Single() is { result: true, win: true });
    }

    [Fact]
    public void Two_raiders_of_one_victim_share_what_there_is()
    {
        var cleo = Resident("cleo");
        Server.Command("give bob bread -590");
        SCPvpBattle[] starts = [Besiege(Ada), Besiege(cleo)];

        var loot = Fight(Ada, starts[0], isWin: true).Concat(Fight(cleo, starts[1], isWin: true)).OfType<SCBattleResult>()
            .SelectMany(answer => answer.dropInfo).Where(bonus => bonus.amountType == ResourceIds.Bread).Sum(bonus => bonus.amount);

        Assert.Equal((1, 9), (loot, Server.LogIn("bob").Human.food));

        SCPvpBattle Besiege(RawClient raider)
        {
            while (Offer(raider, PvpLogType.MATCH).id != bob.Human.id) { }
            return Begin(raider, PvpLogType.MATCH)!;
        }
    }

    [Fact]
    public void Nobody_is_raided_who_was_not_offered_is_new_or_is_an_ally()
    {
        Assert.Null(Begin(Ada, PvpLogType.MATCH));
        Offer(Ada, PvpLogType.MATCH);
        Assert.Null(Begin(Ada, PvpLogType.REVERGE));

        Server.Do("bob", player => player.Get<Profile>().Created = player.Now);
        Assert.Null(Begin(Ada, PvpLogType.MATCH));
        Assert.Null(Match(Ada, PvpLogType.MATCH));

        Server.Do("bob", MakeResident);
        Offer(Ada, PvpLogType.MATCH);
        Server.FoundAlliance(Ada, "Early Risers");
        bob.Ask(new CSLeagueRequest { leagueId = 1 });
        Assert.Null(Begin(Ada, PvpLogType.MATCH));
        Assert.Null(Match(Ada, PvpLogType.MATCH));
    }

    [Fact]
    public void Five_wins_fill_the_box_which_opens_once()
    {
        for (var i = 0; i < RaidRules.WinsForBox; i++)
        {
            Assert.False(Open().result);
            Offer(Ada, PvpLogType.MATCH);
            Fight(Ada, Begin(Ada, PvpLogType.MATCH)!, isWin: true);
        }

        LogInAgain();
        var box = Ada.InitialData.OfType<SCPvpBattleBoxUpdate>().Single();
        Assert.Equal((1, RaidRules.WinsForBox), (box.status, box.progress));
        Assert.Contains(Open().dropInfo, bonus => bonus.type == RewardTypes.Troop);
        Assert.False(Open().result);

        SCOpenPvpBattleBox Open() => Ask<SCOpenPvpBattleBox>(new CSOpenPvpBattleBox());
    }

    /// <summary>Nobody is raided in the first days, so this makes an older player.</summary>
    private static void MakeResident(Player player) => player.Get<Profile>().Created = 0;

    private static DMatchInfo Offer(RawClient raider, PvpLogType kind, int log = 0) =>
        Match(raider, kind, log) ?? throw new InvalidOperationException("Nobody was offered.");

    private static DMatchInfo? Match(RawClient raider, PvpLogType kind, int log = 0)
    {
        var answers = raider.Ask(new CSPvpMatch { pvpBattleType = (int)kind, pvpBattleParam = log });
        var result = answers.OfType<SCPvpMatchResult>().SingleOrDefault();
        Assert.Equal(result is not null, answers.OfType<SCPvpMatch>().Single().result);
        return result?.opponentInfo;
    }

    private static SCPvpBattle? Begin(RawClient raider, PvpLogType kind) =>
        raider.Ask<SCPvpBattle>(new CSPvpBattle { teamId = Raiders, pvpBattleType = (int)kind }) is { result: true } start ? start : null;

    /// <summary>Plays it by Auto, or leaves it, which is a defeat.</summary>
    private static List<msg_base> Fight(RawClient raider, SCPvpBattle start, bool isWin)
    {
        var fight = new Fight(FightStarts.Of(GameRows.Shipped, start));
        return raider.Ask(new CSBattleResult { result = FightReport.Of(isWin ? AutoPlayer.PlayToEnd(fight) : fight) });
    }

    /// <summary>Somebody who raids with five grown heroes and leaves the defence to the first three.</summary>
    private RawClient Resident(string name)
    {
        var player = Server.LogIn(name);
        int[] grown = [HeroIds.Basko, HeroIds.Pippa, HeroIds.Maud, HeroIds.Gorm, HeroIds.Rufus];
        Server.Command(
        [
            $"put {name} 1001 103", $"put {name} 1002 901", $"give {name} experience 5000",
            .. from hero in grown select $"hero {name} {hero} 30 1",
        ]);
        Server.Do(name, MakeResident);
        var places = grown.Select((_, index) => new DTeamItem { positionId = index + 1, heroId = Roster.StartRows.Count + index + 1 });
        player.Ask(new CSSaveTeam { teams = [new() { teamType = Raiders, items = [.. places] }] });
        return player;
    }
}
