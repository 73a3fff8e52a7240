using Answer = Tessaroon.Game.Tests.WebProxy.Answer;

namespace Tessaroon.Game.Tests;

public sealed class StartRoadTests : StartTest
{
    private const string Unreadable = "start_answer_unreadable";

    [Fact]
    public void A_new_device_enters_as_a_guest_without_a_tap_or_a_download()
    {
        var states = new List<int>();
        Player.Start();
        Player.Until(() =>
        {
            states.Add((int)State);
            return State == InitializeState.LobbyLoginSucceed;
        });

        Assert.Equal([0, 60, 65, 95, 98, 99, 100], states.Distinct());
        Assert.Equal([$"/client/setting/{SettingsFile}", "/notice/notice_en.json", Lobby], Web.Asked);
        Assert.Equal((Player.GameLine.Port, Player.ChatLine.Port), (GlobalConstants.Port, GlobalConstants.ChatPort));

        Player.Until(() => WindowManager.IsOpen(WindowType.WINDOW_LOGIN));
        Assert.False(WindowManager.IsOpen(WindowType.WINDOW_START));
    }

    [Theory]
    [InlineData(0, "", NoAnswer)]
    [InlineData(404, "", NoAnswer)]
    [InlineData(200, "", Unreadable)]
    [InlineData(200, "<html>Sign in to this network</html>", Unreadable)]
    [InlineData(200, "<setting><appMap><app id=\"1\"/></appMap></setting>", Unreadable)]
    [InlineData(200, "<!DOCTYPE setting [<!ENTITY e \"x\">]><setting/>", Unreadable)]
    public void Bad_settings_are_asked_for_three_times_and_then_the_player_decides(int status, string body, string message)
    {
        Web.Spoil(SettingsFile, _ => status == 0 ? Answer.Dropped : new(status, body));
        Player.Start();
        Player.AwaitDialog(message);
        Assert.StartsWith(status == 404 ? "Finished_StatusCode_404" : "", GameUpdateManager.csFailReason);

        // A request whose connection was dropped is also repeated by the HTTP client.
        if (status != 0) Assert.Equal(3, Web.Count(SettingsFile));
        Web.Mend();
        Player.ConfirmDialog();
        AwaitLobby();
        Assert.Null(Player.Dialog);
    }

    [Fact]
    public void A_server_that_stalls_runs_into_the_time_out()
    {
        Player.Start();
        Player.Until(() => State == InitializeState.None);
        ConfClientSetting.Get("HTTP_TIMEOUT")!.value = "0.3";
        Web.Spoil(SettingsFile, answer => answer with { Stalls = true });
        Player.AwaitDialog(NoAnswer);
        Assert.Equal("TimedOut", GameUpdateManager.csFailReason);
    }

    [Theory]
    [InlineData("forceUpdate=\"false\"", "forceUpdate=\"true\"")]
    [InlineData("vesionId=\"", "vesionId=\"9")]
    [InlineData("com.tessaroon.game", "com.example.other")]
    public void An_outdated_or_unknown_client_is_sent_to_the_store(string old, string with)
    {
        Web.Replace(SettingsFile, old, with);
        Player.Start();
        Player.AwaitDialog("notice_update_available_desc");
        Player.ConfirmDialog();
        Player.Strike(Key.Escape);

        Assert.Equal("/store", Assert.Single(Player.OpenedPages).AbsolutePath);
        Assert.NotNull(Player.Dialog);
        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_START));
        Assert.Equal(InitializeState.SDKInitSucceed, State);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(503, "")]
    [InlineData(200, "not json")]
    [InlineData(200, """{"ok":0,"token":"SECRET"}""")]
    [InlineData(200, """{"ok":1,"respCode":401}""")]
    [InlineData(200, """{"ok":1,"respCode":200,"token":"SECRET","uid":"1","serverHost":"h","serverPort":70000}""")]
    public void A_failed_lobby_check_offers_another_login_and_logs_no_token(int status, string body)
    {
        Web.Spoil(Lobby, _ => status == 0 ? Answer.Dropped : new(status, body));
        Player.Start();
        Player.AwaitDialog(NoAnswer);
        Web.Mend();
        Player.ConfirmDialog();
        AwaitLobby();

        var player = PlayerModel.Instance;
        string[] secrets = ["SECRET", player.token!, player.lobbyToken!];
        Player.Frame();
        var file = Path.Combine(Host.DataFolder, OutLog.FileName);
        using var log = new StreamReader(File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        var lines = log.ReadToEnd();
        Assert.Contains("step_13", lines);
        Assert.All(secrets, secret => Assert.DoesNotContain(secret, lines));
    }

    [Fact]
    public void The_lobby_may_write_numbers_as_texts_and_name_backups()
    {
        const string backups = """ "backupHosts":[{"outHost":"first","port":"7"},{"outHost":"x","port":8}],"chatBackupHosts":[]""";
        Web.Replace(Lobby, "\"ok\":1", $"\"ok\":\"1\",{backups}");
        Player.Start();
        AwaitLobby();
        Assert.Equal(("first", 7, LocalServer.Host), (GlobalConstants.backupIp, GlobalConstants.backupPort, GlobalConstants.backupChatIp));
    }
}
