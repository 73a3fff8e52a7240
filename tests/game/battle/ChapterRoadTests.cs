namespace Tessaroon.Game.Tests;

/// <summary>From the map through team, fight and result, and on.</summary>
public sealed class ChapterRoadTests : GameTest
{
    private const string Result = "Window_BattleResult";

    [Fact]
    public void The_first_chapter_is_fought_from_the_tap_on_the_map_to_its_open_box()
    {
        Player.TakeTeam(level: 20);
        Player.Tap("Dock/Map");
        Player.Tap("Foot/GameButton_Play");
        for (var level = 101; level <= 110; level++)
        {
            Player.Tap("Window_LevelInfo/Fight");
            var result = Player.FightByAuto();
            Assert.Equal((true, level), (result.win, result.targetId));
            Assert.StartsWith(level < 110 ? "Next level" : "Open box", Player.Text($"{Result}/GameButton_Next"));
            Player.Tap($"{Result}/GameButton_Next");
        }

        Player.Tap("GameButton_Get");
        Assert.Contains(Player.Await<SCObtainChapterBoxReward>().dropInfo, reward => reward.amountType == HeroIds.Joss);
        Assert.Equal(ChapterState.Unlock, WorldMapModel.Instance.GetChapterInfo(2)!.ChapterState);
    }

    [Fact]
    public void A_store_is_called_full_only_if_it_took_less_than_the_win_was_to_bring()
    {
        const int BreadOfLaterWins = 30;
        Player.TakeTeam(level: 20);
        Assert.False(IsFullAfterFight(room: 0));
        Assert.False(IsFullAfterFight(room: BreadOfLaterWins));
        Assert.True(IsFullAfterFight(room: BreadOfLaterWins - 1));

        bool IsFullAfterFight(long room)
        {
            Player.Command($"give me bread {PlayerModel.Instance.Max_Food - room - PlayerModel.Instance.Food}");
            Assert.True(Player.Ask<SCStageLevelBattle>(new CSStageLevelBattle { teamId = 1, levelId = 101 }).result);
            Player.Do(BattleManager.Instance.OpenScreen);
            Assert.True(Player.FightByAuto().win);
            Player.Wait(3);
            var isFull = Player.Sees(Player.Words("result_store_full"));
            Player.Tap($"{Result}/GameButton_Map");
            Player.Until(() => ScreenManager.CurrentScreen == ScreenType.SELECT_GATE);
            return isFull;
        }
    }

    [Fact]
    public void The_pencil_changes_who_fights_and_without_a_team_Fight_leads_to_the_editor_too()
    {
        Player.Tap("Dock/Map");
        Player.Tap("Foot/GameButton_Play");
        Player.Tap("Window_LevelInfo/Team/Edit");
        Player.Tap("Window_EditTeam/Team2");
        Player.Tap("Window_EditTeam/Close");
        Assert.Equal("0", Player.Text("Window_LevelInfo/Team/Power"));

        Player.Tap("Window_LevelInfo/Fight");
        Player.Tap("Window_EditTeam/Auto");
        Player.Tap("Window_EditTeam/Close");
        Player.TapText("Save");
        Assert.NotEqual("0", Player.Text("Window_LevelInfo/Team/Power"));
        Player.Tap("Window_LevelInfo/Fight");
        Assert.True(Player.FightByAuto().win);
    }

    [Fact]
    public void Taps_that_were_meant_for_the_fight_do_not_lead_past_its_result()
    {
        OpenTeamFor(101);
        Player.FightWithTheTeam();
        Player.Tap(new Vector2(Display.Width / 2f, 20));
        Player.Wait(0.4f);
        Player.Tap(Hand.Middle(Player.Find($"{Result}/Close")));
        Player.Wait(1);
        Assert.True(Player.IsOpen(WindowType.Window_BattleResult));

        Player.Tap(new Vector2(Display.Width / 2f, 20));
        Player.Until(() => ScreenManager.CurrentScreen != ScreenType.BATTLE_SCREEN);
    }

    [Fact]
    public void The_window_of_the_next_level_starts_no_fight_by_taps_that_run_on_and_leads_to_the_map_when_it_is_closed()
    {
        OpenTeamFor(101);
        Player.FightWithTheTeam();
        var next = Player.PointOf($"{Result}/GameButton_Next");
        for (var tap = 0; tap < 9; tap++)
        {
            Player.Tap(next);
            Player.Frame(0.2f);
        }

        Assert.True(Player.IsOpen(WindowType.Window_LevelInfo));
        Assert.Equal(ScreenType.BATTLE_SCREEN, ScreenManager.CurrentScreen);
        Assert.True(SoundManager.Instance.AudioSourcePool.musicPlayer.IsPlaying);
        Player.Tap("Window_LevelInfo/Team/Edit");
        Player.Tap("Window_EditTeam/Close");
        Player.Tap("Window_LevelInfo/Close");
        Player.Until(() => Player.IsOpen(WindowType.Window_ChapterInfo));
    }

    [Fact]
    public void The_way_out_of_a_chapter_that_has_just_been_won_ends_over_the_next()
    {
        Player.TakeTeam(level: 20);
        Player.Command("reach me 109");
        Player.Tap("Dock/Map");
        Player.Tap("ChapterItem1/PolygonCollider");
        OpenTeamFor(110);
        Player.FightWithTheTeam();
        Player.Tap($"{Result}/GameButton_Map");
        Player.Tap("GameButton_BackMap");
        Player.Wait(1);

        Assert.InRange(Hand.Middle(Player.Find("ChapterItem2/PolygonCollider")).X / Display.Size.X, 0.25f, 0.75f);
    }

    [Fact]
    public void A_player_wins_a_level_sees_its_rewards_counted_and_finds_the_next_open()
    {
        Player.Command("reach me 101");
        OpenTeamFor(102);
        var rewards = Player.FightWithTheTeam().dropInfo;
        Player.Wait(3);

        var bread = rewards.Single(reward => reward is { type: RewardTypes.Resource, amountType: ResourceIds.Bread }).amount;
        Assert.True(Player.Sees($"x{bread}") && Player.Sees("+25") && Player.Sees("Odo Cinder stays for breakfast."));
        Player.Escape();
        Player.Tap("Level103/GameButton_Atk");
        Player.Window(WindowType.Window_LevelInfo);
    }

    [Fact]
    public void A_lost_fight_costs_one_energy_says_what_helps_and_leads_to_another_try()
    {
        Player.Command("reach me 909");
        var energy = PlayerModel.Instance.PveEnergy;
        OpenTeamFor(910);

        Assert.False(Player.FightWithTheTeam().win);
        Assert.Equal(energy - 1, PlayerModel.Instance.PveEnergy);
        Assert.False(WorldMapModel.Instance.IsPassLevel(910));
        Player.Tap($"{Result}/GameButton_Next");
        Player.Tap("Window_LevelInfo/Fight");
        Player.FightByAuto();
        Player.TapText("Go", beside: "Train heroes");
        Player.Window(WindowType.WINDOW_HEROINFO);
        Assert.True(Player.IsInCity);
    }

    [Fact]
    public void Without_energy_the_editor_asks_for_no_fight_and_offers_the_shop_which_leads_back_to_it()
    {
        Player.Command("give me energy -38");
        OpenTeamFor(101);
        Player.Tap("Foot/Go");

        Player.Tap("Window_OutOfPveEnergy/GameButton_Buy");
        Player.Window(WindowType.Window_Shop);
        Player.Escape();
        Player.Window(WindowType.Window_EditTeam);
        Assert.Empty(Player.Sent.OfType<CSStageLevelBattle>());
    }

    [Theory]
    [InlineData(nameof(CSSaveTeam), Cut.Before)]
    [InlineData(nameof(CSSaveTeam), Cut.After)]
    [InlineData(nameof(SCTeamUpdate), Cut.Midway)]
    [InlineData(nameof(SCSaveTeam), Cut.Before)]
    [InlineData(nameof(CSStageLevelBattle), Cut.Before)]
    [InlineData(nameof(CSStageLevelBattle), Cut.After)]
    [InlineData(nameof(SCStageLevelBattle), Cut.Midway)]
    [InlineData(nameof(SCStageLevelBattle), Cut.After)]
    public void A_line_that_is_cut_on_the_way_into_a_fight_loses_no_edit_and_takes_the_energy_once(string frame, Cut where)
    {
        Player.Command($"hero me {HeroIds.Odo} 1 1");
        var energy = PlayerModel.Instance.PveEnergy;
        OpenTeamFor(101);
        Player.Tap("Shelf/GameButton_HeroInfo", beside: "Odo");

        Player.GameLine.CutAt(frame, where);
        Player.Tap("Foot/Go");
        Player.Until(() => !Player.GameLine.IsArmed && Player.Received.Exists(message => message is SCAccountReconnectResult));
        Player.Wait(15);

        // A request that never arrived is not repeated, so the player taps again.
        if (Player.IsOpen(WindowType.Window_EditTeam)) Player.Tap("Foot/Go");
        Player.Until(() => Screen_Battle.Director is { TakesInput: true });
        Assert.Equal((4, energy - 5), (Screen_Battle.Director!.Fight.Heroes.Count, PlayerModel.Instance.PveEnergy));
        Assert.True(Player.FightByAuto().win);
    }

    private void OpenTeamFor(int level) => Player.Open(WindowType.Window_EditTeam, EditTeamParamMain.OfLevel(level));
}
