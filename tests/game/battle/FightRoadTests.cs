namespace Tessaroon.Game.Tests;

/// <summary>A level's fight from its start message to its answer, on a line that breaks and in a game that is killed.</summary>
public sealed class FightRoadTests : GameTest
{
    private const int Level = 101;

    private static FightDirector Director => Screen_Battle.Director!;

    [Theory]
    [InlineData(nameof(CSBattleResult), Cut.Before)]
    [InlineData(nameof(CSBattleResult), Cut.After)]
    [InlineData(nameof(SCBattleResult), Cut.Before)]
    [InlineData(nameof(SCBattleResult), Cut.Midway)]
    public void A_cut_line_loses_no_win_and_pays_none_twice(string frame, Cut where)
    {
        Begin();
        Player.GameLine.CutAt(frame, where);
        PlayToEnd();
        Player.Until(() => !Player.GameLine.IsArmed && WorldMapModel.Instance.IsPassLevel(Level));
        Player.Settle();
        AssertWonOnce();
    }

    [Fact]
    public void A_line_that_breaks_behind_the_result_comes_back_and_leaves_the_window_standing()
    {
        Begin();
        Player.GameLine.CutAt(nameof(SCBattleResult), Cut.After);
        PlayToEnd();
        Player.Until(() => Player.Received.Exists(message => message is SCAccountReconnectResult));
        Player.Window(WindowType.Window_BattleResult);
        Assert.Null(Player.Dialog);
        AssertWonOnce();
    }

    [Fact]
    public void A_fight_goes_on_over_a_broken_line_and_pings_while_it_lasts()
    {
        Begin();
        Player.RestartServer();
        Player.Skip(TimeSpan.FromSeconds(BattlePingManager.Instance.GetBattleKeepAlive() + 1));
        Player.Until(() => Player.Sent.Exists(message => message is CSBattlePing));
        PlayToEnd();
        Player.Window(WindowType.Window_BattleResult);
        Assert.False(BattleManager.Instance.IsInBattle);
        AssertWonOnce();
    }

    [Fact]
    public void A_win_whose_last_blow_was_still_being_shown_outlives_a_killed_game()
    {
        Begin();
        Settings.Set(FightSwitches.AutoKey, 1);
        Player.Hurry(() => Director.Fight.IsOver);
        KillGame();
        Player.Enter();
        Player.Until(() => WorldMapModel.Instance.IsPassLevel(Level));
        AssertWonOnce();
    }

    [Fact]
    public void A_game_that_is_killed_in_a_fight_has_left_it()
    {
        var energy = PlayerModel.Instance.PveEnergy;
        Begin();
        KillGame();
        Player.Enter();
        Player.Until(() => PlayerModel.Instance.PveEnergy == energy - 1);
        Assert.False(WorldMapModel.Instance.IsPassLevel(Level));
    }

    [Fact]
    public void After_a_refused_reconnect_the_fight_is_finished_and_a_new_login_brings_its_result()
    {
        Begin();
        Player.Server.Restart();
        Player.Server.Connect().LogIn(PlayerModel.Instance.Uid!, PlayerModel.Instance.lobbyToken!);
        Player.Await<SCAccountReconnectResult>(answer => answer.resultCode < 1);
        Assert.Null(Player.Dialog);

        Settings.Set(FightSwitches.AutoKey, 1);
        Player.Hurry(() => Director.Fight.IsOver);
        var earned = Director.Fight.Stars;
        Player.Hurry(() => Player.Dialog is not null);
        Player.ConfirmDialog();
        Player.AwaitCity();
        Player.Until(() => WorldMapModel.Instance.IsPassLevel(Level));
        var shown = Player.Window(WindowType.Window_BattleResult).Find("Window/Won/Hill/Stars")!.Transform.Children;
        Assert.Equal(earned, shown.ToArray().Count(place => place.Children[0].SceneObject.Active));
        Assert.All(Player.TakeErrors(), error => Assert.StartsWith("OnSCZChatLoginResult", error));
        AssertWonOnce();
    }

    [Fact]
    public void Who_is_sent_off_in_a_fight_still_reads_why_after_its_end_and_the_next_login_brings_the_result()
    {
        Begin();
        Player.Command("kick me -11");
        PlayToEnd();
        Player.Wait(15);
        Player.AwaitDialog("reconnect_message_server_admin_modification");
        Player.ConfirmDialog();
        Player.AwaitCity();
        Player.Until(() => WorldMapModel.Instance.IsPassLevel(Level));
        AssertWonOnce();
    }

    [Fact]
    public void Who_is_sent_off_during_a_pause_can_log_in_again()
    {
        Begin();
        Player.Do(Director.TogglePause);
        Player.Command("kick me -11");
        Player.AwaitDialog("reconnect_message_server_admin_modification");
        Player.ConfirmDialog();
        Player.AwaitCity();
    }

    [Fact]
    public void A_line_that_breaks_during_a_pause_comes_back()
    {
        Begin();
        Player.Do(Director.TogglePause);
        Player.RestartServer();
        Player.Wait(15);
        Player.Tap("Paused/Window/GoOn");
        PlayToEnd();
        Player.Window(WindowType.Window_BattleResult);
        AssertWonOnce();
    }

    [Fact]
    public void The_monitor_stays_on_for_a_fight_and_no_longer()
    {
        Begin();
        Assert.True(Player.Host.KeepsScreenOn);
        Player.FightByAuto();
        Player.Tap("Window_BattleResult/GameButton_Map");
        Player.Until(() => !Player.Host.KeepsScreenOn);
    }

    [Fact]
    public void The_ticker_with_top_players_is_silent_in_a_fight_and_runs_again_after_it()
    {
        const string News = """send me SCGetTopPalyer {"result":{"humanId":7,"name":"Thimble","level":9,"medal":90,"imageId":""}}""";
        Begin();
        Player.Command(News);
        Assert.False(Player.Sees("Thimble"));
        Player.FightByAuto();
        Player.Tap("Window_BattleResult/GameButton_Map");
        Player.Until(() => ScreenManager.CurrentScreen == ScreenType.SELECT_GATE);
        Player.Command(News);
        Player.AwaitText("Thimble");
    }

    [Fact]
    public void The_analytics_hear_of_the_start_each_wave_and_the_first_win()
    {
        var sdk = new RecordedSdk();
        Begin();
        Player.FightByAuto();
        var texts = sdk.Events.SelectMany(each => each.Arguments.OfType<string>());
        string[] expected = ["level_start", "level_wave", "level_wave", "level_first_win", "level_win"];
        Assert.Equal(expected, texts.Where(text => text.StartsWith("level_", StringComparison.Ordinal)));
    }

    private void Begin()
    {
        Assert.True(Player.Ask<SCStageLevelBattle>(new CSStageLevelBattle { teamId = 1, levelId = Level }).result);
        Player.Do(BattleManager.Instance.OpenScreen);
        Player.Until(() => Screen_Battle.Director is { TakesInput: true });
    }

    /// <summary>Nothing that the game would still send arrives.</summary>
    private void KillGame()
    {
        Player.GameLine.IsMute = true;
        Player.Quit();
        Player.GameLine.IsMute = false;
    }

    private void PlayToEnd()
    {
        Settings.Set(FightSwitches.AutoKey, 1);
        Settings.Set(FightSwitches.FastKey, 1);
        Player.Hurry(() => Director.HasEnded);
    }

    // The first win, and the level that it brings, add twelve gems to the hundred of a new city, and nothing is left to send.
    private void AssertWonOnce()
    {
        Player.LogInAgain();
        Assert.True(WorldMapModel.Instance.IsPassLevel(Level));
        Assert.Equal(112, PlayerModel.Instance.Gem);
        Assert.False(Settings.Has($"BattleResult_{Player.Id}"));
    }
}
