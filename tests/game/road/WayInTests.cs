namespace Tessaroon.Game.Tests;

public sealed class WayInTests() : GameTest(enters: false)
{
    [Fact]
    public void From_the_first_picture_to_the_city_no_frame_is_bare_and_nothing_bothers_the_player()
    {
        Player.Start();
        Player.Until(() => WindowManager.IsOpen(WindowType.WINDOW_START));
        Player.Until(() =>
        {
            var hasTitle = WindowManager.IsOpen(WindowType.WINDOW_START) || WindowManager.IsOpen(WindowType.WINDOW_LOGIN);
            Assert.True(hasTitle || TitleCurtain.IsClosed || ScreenManager.IsOpen(ScreenType.HOME_SCREEN));
            return Player.IsInCity;
        });
        Player.Wait(NetConnectManager.SecondsToEnter + 1);

        Assert.True(Player.IsInCity && UIFaceManager.IsOpen());
        Assert.Contains(Speaker.Playing, sound => sound.Loop);
        Assert.All([TipsType.Dialog, TipsType.ErrorTips], tip => Assert.Null(TipManager.Instance.Shown(tip)));
        Assert.Equal(1, Player.GameLine.Count(nameof(CSLogin)));
    }

    [Fact]
    public void Three_losses_on_the_login_window_end_in_a_dialog_whose_button_leads_in()
    {
        Player.Start();
        Player.Until(() =>
        {
            if (!Player.GameLine.IsArmed) Player.GameLine.CutAt(nameof(SCLoginResult), Cut.Before);
            return Player.Dialog is not null;
        });
        AwaitGivingUp();
        Assert.Equal(3, Player.GameLine.Connections);

        Player.GameLine.CutAt("nothing", Cut.Before);
        Player.ConfirmDialog();
        Player.AwaitCity();
    }

    [Fact]
    public void Initial_data_that_never_ends_is_given_up_after_twenty_seconds()
    {
        Player.GameLine.Withheld = nameof(SCInitFinish);
        Player.Start();
        Player.Until(() => PlayerModel.Instance.ID != 0);
        Player.Frame(NetConnectManager.SecondsToEnter / 2);
        Assert.Null(Player.Dialog);
        AwaitGivingUp();

        Player.GameLine.Withheld = null;
        Player.ConfirmDialog();
        Player.AwaitCity();
    }

    [Fact]
    public void A_short_absence_of_the_server_is_bridged_and_a_long_one_leads_back_to_the_same_city()
    {
        Player.Enter();
        var player = Player.Id;
        Player.RestartServer();
        Assert.True(Player.IsInCity);

        Player.GameLine.IsDown = true;
        Player.Server.Restart();
        AwaitGivingUp();
        Assert.False(ScreenManager.IsOpen(ScreenType.HOME_SCREEN));

        Player.GameLine.IsDown = false;
        Player.ConfirmDialog();
        Assert.Equal(player, Player.AwaitCity());
        AssertServerIsHeard();
    }

    [Fact]
    public void A_kick_stays_on_the_screen_until_it_is_confirmed_and_then_leads_in_again()
    {
        Player.Enter();
        var player = Player.Id;
        Player.Command("kick me -12");
        Player.AwaitDialog("reconnect_message_server_idle");
        Player.Wait(30);
        Player.AwaitDialog("reconnect_message_server_idle");

        Player.ConfirmDialog();
        Assert.Equal(player, Player.AwaitCity());
    }

    [Fact]
    public void Escape_on_the_way_closes_nothing_and_twice_in_the_city_quits()
    {
        Player.GameLine.Withheld = nameof(SCInitFinish);
        Player.Start();
        Player.Until(() => PlayerModel.Instance.ID != 0);
        Player.Strike(Key.Escape);
        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_LOGIN));

        Player.GameLine.Withheld = null;
        Player.Command("drop me");
        Player.AwaitCity();
        Player.Wait(3);
        Player.Strike(Key.Escape);
        Assert.True(Player.IsInCity && !Player.Host.WantsToQuit);
        Player.Strike(Key.Escape);
        Assert.True(Player.Host.WantsToQuit);
    }

    [Fact]
    public void A_connection_that_was_lost_while_the_window_was_minimised_is_back_afterwards()
    {
        Player.Enter();
        Player.Host.SetPaused(true);
        Player.Server.Command($"drop {Player.Id}");
        Player.Host.SetPaused(false);
        Player.Await<SCAccountReconnectResult>();

        Assert.True(Player.IsInCity);
        AssertServerIsHeard();
    }

    private void AwaitGivingUp()
    {
        Player.AwaitDialog("reconnect_message_network");
        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_LOGIN));
    }

    private void AssertServerIsHeard()
    {
        Assert.False(WindowManager.IsOpen(WindowType.WINDOW_LOGIN));
        Assert.Null(Player.Dialog);
        var gems = PlayerModel.Instance.Gem;
        Player.Command("give me gems 7");
        Player.Until(() => PlayerModel.Instance.Gem == gems + 7);
    }
}
