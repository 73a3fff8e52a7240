namespace Tessaroon.Server.Tests;

/// <summary>Ada's alliance and its titans. Nobody may join without being asked, so that only those attack whom a test names.</summary>
public sealed class TitanTests : AllianceTest
{
    private const int Up = 1, TuckedIn = 2, GotAway = 3;
    private const int FirstTitan = 101, SecondTitan = 202, FullHealth = 15_000, FullHorns = 3;

    public TitanTests()
    {
        CloseTheDoor();
        LogInAgain();
    }

    [Fact]
    public void A_hunt_goes_from_its_first_attack_through_restarts_to_a_reward_that_is_paid_once()
    {
        Assert.Equal((FirstTitan, FullHealth, Up, Server.Now + Hours(14)), Look(Ada.InitialData));
        Server.Command($"item ada {ItemIds.GoodNightDart} 1", $"item ada {ItemIds.DrowsyDart} 4");

        var start = Begin(Ada)!;
        Server.Restart(pause: TimeSpan.FromMinutes(5));
        LogInAgain();
        var first = Finish(Ada, start);
        Assert.Equal((FullHealth - first.damge, false), (first.bossHp, first.win));
        LogInAgain();
        var boss = BossIn(Ada.InitialData)!;
        Assert.Equal((first.bossHp, 14, first.damge), (boss.hp, boss.harpoonAttackNum, boss.events.Single().damage));

        Server.Command("titan ada 1");
        var last = Finish(Ada, Begin(Ada)!);
        Assert.Equal((1, 0, true), (last.damge, last.bossHp, last.win));
        Server.Restart();
        LogInAgain();
        var result = Ada.InitialData.OfType<SCLeagueBossResultMsg>().Single();
        Assert.Equal((TuckedIn, "1", 1, first.damge + 1), (result.status, result.scoreRank, result.reducedLevel, result.damage));
        Assert.Contains(result.drops, drop => drop.type == RewardTypes.Sleepwalker);
        var records = Ada.InitialData.OfType<SCHumanRecordUpdate>().Select(update => update.humanRecord!);
        var best = records.Single(record => record.titansDefeated > 0);
        Assert.Equal(
            (1, 1, 1, first.damge),
            (best.titansDefeated, best.strongestTitansDefeated, best.finishingTitanStrikes, best.highestTitanDamage));

        Server.Command("give ada bread 100000");
        LogInAgain();
        var shown = result.drops.Single(drop => drop is { type: RewardTypes.Resource, amountType: ResourceIds.Bread }).amount;
        var (gems, bread) = (Ada.Human.diamond, Ada.Human.food);
        Ada.Send(new CSClearBossReward());
        Ada.Send(new CSClearBossReward());
        Assert.Equal(2, Ada.Drain().OfType<SCClearBossReward>().Count());
        LogInAgain();
        Assert.Equal((gems + 10, bread + shown), (Ada.Human.diamond, Ada.Human.food));
        Assert.Empty(Ada.InitialData.OfType<SCLeagueBossResultMsg>());

        Server.Wait(TimeSpan.FromHours(10));
        Assert.Equal(SecondTitan, BossIn(Ada.Drain())?.sn);
        Assert.Equal(10, Look(Ada, Birds).leagueInfo!.titanScore);
    }

    [Fact]
    public void Only_one_takes_the_last_health_and_the_others_get_their_horn_back()
    {
        var bob = Guest("bob");
        Server.Command("titan ada 1");
        SCLeagueBossBattle[] starts = [Begin(Ada)!, Begin(bob)!];

        Assert.True(Finish(Ada, starts[0]) is { win: true, damge: 1 });
        Assert.Equal((int)FightRefusal.TooLate, Finish(bob, starts[1]).errorCode);

        Assert.Equal((FullHorns - 1, FullHorns), (Horns("ada"), Horns("bob")));
        Assert.Null(Begin(Server.LogIn("bob")));
        Assert.Empty(Server.LogIn("bob").InitialData.OfType<SCLeagueBossResultMsg>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_no_longer_a_member_has_used_the_horn_of_an_open_attack(bool isDismissed)
    {
        var bob = Guest("bob");
        var start = Begin(bob)!;
        if (isDismissed) Assert.Equal(Granted, Code(Ada, new CSLeagueKick { leagueId = Birds, humanId = bob.Human.id }));
        else Assert.Equal(Granted, Code(bob, new CSLeagueLeave { leagueId = Birds }));

        Assert.Equal((int)FightRefusal.NoMember, Finish(bob, start).errorCode);
        Assert.Equal(FullHorns - 1, Horns("bob"));
    }

    [Fact]
    public void A_titan_that_gets_away_is_followed_by_a_weaker_one_and_a_newer_result_turns_the_old_into_a_letter()
    {
        for (var hunt = 0; hunt < 2; hunt++)
        {
            Finish(Ada, Begin(Ada)!);
            Server.Command("titan ada");
            Assert.Equal(GotAway, Ada.Drain().OfType<SCLeagueBossResultMsg>().Single().status);
            Server.Command("titan ada");
        }

        LogInAgain();
        Assert.Equal(301, BossIn(Ada.InitialData)!.sn);
        Assert.Single(Ada.InitialData.OfType<SCLeagueBossResultMsg>());
        var letter = Ada.InitialData.OfType<SCGainOperatorMailMessage>().Single().mailMessage[^1];
        Assert.Equal("Your share of the hunt", letter.content!.title);
        Assert.NotEmpty(letter.content.reward);
    }

    [Fact]
    public void Who_leaves_the_alliance_before_looking_at_the_result_is_still_shown_it_and_paid()
    {
        Server.Command("titan ada 1");
        Finish(Ada, Begin(Ada)!);
        Ask(new CSLeagueLeave { leagueId = Birds });
        LogInAgain();
        Assert.Single(Ada.InitialData.OfType<SCLeagueBossResultMsg>());

        var gems = Ada.Human.diamond;
        Ask(new CSClearBossReward());
        LogInAgain();
        Assert.Equal(gems + 10, Ada.Human.diamond);
    }

    [Fact]
    public void Neighbours_help_but_leave_half_of_the_titan_to_people()
    {
        Server.AwaitNeighbours();
        Ask(new CSLeagueLeave { leagueId = Birds });
        var neighbours = Ask<SCLeagueSearch>(new CSLeagueSearch { name = "Toastmaster's" }).leagueInfo[0].leagueId;
        Assert.Equal(FirstTitan, BossIn(Ask(new CSLeagueRequest { leagueId = neighbours }))?.sn);

        Server.Restart(TimeSpan.FromHours(13));
        LogInAgain();
        var boss = BossIn(Ada.InitialData)!;
        Assert.Equal(FullHealth / 2, boss.hp);

        Finish(Ada, Begin(Ada, neighbours)!);
        Server.Wait(TimeSpan.FromMinutes(36));
        Assert.True(BossIn(Ada.Drain())!.events.Count > boss.events.Count + 1);
    }

    [Fact]
    public void Thirty_days_of_absence_bring_one_hunt_and_its_result()
    {
        Finish(Ada, Begin(Ada)!);
        Server.Restart(TimeSpan.FromDays(30));

        LogInAgain();

        Assert.Single(Ada.InitialData.OfType<SCLeagueBossResultMsg>());
        Assert.Equal(201, BossIn(Ada.Drain())!.sn);
    }

    private static long Hours(int count) => count * TimeSpan.MillisecondsPerHour;

    /// <summary>The latest news of the titan, if there are any.</summary>
    private static DLeagueBoss? BossIn(List<msg_base> messages) => messages
        .Select(message => message switch
        {
            SCLeagueInit init => init.bossInfo,
            SCLeagueUpdate update => update.updateInfo!.bossInfo,
            _ => null,
        })
        .LastOrDefault(boss => boss is not null);

    private static (int Titan, int Health, int Status, long Time) Look(List<msg_base> messages) =>
        BossIn(messages) is { } boss ? (boss.sn, boss.hp, boss.status, boss.nextTime) : default;

    /// <summary>Null if the attack may not begin.</summary>
    private static SCLeagueBossBattle? Begin(RawClient player, long alliance = Birds) =>
        player.Ask<SCLeagueBossBattle>(new CSLeagueBossBattle { teamId = 1, leagueId = alliance }) is { result: true } start ? start : null;

    private static SCBattleResult Finish(RawClient player, SCLeagueBossBattle start)
    {
        var fight = AutoPlayer.PlayToEnd(new(FightStarts.Of(GameRows.Shipped, start)));
        return player.Ask<SCBattleResult>(new CSBattleResult { result = FightReport.Of(fight) });
    }

    private int Horns(string name) => Server.LogIn(name).Human.bossEnergy;

    private RawClient Guest(string name)
    {
        var player = Grown(name);
        Assert.Equal(Granted, Code(player, Asking()));
        Assert.Equal(Granted, Code(Ada, new CSLeagueRequestAccept { leagueId = Birds, humanId = player.Human.id }));
        return player;
    }
}
