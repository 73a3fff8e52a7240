using System.Net.Http.Json;
using System.Security.Cryptography;
using System.Text.Json.Nodes;

namespace Tessaroon.Game.Tests;

public sealed class LoginTests : OnlineTest
{
    public static IEnumerable<object[]> Steps =>
        from step in new[]
        {
            "SCHandshake", "offer", "key", "CSLogin", "SCSessionId", "SCLoginResult", "CSCharacterLogin", "SCCharacterLoginResult",
            "SCHumanRecordInit", "SCInitFinish",
        }
        from cut in Enum.GetValues<Cut>()
        select new object[] { step, cut };

    [Fact]
    public void The_exchange_is_the_agreed_one_byte_for_byte()
    {
        LogIn();
        var token = Await<SCLoginResult>().token!;
        var (session, last) = (Await<SCSessionId>().sessionId!, NetManager.Instance.TcpClient.lastMsgSeq);
        Server.Command("drop ada");
        Await<SCAccountReconnectResult>();
        Await<SCPing>();
        Until(() => GameLine.Passed.Any(frame => frame.Name == "CSPing"));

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
        Assert.Equal("0000000D" + "BB" + "00000455" + "00000002", Hex("CSPing"));
        Assert.Single(GameLine.Passed, frame => frame.Name == "offer");
        Assert.Equal("00000C8B" + "00000001", Convert.ToHexString(ChatLine.Passed.First().Bytes[4..12]));

        string Hex(string name) => Convert.ToHexString(GameLine.Passed.First(frame => frame.Name == name).Bytes);
    }

    [Fact]
    public void A_developer_logs_in_by_name_and_no_token_reaches_the_log()
    {
        var log = new System.Collections.Concurrent.ConcurrentQueue<string>();
        void Keep(LogLine line) => log.Enqueue(line.Text);
        EngineLog.Written += Keep;
        LogIn();
        EngineLog.Written -= Keep;

        var login = Assert.IsType<CSLogin>(Sent[0]);
        Assert.Equal("""{"uid":"ada","token":"","fbId":null,"ptToken":null}""", login.loginStr);
        Assert.Equal(("en", "zh-CN", "Android", ""), (login.language, login.country, login.os, login.idfa));
        Assert.False(login.channelIdSpecified);
        Assert.Equal(Await<SCCharacterLoginResult>().human!.id, PlayerModel.Instance.ID);
        Assert.Contains("[MsgHandler]============[RecvMsg]:SCLoginResult", log);
        Assert.DoesNotContain(Await<SCLoginResult>().token!, string.Concat(log) + string.Concat(Received.Concat(Sent)));
    }

    [Fact]
    public async Task A_player_of_the_lobby_gets_in_again_after_the_connection_was_given_up()
    {
        using var web = new HttpClient();
        var answer = await web.PostAsync($"http://127.0.0.1:{Server.Local.WebPort}/api?type=login", new StringContent("""{"token":"t"}"""));
        var account = (await answer.Content.ReadFromJsonAsync<JsonObject>())!;
        PlayerModel.Instance.SetUid((string)account["uid"]!);
        PlayerModel.Instance.SetLobbyToken((string)account["token"]!);
        Flows.SetSdkLoginData("", 1, LocalServer.Host, GameLine.Port);
        Flows.ConnectServer();
        var first = Await<SCCharacterLoginResult>().human!.id;

        Flows.UnConnectTip();
        Assert.Equal(0, PlayerModel.Instance.ID);
        View.Confirm();
        Assert.Equal(first, Await<SCCharacterLoginResult>(2).human!.id);
    }

    [Theory]
    [MemberData(nameof(Steps))]
    public void A_login_that_is_cut_ends_in_the_game_all_the_same(string step, Cut where)
    {
        GameLine.CutAt(step, where);
        BeginLogin();
        Until(() =>
        {
            if (View.Dialog is null) return Received.OfType<SCInitFinish>().Any();

            // Only a connection that never stood needs the player.
            Assert.Contains(step, new[] { "SCHandshake", "offer", "key" });
            View.Confirm();
            return false;
        });

        var human = Received.OfType<SCCharacterLoginResult>().Last().human!;
        Assert.Equal((false, 1L, 1L, 100L), (GameLine.IsArmed, human.id, PlayerModel.Instance.ID, (long)human.diamond));
        Assert.Single(Received.SkipWhile(each => (each as SCCharacterLoginResult)?.human != human).OfType<SCHumanRecordInit>());
    }

    [Fact]
    public void The_third_failed_connect_starts_over_and_the_next_login_window_connects_by_itself()
    {
        GameLine.IsDown = true;
        BeginLogin();
        for (var failure = 1; failure <= 2; failure++)
        {
            Until(() => View.Dialog is not null);
            View.Confirm();
        }

        Until(() => View.Window == WindowType.WINDOW_START);
        Assert.Equal((null, 3), (View.Dialog, GameLine.Connections));
        GameLine.IsDown = false;
        Flows.ReLoginAllFlow();
        Await<SCInitFinish>();
    }

    [Fact]
    public void A_refused_login_says_why_and_waits_for_the_player()
    {
        Flows.SetAccountLoginData("ada", "no such password", LocalServer.Host, GameLine.Port);
        Flows.ConnectServer();
        Until(() => View.Dialog is not null);
        Skip(20);
        Assert.Equal(("ui_login_failed_by_many_reasons_text_002", 1), (View.Dialog, GameLine.Connections));
        Assert.Equal(["OnSCLoginResult Fail,resultCode =-2 "], TakeErrors());
        View.Confirm();
        Assert.Equal((null, WindowType.WINDOW_START), (View.Dialog, View.Window));
    }

    [Theory]
    [InlineData(-11, "reconnect_message_server_admin_modification", true)]
    [InlineData(-12, "reconnect_message_server_idle", true)]
    [InlineData(-13, "reconnect_message_server_admin_modification", false)]
    [InlineData(-14, null, false)]
    [InlineData(-99, "reconnect_message_network", true)]
    public void A_kick_ends_the_session_and_leads_to_the_start(int code, string? dialog, bool keepsSettings)
    {
        LogIn();
        var session = Session.Instance;
        Server.Command($"kick ada {code}");
        Await<SCKickPlayer>();
        Assert.Equal(dialog, View.Dialog);
        if (dialog is not null) View.Confirm();

        Skip(30);
        Assert.Equal((WindowType.WINDOW_START, null, false), (View.Window, View.Dialog, View.ShowsNetworkTip));
        Assert.Equal((true, 0L, keepsSettings), (session.IsDestroyed, PlayerModel.Instance.ID, Flows.Acount == "ada"));
        Assert.Equal((false, false), (NetManager.Instance.IsConnected, NewChatNetManager.Instance.IsConnected));
        Assert.Equal((1, 1), (GameLine.Connections, ChatLine.Connections));
    }
}
