namespace Tessaroon.Game.Tests;

public sealed class WarMapTests : GameTest
{
    private const string Map = "Screen_AllianceWarMap", Main = Map + "/Rect_View/Rect_Down/Content/GameButton_Find", Leader = "*40";

    public WarMapTests()
    {
        Player.Command("grow me");
        Player.JoinTheEarlyBirds();
        Player.SkipToWarStage(AllianceWarStage.BattleBefore);
        Player.Tap("Dock/Alliance");
        Player.Tap("Toggle_Menu/Item3");
        Player.Tap("GameButton_Battlefield");
        Player.Until(() => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR));
    }

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    [Fact]
    public void Before_the_war_the_large_button_fills_the_defence_and_the_others_hide()
    {
        Assert.True(Player.Sees("Your defence team has room."));
        Assert.Empty(Player.Find(Map + "/Rect_MapRoot/Rect_MapList/Rect_Up").GetAllBelow<AllianceWarMemberItemScript>());

        Player.Tap(Main);
        foreach (var hero in new[] { "Mirel", "Vesna", "Joss", "Senna", "Zizi" }) Player.Tap("Shelf/GameButton_HeroInfo", beside: hero);
        Player.Tap("Window/Foot/Go");
        Assert.False(Player.Sees("Your defence team has room."));

        Player.SkipToWarStage(AllianceWarStage.BattleBegan);
        Assert.Equal("Find", Player.Text(Main));
        Assert.NotEmpty(Player.Find(Map + "/Rect_MapRoot/Rect_MapList/Rect_Up").GetAllBelow<AllianceWarMemberItemScript>());
    }

    [Fact]
    public void A_defence_that_is_saved_when_the_war_has_begun_is_said_to_be_for_the_next()
    {
        Player.Tap(Main);
        Player.Tap("Shelf/GameButton_HeroInfo", beside: "Mirel");
        Player.SkipToWarStage(AllianceWarStage.BattleBegan);
        Player.Tap("Window/Foot/Go");
        Assert.Equal([Player.Words("alliance_war_defence_late")], Player.Tips);
    }

    [Fact]
    public void A_player_finds_an_opponent_flies_over_a_bridge_fights_and_comes_back_to_him()
    {
        var opponent = SetOut();
        Player.Escape();
        var result = Player.FightByAuto();
        Assert.Equal($"+{(int)result.attackerGetPoint}", Player.Text(result.win ? "Won/Score/Amount" : "Lost/Score"));

        Player.Tap("Window_BattleResult/Window/Buttons/GameButton_Map");
        Player.Until(() => ScreenManager.IsOpen(ScreenType.SCREEN_ALLIANCE_WAR));
        Player.Wait(1);

        Assert.True(SoundManager.Instance.AudioSourcePool.musicPlayer.IsPlaying);
        Assert.Equal(opponent, Player.Text("Team/Member/Text_Name"));
        Assert.Equal((2, (int)result.attackerGetPoint), (War.CurEnergy, War.MyWarButtleInfo.Point));
        Player.Escape();
        Player.Until(() => Player.IsInCity);
        Assert.True(Player.IsOpen(WindowType.Window_Alliance));
    }

    [Fact]
    public void What_an_attack_has_done_counts_when_the_game_ends_during_it()
    {
        SetOut();
        Player.Until(() => Screen_Battle.Director is not null);
        Settings.Set(FightSwitches.AutoKey, 1);
        Player.Hurry(() => BattleServerModel.Instance.Fight!.Waves[0].Any(each => !each.IsAwake));

        Player.RestartGame();
        Player.Until(() => War.MyWarButtleInfo.Point > 0);
    }

    [Fact]
    public void Whoever_thinks_long_about_the_team_still_gets_to_fight()
    {
        Player.SkipToWarStage(AllianceWarStage.BattleBegan);
        Player.Tap(Main);
        Player.Tap(Main);
        Player.Tap("Window/Auto");
        Player.Tap("Window/Opponent");
        Player.Escape();
        Player.Command("skip 4m");
        Player.Tap("Window/Foot/Go");
        Player.Await<SCLeagueWarBattle>(answer => answer.result);
    }

    [Fact]
    public void Who_is_still_flying_when_the_war_ends_is_told_and_does_not_fight()
    {
        SetOut();

        Player.Command("war me");
        Player.Wait(7);

        Assert.Contains(Player.Words("alliance_war_finish_tips"), Player.Tips);
        Assert.Equal((ScreenType.SCREEN_ALLIANCE_WAR, false), (ScreenManager.CurrentScreen, BattleManager.Instance.IsInBattle));
    }

    [Fact]
    public void Who_is_taken_off_the_map_in_flight_meets_no_fight_later()
    {
        SetOut();

        Player.Do(() => JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true));
        Player.Wait(7);

        Assert.True(Player.IsInCity);
        Assert.False(BattleManager.Instance.IsInBattle);
    }

    [Fact]
    public void A_member_who_is_dismissed_on_the_map_is_told_in_the_city()
    {
        var alliance = AllianceModel.Instance.MyAllianceInfo.Id;
        Player.Command($$"""as {{Leader}} CSLeagueKick {"humanId":{{Player.Id}},"leagueId":{{alliance}}}""");

        Player.AwaitText("has dismissed you");
        Assert.True(Player.IsInCity);
    }

    /// <summary>Sends the player to an opponent, and gives the opponent's name.</summary>
    private string SetOut()
    {
        Player.SkipToWarStage(AllianceWarStage.BattleBegan);
        Player.Tap(Main);
        Assert.Equal("Attack", Player.Text(Main));
        var name = Player.Text("Team/Member/Text_Name");
        Player.Tap(Main);
        Player.Tap("Window/Auto");
        Player.Tap("Window/Foot/Go");
        Player.Await<SCLeagueWarBattle>(answer => answer.result);
        Assert.False(Player.IsOpen(WindowType.Window_EditTeamAllianceWar));
        return name;
    }
}
