using Tessaroon.Rules;

namespace Tessaroon.Server.Tests;

/// <summary>Ada's alliance and its titans. Nobody may join without being asked, so that only those attack whom a test names.</summary>
public sealed class TitanTests : AllianceTest
{
    private const int Up = 1, TuckedIn = 2, GotAway = 3;
    private const int FirstTitan = 101, SecondTitan = 202, FullHealth = 15_000, FullHorns = 3;

    private RawClient ada;

    public TitanTests()
    {
        CloseTheDoor();
        ada = Server.LogIn("ada");
    }

    [Fact]
    public void A_hunt_goes_from_its_first_attack_through_restarts_to_a_reward_that_is_paid_once()
    {
        Assert.Equal((FirstTitan, FullHealth, Up, Server.Now + Hours(14)), Look(ada.InitialData));
        Server.Command($"item ada {ItemIds.GoodNightDart} 1");
        Server.Command($"item ada {ItemIds.DrowsyDart} 4");

        var start = Begin(ada)!;
        Server.Restart(pause: TimeSpan.FromMinutes(5));
        ada = Server.LogIn("ada");
        var first = Finish(ada, start);
        Assert.Equal((FullHealth - first.damge, false), (first.bossHp, first.win));
        ada = Server.LogIn("ada");
        var boss = BossIn(ada.InitialData)!;
        Assert.Equal((first.bossHp, 14, first.damge), (boss.hp, boss.harpoonAttackNum, boss.events.Single().damage));

        Server.Command("titan ada 1");
        var last = Finish(ada, Begin(ada)!);
        Assert.Equal((1, 0, true), (last.damge, last.bossHp, last.win));
        Server.Restart();
        ada = Server.LogIn("ada");
        var result = ada.InitialData.OfType<SCLeagueBossResultMsg>().Single();
        Assert.Equal((TuckedIn, "1", 1, first.damge + 1), (result.status, result.scoreRank, result.reducedLevel, result.damage));
        Assert.Contains(result.drops, drop => drop.type == RewardTypes.Sleepwalker);
        var records = ada.InitialData.OfType<SCHumanRecordUpdate>().Select(update => update.humanRecord!);
        var best = records.Single(record => record.titansDefeated > 0);
        Assert.Equal(
            (1, 1, 1, first.damge),
            (best.titansDefeated, best.strongestTitansDefeated, best.finishingTitanStrikes, best.highestTitanDamage));

        var gems = ada.Human.diamond;
        ada.Send(new CSClearBossReward());
        ada.Send(new CSClearBossReward());
        Assert.Equal(2, ada.Drain().OfType<SCClearBossReward>().Count());
        ada = Server.LogIn("ada");
        Assert.Equal(gems + 10, ada.Human.diamond);
        Assert.Empty(ada.InitialData.OfType<SCLeagueBossResultMsg>());

        Server.Wait(TimeSpan.FromHours(10));
        Assert.Equal(SecondTitan, BossIn(ada.Drain())?.sn);
        Assert.Equal(10, Look(ada, Birds).leagueInfo!.titanScore);
    }

    [Fact]
    public void Only_one_takes_the_last_health_and_the_others_get_their_horn_back()
    {
        var bob = Guest("bob");
        var cleo = Guest("cleo");
        Server.Command("titan ada 1");
        SCLeagueBossBattle[] starts = [Begin(ada)!, Begin(bob)!, Begin(cleo)!];
        Assert.Equal(Granted, Code(ada, new CSLeagueKick { leagueId = Birds, humanId = cleo.Human.id }));

        Assert.Equal((int)FightRefusal.TooLate, Finish(cleo, starts[2]).errorCode);
        Assert.True(Finish(ada, starts[0]) is { win: true, damge: 1 });
        Assert.Equal((int)FightRefusal.TooLate, Finish(bob, starts[1]).errorCode);

        Assert.Equal((FullHorns - 1, FullHorns, FullHorns), (Horns("ada"), Horns("bob"), Horns("cleo")));
        Assert.Null(Begin(Server.LogIn("bob")));
        Assert.Empty(Server.LogIn("bob").InitialData.OfType<SCLeagueBossResultMsg>());
    }

    [Fact]
    public void A_titan_that_gets_away_is_followed_by_a_weaker_one_and_a_newer_result_turns_the_old_into_a_letter()
    {
        for (var hunt = 0; hunt < 2; hunt++)
        {
            Finish(ada, Begin(ada)!);
            Server.Command("titan ada");
            Assert.Equal(GotAway, ada.Drain().OfType<SCLeagueBossResultMsg>().Single().status);
            Server.Command("titan ada");
        }

        ada = Server.LogIn("ada");
        Assert.Equal(301, BossIn(ada.InitialData)!.sn);
        Assert.Single(ada.InitialData.OfType<SCLeagueBossResultMsg>());
        var letter = ada.InitialData.OfType<SCGainOperatorMailMessage>().Single().mailMessage[^1];
        Assert.Equal("Your share of the hunt", letter.content!.title);
        Assert.NotEmpty(letter.content.reward);
    }

    [Fact]
    public void Neighbours_help_but_leave_half_of_the_titan_to_people()
    {
        Server.Wait(TimeSpan.FromSeconds(3));
        ada.Send(new CSLeagueLeave { leagueId = Birds });
        ada.Drain();
        ada.Send(new CSLeagueSearch { name = "Toastmaster's" });
        ada.Send(new CSLeagueRequest { leagueId = ada.Drain().OfType<SCLeagueSearch>().Single().leagueInfo[0].leagueId });
        Assert.Equal(FirstTitan, BossIn(ada.Drain())?.sn);

        Server.Restart(TimeSpan.FromHours(13));
        ada = Server.LogIn("ada");
        var boss = BossIn(ada.InitialData)!;
        Assert.Equal(FullHealth / 2, boss.hp);

        var alliance = ada.InitialData.OfType<SCLeagueInit>().Single().leagueInfo!.leagueId;
        Finish(ada, Begin(ada, alliance)!);
        Server.Wait(TimeSpan.FromMinutes(36));
        Assert.True(BossIn(ada.Drain())!.events.Count > boss.events.Count + 1);
    }

    [Fact]
    public void Thirty_days_of_absence_bring_one_hunt_and_its_result()
    {
        Finish(ada, Begin(ada)!);
        Server.Restart(TimeSpan.FromDays(30));

        ada = Server.LogIn("ada");

        Assert.Single(ada.InitialData.OfType<SCLeagueBossResultMsg>());
        Assert.Equal(201, BossIn(ada.Drain())!.sn);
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
    private static SCLeagueBossBattle? Begin(RawClient player, long alliance = Birds)
    {
        player.Send(new CSLeagueBossBattle { teamId = 1, leagueId = alliance });
        return player.Drain().OfType<SCLeagueBossBattle>().Single() is { result: true } start ? start : null;
    }

    private static SCBattleResult Finish(RawClient player, SCLeagueBossBattle start)
    {
        player.Drain();
        player.Send(new CSBattleResult { result = FightReport.Of(AutoPlayer.PlayToEnd(new(FightStarts.Of(GameRows.Shipped, start)))) });
        return player.Drain().OfType<SCBattleResult>().Single();
    }

    private int Horns(string name) => Server.LogIn(name).Human.bossEnergy;

    private RawClient Guest(string name)
    {
        var player = Grown(name);
        Assert.Equal(Granted, Code(player, Asking()));
        Assert.Equal(Granted, Code(ada, new CSLeagueRequestAccept { leagueId = Birds, humanId = player.Human.id }));
        return player;
    }
}
