namespace Tessaroon.Game.Tests;

public sealed class WayInTests : RoadTest
{
    [Fact]
    public void From_the_first_picture_to_the_city_no_frame_is_bare_and_nothing_bothers_the_player()
    {
        Shell.Start();
        Walk(() => WindowManager.IsOpen(WindowType.WINDOW_START));
        Walk(() =>
        {
            var hasTitle = WindowManager.IsOpen(WindowType.WINDOW_START) || WindowManager.IsOpen(WindowType.WINDOW_LOGIN);
            Assert.True(hasTitle || TitleCurtain.IsClosed || ScreenManager.IsOpen(ScreenType.HOME_SCREEN));
            return IsInCity;
        });
        var later = Time.Unscaled + NetConnectManager.SecondsToEnter + 1;
        Walk(() => Time.Unscaled > later, secondsPerFrame: 0.05f);

        Assert.True(IsInCity && UIFaceManager.IsOpen());
        Assert.Contains(Speaker.Playing, sound => sound.Loop);
        Assert.All([TipsType.Dialog, TipsType.ErrorTips], tip => Assert.Null(TipManager.Instance.Shown(tip)));
        Assert.Equal(1, Count(nameof(CSLogin)));
    }

    [Theory]
    [InlineData(nameof(SCHandshake), Cut.Before)]
    [InlineData(nameof(CSLogin), Cut.Before)]
    [InlineData(nameof(CSLogin), Cut.After)]
    [InlineData(nameof(SCLoginResult), Cut.Midway)]
    [InlineData(nameof(CSCharacterLogin), Cut.After)]
    [InlineData(nameof(SCCharacterLoginResult), Cut.After)]
    [InlineData(nameof(SCItemInit), Cut.Midway)]
    [InlineData(nameof(SCInitFinish), Cut.Before)]
    [InlineData(nameof(SCInitFinish), Cut.After)]
    public void A_cut_at_any_step_still_leads_into_a_city_that_has_a_session(string frame, Cut where)
    {
        Line.CutAt(frame, where);
        Shell.Start();
        Walk(() => IsInCity || Dialog is not null);
        if (Dialog is not null) ConfirmDialog();
        ReachCity();

        Assert.False(Line.IsArmed);
        AssertServerIsHeard();
    }

    [Fact]
    public void Three_losses_on_the_login_window_end_in_a_dialog_whose_button_leads_in()
    {
        Shell.Start();
        Walk(() =>
        {
            if (!Line.IsArmed) Line.CutAt(nameof(SCLoginResult), Cut.Before);
            return Dialog is not null;
        });
        AwaitGivingUp();
        Assert.Equal(3, Line.Connections);

        Line.CutAt("nothing", Cut.Before);
        ConfirmDialog();
        ReachCity();
    }

    [Fact]
    public void Initial_data_that_never_ends_is_given_up_after_twenty_seconds()
    {
        Line.Withheld = nameof(SCInitFinish);
        Shell.Start();
        Walk(() => PlayerModel.Instance.ID != 0);
        Host.Step(NetConnectManager.SecondsToEnter / 2);
        Assert.Null(Dialog);
        AwaitGivingUp(secondsPerFrame: 0.1f);

        Line.Withheld = null;
        ConfirmDialog();
        ReachCity();
    }

    [Fact]
    public void A_short_absence_of_the_server_is_bridged_and_a_long_one_leads_back_to_the_same_city()
    {
        var player = StartAndReachCity();
        Server.Restart();
        Walk(() => Count(nameof(SCAccountReconnectResult)) == 1, secondsPerFrame: 0.02f);
        Assert.True(IsInCity);

        Line.IsDown = true;
        Server.Restart();
        AwaitGivingUp(secondsPerFrame: 0.1f);
        Assert.False(ScreenManager.IsOpen(ScreenType.HOME_SCREEN));

        Line.IsDown = false;
        ConfirmDialog();
        Assert.Equal(player, ReachCity());
        AssertServerIsHeard();
    }

    [Fact]
    public void A_kick_stays_on_the_screen_until_it_is_confirmed_and_then_leads_in_again()
    {
        var player = StartAndReachCity();
        Server.Command($"kick {player} -12");
        AwaitDialog("reconnect_message_server_idle");
        var patience = Time.Unscaled + 30;
        Walk(() => Time.Unscaled > patience, secondsPerFrame: 0.2f);
        AwaitDialog("reconnect_message_server_idle");

        ConfirmDialog();
        Assert.Equal(player, ReachCity());
    }

    [Fact]
    public void Escape_on_the_way_closes_nothing_and_twice_in_the_city_quits()
    {
        Line.Withheld = nameof(SCInitFinish);
        Shell.Start();
        Walk(() => PlayerModel.Instance.ID != 0);
        Hand.Strike(Key.Escape);
        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_LOGIN));

        Line.Withheld = null;
        Server.Command($"drop {PlayerModel.Instance.ID}");
        ReachCity();
        Host.StepSeconds(3);
        Hand.Strike(Key.Escape);
        Assert.True(IsInCity && !Host.WantsToQuit);
        Hand.Strike(Key.Escape);
        Assert.True(Host.WantsToQuit);
    }

    [Fact]
    public void A_connection_that_was_lost_while_the_window_was_minimised_is_back_afterwards()
    {
        var player = StartAndReachCity();
        Host.SetPaused(true);
        Server.Command($"drop {player}");
        Host.SetPaused(false);
        Walk(() => Count(nameof(SCAccountReconnectResult)) == 1, secondsPerFrame: 0.02f);

        Assert.True(IsInCity);
        AssertServerIsHeard();
    }

    private void AssertServerIsHeard()
    {
        var gems = PlayerModel.Instance.GetTokForString(TokenNames.Gem);
        Server.Command($"give {PlayerModel.Instance.ID} gems 7");
        Walk(() => PlayerModel.Instance.GetTokForString(TokenNames.Gem) == gems + 7, secondsPerFrame: 0.02f);
    }
}
