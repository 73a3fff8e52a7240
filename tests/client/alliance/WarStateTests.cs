namespace Tessaroon.Client.Tests;

public sealed class WarStateTests : ShellTest
{
    private const long Enemy = MadeUpWar.FirstEnemy;

    private static readonly SCLeagueBattleHandler Handler = new();

    public WarStateTests() : base(new MadeUpPlayer()) => MadeUpAlliance.Lead();

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    private static long Now => PlayerInfoModel.Instance.CurrentTimestampMiSecond;

    [Fact]
    public void An_update_alters_only_what_it_names()
    {
        new MadeUpWar { Members = 4 }.Begin();
        var member = War.EnemyWarButtleInfo.GetWarMemberInfo(Enemy + 2)!;
        var ends = War.EndTime;
        var power = member.TeamPower;

        Handler.OnSCLeagueWarUpdate(new() { energy = 0, warInfoChange = false });
        Handler.OnSCLeagueWarUpdate(new() { warInfoChange = true, warInfos = [new() { leagueId = 4, warPoint = 12.9f }] });
        Handler.OnSCUpdateWarGrid(new() { grids = [new() { humanId = Enemy + 2, status = 1, targetId = 3 }, new() { humanId = 999 }] });

        Assert.Equal((AllianceWarStage.BattleBegan, ends, 0), (War.WarStage, War.EndTime, War.CurEnergy));
        var enemy = War.EnemyWarButtleInfo;
        Assert.Equal((286, 12, "Slipper Guard"), (War.MyWarButtleInfo.Point, enemy.Point, enemy.AllianceName));
        Assert.Same(member, War.EnemyWarButtleInfo.GetWarMemberInfo(Enemy + 2));
        Assert.Equal((power, 5, 1, 3L), (member.TeamPower, member.WarHeroInfos.Count, member.Status, member.TargetId));
    }

    [Fact]
    public void A_grid_is_redrawn_before_its_team_gets_up()
    {
        new MadeUpWar { Members = 5 }.Begin();
        List<string> heard = [];
        NotificationManager.Instance.Add(ApplicationCMD.AllianceWarGridUpdate, _ => heard.Add("drawn"));
        NotificationManager.Instance.Add(ApplicationCMD.AllianceWarGridHeroRevive, id => heard.Add($"{id} up"));
        NotificationManager.Instance.Add(ApplicationCMD.AllianceWarDeleteWarGrid, camp => heard.Add($"{camp} lost one"));

        Handler.OnSCUpdateWarGrid(new() { grids = [new() { humanId = Enemy + 4, resurgenceMovie = true }] });
        Handler.OnSCDeleteWarGrid(new() { humanId = [Enemy + 3, 999] });
        Host.Settle();

        Assert.Equal(["drawn", $"{Enemy + 4} up", "Enemy lost one"], heard);
    }

    [Fact]
    public void Attacks_add_up_for_the_attacker_until_the_next_war()
    {
        new MadeUpWar { Stage = AllianceWarStage.BattleBefore, Members = 3 }.Begin();

        Handler.OnSCAddWarLog(new() { addLogs = [Log(Enemy, 1.5f, 5), Log(1, 9, 1), Log(Enemy, 2, 4), Log(2, 1, 3), Log(2, 1, 2)] });

        Assert.Equal([5, 4, 3], War.AllianceWarLatestLogs.Select(log => log.CreateTime));
        Assert.Equal((3.5f, 9f), (War.GetMemberPoint(Enemy), War.GetMemberPoint(1)));
        Assert.Equal([1, Enemy, 2, Enemy + 2, Enemy + 1, 42], War.GetWarAllMemberInfos().Select(member => member.Id));

        Handler.OnSCLeagueWarUpdate(new() { clearLogs = true });
        Assert.Equal((0, 0f), (War.AllianceWarAllLogs.Count, War.GetMemberPoint(Enemy)));

        static DWarLog Log(long attacker, float point, long time) =>
            new() { attackerId = attacker, defenderId = 2, point = point, createTime = time };
    }

    [Fact]
    public void More_attacks_come_after_half_of_the_battle()
    {
        new MadeUpWar { Members = 1 }.Begin();
        Assert.Equal(3, War.MaxEnergy);

        Handler.OnSCLeagueWarUpdate(new() { nextCoverTime = Now });
        Assert.Equal(6, War.MaxEnergy);

        Handler.OnSCLeagueWarUpdate(new() { warStatus = 5 });
        Assert.Equal(0, War.MaxEnergy);
    }

    [Theory]
    [InlineData(AllianceWarStage.BattleBefore, 4, false, 1)]
    [InlineData(AllianceWarStage.BattleBefore, 5, false, 0)]
    [InlineData(AllianceWarStage.BattleBefore, 0, true, 0)]
    [InlineData(AllianceWarStage.BattleBegan, 5, false, 1)]
    [InlineData(AllianceWarStage.BattleBegan, 5, true, 0)]
    [InlineData(AllianceWarStage.BattleEnd, 5, false, 0)]
    public void The_badge_shows_an_unfinished_team_before_the_battle_and_attacks_left_in_it(
        AllianceWarStage stage, int heroes, bool isSpectator, int badge)
    {
        var team = MadeUpHeroes.Load(5).Take(heroes).Select((hero, index) => new DTeamItem { positionId = index + 1, heroId = hero.ID });
        EditTeamNewModel.Instance.SCTeamUpdate(new() { teams = [new() { teamType = 201, items = [.. team] }] });

        new MadeUpWar { Stage = stage, IsSpectator = isSpectator, Members = 1 }.Begin();

        Assert.Equal(badge, RedDotManager.Instance.GetPoint(RedDotType.AllianceWar));
    }

    [Fact]
    public void Who_leaves_the_alliance_leaves_its_war_too()
    {
        var war = new MadeUpWar { Members = 2 };
        war.Begin();
        Handler.OnSCLeagueWarReward(war.Result());

        AllianceModel.Instance.SCLeagueUpdate(new() { updateInfo = new() { hasLeague = false } });

        Assert.Equal((AllianceWarStage.None, 0L), (War.WarStage, War.EnemyWarButtleInfo.AllianceId));
        Assert.Empty(War.AllianceWarAllLogs);
        Assert.False(MessageQueueManager.Instance.IsContainKey(MessageQueueType.AllianceWarResults));
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.AllianceWar));
    }

    [Fact]
    public void Seats_are_kept_for_the_whole_war_and_forgotten_in_the_next()
    {
        War.SetAllianceWarPos("first", new() { [7] = 1, [9_000_000_000] = 2 }, self: true);
        War.SetAllianceWarPos("first", new() { [8] = 3 }, self: false);
        Settings.Save();

        Assert.Equal(new() { [7] = 1, [9_000_000_000] = 2 }, War.GetAllianceWarPos("first", self: true));
        Assert.Equal("7,1;9000000000,2", Settings.GetText("AllianceWarPos_MySelf_first"));

        Settings.Set("AllianceWarPos_Enemy_first", ";7,1;;x,4;9;7,2");
        Assert.Equal(new() { [7] = 1 }, War.GetAllianceWarPos("first", self: false));

        War.SetAllianceWarPos("second", [], self: true);
        Assert.Empty(War.GetAllianceWarPos("first", self: true));
        Assert.False(Settings.Has("AllianceWarPos_Enemy_first"));
    }

    [Fact]
    public void A_hero_in_full_health_fills_his_bar_and_one_who_left_has_no_name()
    {
        new MadeUpWar { Members = 5 }.Begin();

        Assert.All(War.MyWarButtleInfo.GetWarMemberInfo(1)!.WarHeroInfos, hero => Assert.Equal(1, hero!.Health));
        var beaten = War.EnemyWarButtleInfo.GetWarMemberInfo(Enemy + 4)!;
        Assert.True(beaten.IsDeath);
        Assert.Equal(Markup.Escape("<b>Bold</b>"), War.EnemyWarButtleInfo.GetWarMemberInfo(Enemy + 3)!.Name);

        Handler.OnSCUpdateWarGrid(new() { grids = [new() { humanId = Enemy + 4, leaveLeague = true, heroChange = true }] });
        Assert.Equal("Has left", beaten.Name);
        Assert.Equal((0, false, true), (beaten.TeamPower, beaten.IsHeroLack, beaten.IsDeath));
    }

    [Fact]
    public void A_hero_without_a_row_is_left_out_and_the_rest_of_the_war_is_there()
    {
        var war = new MadeUpWar { Members = 3 }.Message();
        war.warInfos[1].grids[0].heros[0].hero!.hero!.confId = 999;

        Handler.OnSCLeagueWarInit(war);

        Assert.Equal((3, 2), (War.EnemyWarButtleInfo.GetWarMemberInfos().Count, War.CurEnergy));
        Assert.Equal(4, War.EnemyWarButtleInfo.GetWarMemberInfo(Enemy)!.WarHeroInfos.Count(hero => hero is not null));
        Assert.Contains("999", Assert.Single(TakeErrors()));
    }
}
