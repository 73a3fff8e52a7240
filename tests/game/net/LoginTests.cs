using System.Security.Cryptography;

namespace Tessaroon.Game.Tests;

public sealed class LoginTests() : GameTest(enters: false)
{
    public static IEnumerable<object[]> Steps =>
        from step in new[]
        {
            "SCHandshake", "offer", "key", "CSLogin", "SCSessionId", "SCLoginResult", "CSCharacterLogin", "SCCharacterLoginResult",
            "SCHumanRecordInit", "SCItemInit", "SCInitFinish",
        }
        from cut in Enum.GetValues<Cut>()
        select new object[] { step, cut };

    [Fact]
    public void The_exchange_is_the_agreed_one_byte_for_byte()
    {
        LogInAsDeveloper();
        Player.AwaitCity();
        var token = First<SCLoginResult>().token!;
        var session = First<SCSessionId>().sessionId!;
        var last = NetManager.Instance.TcpClient.lastMsgSeq;
        Player.Command("drop me");
        Player.Await<SCAccountReconnectResult>();
        var ping = Player.GameLine.Passed.SkipWhile(frame => frame.Name != "CSAccountReconnect").First(frame => frame.Name == "CSPing");

        Assert.Equal("0000000D" + "01" + "00000462" + "00000001", Hex("SCHandshake"));
        const string PublicKey = "30819D300D06092A864886F70D010101050003818B0030818702818100.{256}020103";
        Assert.Matches("^000000A9" + "01" + "00A0" + PublicKey + "0101$", Hex("offer"));
        Assert.Matches("^00000085" + "03" + ".{256}$", Hex("key"));

        byte[] body = [0x0A, (byte)token.Length, .. token.Select(letter => (byte)letter)];
        var padded = (body.Length + 15) / 16 * 16;
        var header = $"{37 + padded:X8}" + "00" + "00000071" + "00000002"
            + $"{System.IO.Hashing.Crc32.HashToUInt32(body):X8}{body.Length:X8}";
        var sent = Convert.FromHexString(Hex("CSCharacterLogin"));
        using var aes = Aes.Create();
        aes.Key = NetManager.Instance.TcpClient.DataKeyConfig!.Key!;
        Assert.Equal(header, Convert.ToHexString(sent[..21]));
        Assert.Equal([.. body, .. new byte[padded - body.Length]], aes.DecryptCbc(sent[37..], sent[21..37], PaddingMode.None));

        byte[] resume = [0x0A, (byte)session.Length, .. session.Select(letter => (byte)letter), 0x12, .. body[1..], 0x18, (byte)last];
        Assert.Equal($"{13 + resume.Length:X8}" + "02" + "00000073" + "00000001" + Convert.ToHexString(resume), Hex("CSAccountReconnect"));
        Assert.Equal("0000000D" + "BB" + "00000455" + "00000002", Convert.ToHexString(ping.Bytes));
        Assert.Single(Player.GameLine.Passed, frame => frame.Name == "offer");
        Assert.Equal("00000C8B" + "00000001", Convert.ToHexString(Player.ChatLine.Passed.First().Bytes[4..12]));

        string Hex(string name) => Convert.ToHexString(Player.GameLine.Passed.First(frame => frame.Name == name).Bytes);
    }

    [Fact]
    public void A_developer_logs_in_by_name_and_no_token_reaches_the_log()
    {
        var log = new System.Collections.Concurrent.ConcurrentQueue<string>();
        void Keep(LogLine line) => log.Enqueue(line.Text);
        EngineLog.Written += Keep;
        LogInAsDeveloper();
        Player.AwaitCity();
        EngineLog.Written -= Keep;

        var login = Assert.IsType<CSLogin>(Player.Sent[0]);
        Assert.Equal("""{"uid":"ada","token":"","fbId":null,"ptToken":null}""", login.loginStr);
        Assert.Equal(("en", "zh-CN", "Android", ""), (login.language, login.country, login.os, login.idfa));
        Assert.False(login.channelIdSpecified);
        Assert.Equal(First<SCCharacterLoginResult>().human!.id, PlayerModel.Instance.ID);
        Assert.Contains("[MsgHandler]============[RecvMsg]:SCLoginResult", log);
        Assert.DoesNotContain(First<SCLoginResult>().token!, string.Concat(log) + string.Concat(Player.Received.Concat(Player.Sent)));
    }

    [Fact]
    public void A_player_of_the_lobby_gets_in_again_after_the_connection_was_given_up()
    {
        Player.Enter();
        var first = Player.Id;

        Player.Do(NetConnectManager.Instance.UnConnectTip);
        Assert.Equal(0, PlayerModel.Instance.ID);
        Player.ConfirmDialog();
        Assert.Equal(first, Player.Await<SCCharacterLoginResult>().human!.id);
    }

    [Theory]
    [MemberData(nameof(Steps))]
    public void A_login_that_is_cut_still_leads_into_a_city_that_has_a_session(string step, Cut where)
    {
        Player.GameLine.CutAt(step, where);
        Player.Start();
        Player.Until(() => Player.IsInCity || Player.Dialog is not null);
        if (Player.Dialog is not null)
        {
            // The player is asked only if there was no connection yet.
            Assert.Contains(step, new[] { "SCHandshake", "offer", "key" });
            Player.ConfirmDialog();
        }

        Player.AwaitCity();
        var human = Player.Received.OfType<SCCharacterLoginResult>().Last().human!;
        Assert.Equal((false, 1L, 1L, 100L), (Player.GameLine.IsArmed, human.id, PlayerModel.Instance.ID, (long)human.diamond));
        Assert.Single(Player.Received.SkipWhile(each => (each as SCCharacterLoginResult)?.human != human).OfType<SCHumanRecordInit>());

        Player.Command("give me gems 7");
        Player.Until(() => PlayerModel.Instance.Gem == 107);
        Assert.Null(Player.Dialog);
    }

    [Fact]
    public void The_third_failed_connect_starts_over_and_the_next_login_window_connects_by_itself()
    {
        Player.GameLine.IsDown = true;
        Player.Start();
        Player.AwaitDialog("reconnect_message_network");
        Player.ConfirmDialog();
        Player.AwaitDialog("reconnect_message_network");
        Player.ConfirmDialog();

        Assert.True(WindowManager.IsOpen(WindowType.WINDOW_START));
        Assert.Equal((null, 3), (Player.Dialog, Player.GameLine.Connections));
        Player.GameLine.IsDown = false;
        Player.AwaitCity();
    }

    [Fact]
    public void A_refused_login_says_why_and_waits_for_the_player()
    {
        LogInAsDeveloper(password: "no such password");
        Player.Wait(20);
        Player.AwaitDialog("ui_login_failed_by_many_reasons_text_002");
        Assert.Equal(1, Player.GameLine.Connections);
        Assert.Equal(["OnSCLoginResult Fail,resultCode =-2 "], Player.TakeErrors());
        Player.ConfirmDialog();
        Assert.Equal((null, true), (Player.Dialog, WindowManager.IsOpen(WindowType.WINDOW_START)));
    }

    [Theory]
    [InlineData(-11, "reconnect_message_server_admin_modification", true)]
    [InlineData(-12, "reconnect_message_server_idle", true)]
    [InlineData(-13, "reconnect_message_server_admin_modification", false)]
    [InlineData(-14, null, false)]
    [InlineData(-99, "reconnect_message_network", true)]
    public void A_kick_ends_the_session_and_leads_to_the_start(int code, string? dialog, bool keepsSettings)
    {
        Player.Enter();
        var session = Session.Instance;
        Settings.Set("mine", 1);
        Player.Command($"kick me {code}");
        Player.Await<SCKickPlayer>();
        if (dialog is not null)
        {
            Player.Wait(30);
            Player.AwaitDialog(dialog);
            Player.ConfirmDialog();
        }

        Assert.Equal((true, null, false), (WindowManager.IsOpen(WindowType.WINDOW_START), Player.Dialog, Player.Shows("Window_WifiTip")));
        Assert.Equal((true, 0L, keepsSettings), (session.IsDestroyed, PlayerModel.Instance.ID, Settings.GetInt("mine") == 1));
        Assert.Equal((false, false), (NetManager.Instance.IsConnected, NewChatNetManager.Instance.IsConnected));
        Assert.Equal((1, 1), (Player.GameLine.Connections, Player.ChatLine.Connections));
    }

    private T First<T>() => Player.Received.OfType<T>().First();

    private void LogInAsDeveloper(string password = "")
    {
        Player.Start();
        Player.Until(() => GameLoop.Instance.IsInit);
        GameConfigManager.Instance.HideSDKLogin = true;
        Player.Type("InputField_UserAccount", "ada");
        Player.Type("InputField_Password", password);
        Player.Tap("Button_Login");
    }
}
