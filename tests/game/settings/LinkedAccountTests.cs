namespace Tessaroon.Game.Tests;

public sealed class LinkedAccountTests : GameTest
{
    private static PlayerModel Model => PlayerModel.Instance;

    [Fact]
    public void A_linked_city_is_left_for_another_and_found_again_also_after_a_restart()
    {
        var first = Player.Id;
        var gems = Model.Gem;
        Player.Tap("Gear/Button");
        Player.Tap("Rect_Setting/GameButton_FaceBook");
        Player.Tap("Window_TwiceNotarizeForFaceBook/GameButton_FaceBook");
        Player.TapText("Alma");
        Player.AwaitText("Your account is linked");
        Player.TapText("Collect");
        Player.AwaitText("Linked to Alma.");
        Player.TapText("Unlink");
        Player.AwaitDialog("game_setting_signout_warning");
        Player.ConfirmDialog();

        var second = SwitchTo("Bruno (new city)");
        Assert.NotEqual(first, second);
        Assert.Equal(("Bruno", gems, false), (Model.FBName, Model.Gem, Model.facebookReward));
        Player.RestartGame();
        Assert.Equal(second, Player.Id);

        Player.Tap("Gear/Button");
        Assert.Equal(first, SwitchTo("Alma"));
        Assert.Equal(("Alma", gems + 50, true), (Model.FBName, Model.Gem, Model.facebookReward));
    }

    [Fact]
    public void A_chosen_city_is_entered_at_the_next_start_if_the_game_ends_before_the_login()
    {
        var guest = Player.Id;
        Player.Web.Spoil(WebProxy.SettingsFile, _ => WebProxy.Answer.Dropped);
        Player.Do(() => SDKManager.Instance.SwitchThirdUser(SDKConstants.TAG_FACEBOOK));
        Player.TapText("Alma (new city)");
        Player.TapText("Start anew");
        Player.AwaitDialog("reconnect_message_sign_error_desc");

        Player.Web.Mend();
        Player.RestartGame();
        Assert.NotEqual(guest, Player.Id);
    }

    [Fact]
    public void A_guest_is_warned_before_leaving_and_can_come_back()
    {
        var guest = Player.Id;
        Player.Tap("Portrait/Button");
        Player.TapText("Game");
        Player.TapText("Log out");
        Player.AwaitText("Only this device can find it again");
        Player.TapText("Stay");

        SwitchTo("Cleo (new city)");
        Player.Tap("Gear/Button");
        Assert.Equal(guest, SwitchTo("Guest 1"));
    }

    [Fact]
    public void A_ban_ends_the_session_and_shuts_the_gate_until_it_has_run_out()
    {
        var id = Player.Id;
        Player.Server.Command($"ban {id} account 1h Too loud.");
        Player.AwaitText("Too loud.");
        Player.Escape();
        Player.Until(() => !Player.IsInCity);
        Player.AwaitText("Too loud.");

        Player.Server.Wait(TimeSpan.FromHours(1));
        Player.Tap("Window_TwiceNotarizeBan/GameButton_Notarize");
        Assert.Equal(id, Player.AwaitCity());
    }

    private long SwitchTo(string caption)
    {
        var left = Player.Id;
        Player.Tap("GameButton_Switch");
        Player.Tap("GameButton_FB");
        Player.TapText(caption);
        if (caption.Contains("new city")) Player.TapText("Start anew");
        Player.Until(() => Model.ID != 0 && Model.ID != left);
        var id = Player.AwaitCity();
        Player.Settle();
        return id;
    }
}
