namespace Tessaroon.Game.Tests;

/// <summary>Raids as a player meets them, against the neighbours who come with the world.</summary>
public sealed class RaidTests : GameTest
{
    private const int TowerPlot = 1002;
    private const string Raid = "Window_RaidsReadyToBattle", Tower = "Window_WatchTower";

    private static PlayerModel Me => PlayerModel.Instance;

    private static DMatchInfo? Opponent => RaidsModel.Instance.Opponent;

    [Fact]
    public void A_raid_goes_from_the_watchtower_over_the_team_to_medals_loot_and_the_next_opponent()
    {
        SettleIn();
        OpenTower();
        Player.Tap($"{Tower}/GameButton_Raid");
        var first = Opponent!;
        Player.Tap($"{Raid}/Another");
        Assert.NotEqual(first.id, Opponent!.id);
        var offered = Opponent;

        Player.Tap($"{Raid}/Rank/Name");
        Player.Escape();
        Player.Tap($"{Raid}/Player");
        Assert.True(Player.Sees(offered.name!));
        Player.Escape();
        Assert.Same(offered, Opponent);

        var sdk = new RecordedSdk();
        var flags = Me.RaidEnergy;
        var bread = Me.Food;
        Player.Tap($"{Raid}/Buttons/Raid");
        var result = Player.FightByAuto();
        Assert.Equal((true, offered.winMedal), (result.win, result.medalChange));
        Assert.Equal((flags - 1, bread + offered.foodReward), (Me.RaidEnergy, Me.Food));
        Assert.True(Player.Sees($"+{offered.winMedal}"));
        var theirs = BattleLogModel.Instance.logs.Values.Single().targetMedal;
        Assert.Contains($"""
            "attackedPlayerPrimitiveTrophy":"{offered.medal}","attackedPlayerChangedTrophy":"{theirs}"
            """, sdk.Events.Single(each => each.Payload.Contains("Trophy")).Payload);

        Player.Tap("Window_BattleResult/GameButton_Next");
        Player.Until(() => Opponent is not null);
        Assert.Equal("1/5", Player.Text($"{Raid}/Box/Count"));
        Player.Escape();
        Player.Window(WindowType.Window_BattlePassOpen);
        Player.Escape();
        OpenTower();
        Assert.True(Player.Sees("Your raid"));
    }

    [Fact]
    public void Who_comes_back_after_days_reads_who_came_by_and_pays_it_back_once()
    {
        SettleIn();
        Player.LogInAgain(after: TimeSpan.FromDays(4));
        Player.Window(WindowType.Window_BattlePassOpen);
        Player.Escape();
        Player.Window(WindowType.Window_EnemyRaid);
        Assert.Equal([true, false], BattleLogModel.Instance.enemyRaidlogs.Values.Select(log => log.isWin));

        Player.Tap("gameButton_Revenge");
        Assert.Equal(BattleLogModel.Instance.enemyRaidlogs.Values.Last().targetId, Opponent!.id);
        Assert.False(Player.Shows($"{Raid}/Another"));
        Player.Tap($"{Raid}/Buttons/Raid");
        Player.FightByAuto();
        Player.Tap("Window_BattleResult/GameButton_Map");
        Assert.False(Player.IsOpen(WindowType.Window_EnemyRaid));

        OpenTower();
        Player.TapDisabled("gameButton_Revenge");
        Assert.Equal([Player.Words("raid_already_paid_back")], Player.Tips);
    }

    [Fact]
    public void Without_a_watchtower_a_revenge_leads_to_its_plot()
    {
        Player.AwaitNeighbours();
        Player.Command("raid me");
        Player.Tap("gameButton_Revenge");
        Player.Tap("Window_FunctionOpenTip/GameButton_Confirm");
        Assert.False(Player.IsOpen(WindowType.Window_EnemyRaid));
    }

    [Fact]
    public void A_raid_that_was_read_and_paid_back_in_the_tower_is_not_reported_again()
    {
        SettleIn();
        OpenTower();
        for (var raids = 0; raids < 9 && !BattleLogModel.Instance.logs.Values.Any(log => log.revengeAmount > 0); raids++)
            Player.Command("raid me");

        Player.Tap("gameButton_Revenge");
        Player.Tap($"{Raid}/Buttons/Raid");
        Player.FightByAuto();
        Player.Tap("Window_BattleResult/GameButton_Map");
        Player.Window(WindowType.Window_BattlePassOpen);
        Player.Escape();

        Player.Wait(3);
        Assert.False(Player.IsOpen(WindowType.Window_EnemyRaid));
    }

    [Fact]
    public void Who_comes_by_during_a_fight_or_in_plain_sight_is_reported_once_nothing_else_is_open()
    {
        SettleIn();
        Player.Open(WindowType.WINDOW_RADIS);
        Player.Tap($"{Raid}/Buttons/Raid");
        Player.FightByAuto();
        Player.Command("raid me");
        Player.Tap("Window_BattleResult/GameButton_Next");
        Player.Until(() => Opponent is not null);
        Player.Escape();
        Player.Window(WindowType.Window_BattlePassOpen);
        Player.Escape();
        Player.Window(WindowType.Window_EnemyRaid);
        Player.Escape();

        Player.Command("raid me");
        Player.Window(WindowType.Window_EnemyRaid);
    }

    [Fact]
    public void Who_leaves_and_comes_back_before_the_answer_does_not_ask_for_a_second_opponent()
    {
        SettleIn();
        OpenTower();
        Player.GameLine.Withheld = nameof(SCPvpMatchResult);
        Player.Tap($"{Tower}/GameButton_Raid");
        Player.Escape();
        Player.Tap($"{Tower}/GameButton_Raid");

        Assert.Single(Player.Sent.OfType<CSPvpMatch>());
    }

    [Fact]
    public void Impatient_taps_for_another_opponent_find_one()
    {
        SettleIn();
        OpenTower();
        Player.Tap($"{Tower}/GameButton_Raid");
        Player.DoubleTap($"{Raid}/Another");
        Assert.NotNull(Opponent);
    }

    [Fact]
    public void Without_a_flag_the_way_leads_to_more_of_them_and_a_refusal_says_why()
    {
        SettleIn();
        Player.Command("give me flags -5");
        Player.Open(WindowType.WINDOW_RADIS);
        var offered = Opponent;
        foreach (var button in (string[])["Buttons/Raid", "PlayerEnergy/Plus"])
        {
            Player.Tap($"{Raid}/{button}");
            LookIntoTheShop();
            Player.Window(WindowType.WINDOW_RADIS);
            Assert.Same(offered, Opponent);
        }

        Player.Tap($"{Raid}/Team/Edit");
        Player.Tap("Foot/Go");
        LookIntoTheShop();
        Player.Window(WindowType.Window_EditTeam);
        Player.Escape();
        Player.Window(WindowType.WINDOW_RADIS);
        Assert.Same(offered, Opponent);
        Player.Escape();

        Player.Open(WindowType.WINDOW_RAIDSREADYTOBATTLE, new Window_RaidReadyToBattleScript.Param(default, logId: 99));
        Assert.Equal([Player.Words(RaidRefusals.NoRevenge)], Player.Tips);
        Assert.Null(Opponent);

        Player.Wait(1.5f);
        Player.Do(() => RaidsModel.Instance.Raid(teamId: 1));
        Assert.Equal([Player.Words(RaidRefusals.NotOffered)], Player.Tips);
        Assert.False(BattleManager.Instance.IsInBattle);

        void LookIntoTheShop()
        {
            Player.Tap("Window_OutOfPveEnergy/GameButton_Buy");
            Player.Window(WindowType.Window_Shop);
            Player.Escape();
        }
    }

    [Fact]
    public void Five_raids_won_fill_the_box_which_then_opens()
    {
        SettleIn();
        Player.Open(WindowType.WINDOW_RADIS);
        for (var wins = 0; wins < RaidRules.WinsForBox; wins++)
        {
            Player.Tap($"{Raid}/Buttons/Raid");
            Assert.True(Player.FightByAuto().win);
            Player.Tap("Window_BattleResult/GameButton_Next");
            Player.Until(() => Opponent is not null);
        }

        Assert.Equal(1, RedDotManager.Instance.GetPoint(RedDotType.RaidSeasonReward));
        Player.DoubleTap($"{Raid}/Box/Chest");
        Assert.Contains(Player.Await<SCOpenPvpBattleBox>().dropInfo, reward => reward.type == RewardTypes.Troop);
        Player.Wait(4);
        Player.Tap("Window_ChapterBoxGetReward/GameButton_Ok");
        Player.Tap($"{Raid}/Box/Chest");
        Player.Window(WindowType.Window_RaidBoxReward);
    }

    [Fact]
    public void Opponents_match_the_team_with_its_troops_and_artifacts()
    {
        Player.Command("grow me");
        Player.AwaitNeighbours();
        var own = LineUps.PowerOf(Player.Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = Me.ID }).result!.heros);
        Player.Open(WindowType.WINDOW_RADIS);
        for (var offer = 0; offer < 6; offer++)
        {
            Assert.InRange(LineUps.PowerOf(Opponent!.heros), 0.8 * own, 1.2 * own);
            Player.Tap($"{Raid}/Another");
        }
    }

    /// <summary>With a team and a watchtower, in a world whose neighbours have moved in.</summary>
    private void SettleIn()
    {
        Player.TakeTeam(level: 20);
        Player.Command($"put me {TowerPlot} 901");
        Player.AwaitNeighbours();
    }

    private void OpenTower() => Player.ChooseInRing(TowerPlot, "Btn_Watchtower");
}
