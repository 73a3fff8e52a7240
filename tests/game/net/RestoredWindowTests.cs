namespace Tessaroon.Game.Tests;

public sealed class RestoredWindowTests : GameTest
{
    [Fact]
    public void A_kicks_dialog_stays()
    {
        Player.Command("kick me -12");

        MinimiseAndRestore();

        Assert.True(Player.Sees(Player.Words("reconnect_message_server_idle")));
    }

    [Fact]
    public void A_reconnect_goes_on()
    {
        Player.GameLine.IsDown = true;
        Player.Server.Command("drop *");
        Player.Until(() => NetConnectManager.Instance.isRetry);

        MinimiseAndRestore();
        Player.GameLine.IsDown = false;

        Assert.Equal(1, Player.Await<SCAccountReconnectResult>().resultCode);
        Player.AwaitCity();
    }

    [Fact]
    public void Giving_up_after_a_restart_does_not_log_in_behind_its_dialog()
    {
        var connections = Player.GameLine.Connections;

        Player.Do(() =>
        {
            NetConnectManager.Instance.ReConnectServer();
            NetConnectManager.Instance.UnConnectTip();
        });

        Assert.True(Player.Sees(Player.Words("reconnect_message_network")));
        Assert.Equal(connections, Player.GameLine.Connections);
    }

    private void MinimiseAndRestore() => Player.Do(() =>
    {
        Host.Current.SetPaused(true);
        Host.Current.SetPaused(false);
    });
}
