namespace Tessaroon.Client.Tests;

public sealed class JumpTests() : ShellTest(new MadeUpPlayer())
{
    private static JumpManager Jumps => JumpManager.Instance;

    [Fact]
    public void A_plot_is_carried_through_the_fade_and_handed_over_once()
    {
        var heard = new List<object?>();
        NotificationManager.Instance.Add(ApplicationCMD.MOVE_TO_GRID, heard.Add, Host);
        Jumps.Jump(eJumpType.HomeGrid, 1002, false);
        Assert.False(ScreenManager.IsActive(ScreenType.HOME_SCREEN));

        Arrive(ScreenType.HOME_SCREEN);
        Jumps.CheckHomeJump();
        Host.StepSeconds(0.1f);
        Assert.Equal(new object[] { 1002, false }, Assert.Single(heard));
    }

    [Fact]
    public void Of_two_jumps_within_one_fade_the_later_holds()
    {
        Jumps.EnterHomeScreen(isMask: true, isHideAllWindow: true);
        Jumps.EnterMapS2Screen(isMask: true, chapterId: 3, isEffect: true);
        Arrive(ScreenType.SELECT_GATE_S2);

        Assert.False(ScreenManager.IsActive(ScreenType.HOME_SCREEN));
        var asked = new Screen_WorldMapS2.Param(WorldMapState.ChapterLevel, 3, true);
        Assert.Equal(asked, ScreenManager.GetScreen(ScreenType.SELECT_GATE_S2)!.Data);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_old_screen_stays_until_the_new_one_can_open_within_the_black_frame(int chapter)
    {
        Jumps.EnterHomeScreen(isMask: false, isHideAllWindow: true);
        Arrive(ScreenType.HOME_SCREEN);
        Jumps.EnterMapS1Screen(isMask: true, chapter, isEffect: false, isHideAllWindow: true);

        Host.StepUntil(() => BlackTransitionsManager.Instance.State == TransitionsState.Open);

        Assert.True(ScreenManager.IsOpen(ScreenType.SELECT_GATE));
        Assert.Equal(chapter > 0, WindowManager.IsOpen(WindowType.Window_ChapterInfo));
    }

    [Fact]
    public void A_chapter_stays_as_it_is_until_the_way_to_another_map_is_black()
    {
        CampaignScenes.Reach(1210);
        Jumps.EnterMapS1Screen(isMask: false, chapterId: 12, isEffect: false, isHideAllWindow: true);
        var name = Await(WindowType.Window_ChapterInfo).Find<Text>("Rect_Top/Text_ChapterName")!;
        var old = name.Value;
        Jumps.Jump(eJumpType.MapS2Chapter, 13, false, true);

        Host.StepUntil(() =>
        {
            var isBlack = BlackTransitionsManager.Instance.State == TransitionsState.Open;
            if (!isBlack) Assert.Equal((true, old), (WindowManager.IsOpen(WindowType.Window_ChapterInfo), name.Value));
            return isBlack;
        });

        Arrive(ScreenType.SELECT_GATE_S2);
        Assert.True(WindowManager.IsOpen(WindowType.Window_ChapterInfo));
        Assert.NotEqual(old, name.Value);
    }

    [Fact]
    public void Each_player_comes_back_to_their_own_season()
    {
        Jumps.EnterMapS3Screen(isMask: false, chapterId: 0, isEffect: false);
        Session.End();
        new MadeUpPlayer().LogIn(human => human.id++);
        Assert.Equal(1, Jumps.WorldMapSeason);

        Session.End();
        new MadeUpPlayer().LogIn();
        Assert.Equal(3, Jumps.WorldMapSeason);
    }

    [Fact]
    public void A_message_that_is_held_during_a_release_waits_for_the_next()
    {
        var delivered = 0;
        MsgHandler.Reg(MsgDef.SCPing, message =>
        {
            if (++delivered == 1) GuideMsgIntercept.msgList.Add(new(MsgDef.SCPing, message));
        });
        GuideMsgIntercept.msgList.Add(new(MsgDef.SCPing, new SCPing()));

        Assert.Equal((true, 1), (GuideMsgIntercept.CheckReleaseMsg(), delivered));
        Assert.Equal((true, 2), (GuideMsgIntercept.CheckReleaseMsg(), delivered));
        Assert.False(GuideMsgIntercept.CheckReleaseMsg());
    }

    private void Arrive(int screen) =>
        Host.StepUntil(() => ScreenManager.IsOpen(screen) && BlackTransitionsManager.Instance.State == TransitionsState.None);
}
