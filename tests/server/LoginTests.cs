using System.Net.Sockets;
using System.Text;

namespace Tessaroon.Server.Tests;

public sealed class LoginTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public void Greeting_and_heartbeat_are_exact_to_the_byte()
    {
        using var peer = new TcpClient(LocalServer.Host, server.Local.GamePort) { ReceiveTimeout = 30_000 };
        var received = new byte[13 + 20];
        peer.GetStream().Write(Convert.FromHexString("0000000DBB0000045500000001"));
        peer.GetStream().ReadExactly(received);

        Assert.Equal("0000000D010000046200000001" + "00000014BB0000045600000000" + "0880A0F1C2B134", Convert.ToHexString(received));
    }

    [Fact]
    public void A_new_player_gets_the_goods_of_the_first_minute_and_every_list_that_the_client_needs()
    {
        var ada = server.LogIn();
        var human = ada.Human;
        Type[] needed = [typeof(SCHumanRecordInit), typeof(SCGameSwitchList), typeof(SCItemInit), typeof(SCItemGoodsInit)];

        Assert.Equal(("ada", 1, true, server.Now), (human.name, human.level, human.isNewUser, human.lastLoginDate));
        Assert.Equal([600, 600, 20, 40, 100], new[] { human.food, human.iron, human.recruit, human.pveEnergy, human.diamond });
        Assert.Equal(needed, ada.InitialData.Select(message => message.GetType()).Where(needed.Contains));
        Assert.Empty(ada.Drain());
        Assert.Empty(server.Log);
    }

    [Fact]
    public void A_restart_continues_where_the_player_was()
    {
        var before = server.LogIn().Human;
        server.Command("give ada gems 5000000000");
        server.Command($"item ada {ItemIds.Coffee} 3");
        server.Restart();
        var ada = server.LogIn();

        Assert.Equal((before.id, false, 5_000_000_100), (ada.Human.id, ada.Human.isNewUser, ada.Human.diamond));
        Assert.Equal(3, ada.InitialData.OfType<SCItemInit>().Single().items.Single().count);
    }

    [Fact]
    public void A_second_login_kicks_the_first_from_game_and_chat_for_good()
    {
        var first = server.LogIn();
        var chat = server.JoinChat(first);
        var second = server.LogIn();

        Assert.Equal(-11, first.Expect<SCKickPlayer>().resultCode);
        chat.AwaitClose();
        server.Reconnect(first, accepted: false);
        server.Command("give ada iron 1");
        Assert.Equal(601, second.Expect<SCHumanUpdate>().human!.iron);
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("ada", "made-up")]
    [InlineData("a\\nb", "")]
    [InlineData("broken\"json", "")]
    public void A_login_without_an_account_is_refused(string uid, string token)
    {
        Assert.True(server.Connect().ExchangeKeys().LogInAccount(uid, token) < 0);
        Assert.DoesNotContain("made-up", server.OnlyLogLine());
    }

    [Fact]
    public void Requests_out_of_turn_get_the_refusals_that_the_client_knows()
    {
        var hasty = server.Connect().ExchangeKeys();
        var forger = server.Connect().ExchangeKeys();
        forger.LogInAccount("ada");

        hasty.Ask<SCSystemError>(new CSItemUse());
        Assert.True(hasty.Ask<SCCharacterLoginResult>(new CSCharacterLogin { token = forger.Token }).resultCode < 0);
        Assert.True(forger.Ask<SCCharacterLoginResult>(new CSCharacterLogin { token = "guess" }).resultCode < 0);
        Assert.True(server.LogIn("bob").LogInAccount("ada") < 0);
        Assert.Equal(4, server.Log.Count);
    }

    [Fact]
    public void No_token_is_stored_in_clear()
    {
        var ada = server.LogIn();
        server.Local.Dispose();
        var stored = string.Concat(Directory.GetFiles(server.Folder).Select(file => File.ReadAllText(file, Encoding.Latin1)));

        Assert.Contains("ada", stored, StringComparison.Ordinal);
        Assert.DoesNotContain(ada.Token, stored, StringComparison.Ordinal);
        Assert.DoesNotContain(ada.SessionId, stored, StringComparison.Ordinal);
    }

    [Fact]
    public void A_server_that_cannot_have_its_port_leaves_its_folder_free()
    {
        var options = new ServerOptions(Path.Combine(server.Folder, "second"));

        Assert.Throws<SocketException>(() => new LocalServer(options with { WebPort = server.Local.WebPort }));
        new LocalServer(options).Dispose();
    }

    public void Dispose() => server.Dispose();
}
