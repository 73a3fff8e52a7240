using System.Net.Sockets;
using System.Text;

namespace Tessaroon.Server.Tests;

public sealed class LoginTests : ServerTest
{
    [Fact]
    public void Greeting_and_heartbeat_are_exact_to_the_byte()
    {
        using var peer = new TcpClient(LocalServer.Host, Server.Local.GamePort) { ReceiveTimeout = 30_000 };
        var received = new byte[13 + 20];
        peer.GetStream().Write(Convert.FromHexString("0000000DBB0000045500000001"));
        peer.GetStream().ReadExactly(received);

        Assert.Equal("0000000D010000046200000001" + "00000014BB0000045600000000" + "0880A0F1C2B134", Convert.ToHexString(received));
    }

    [Fact]
    public void A_new_player_gets_the_goods_of_the_first_minute_and_every_list_that_the_client_needs()
    {
        var human = Ada.Human;
        Type[] needed = [typeof(SCHumanRecordInit), typeof(SCGameSwitchList), typeof(SCItemInit), typeof(SCItemGoodsInit)];

        Assert.Equal(("ada", 1, true, Server.Now), (human.name, human.level, human.isNewUser, human.lastLoginDate));
        Assert.Equal([600, 600, 20, 41, 100], new[] { human.food, human.iron, human.recruit, human.pveEnergy, human.diamond });
        Assert.Equal(needed, Ada.InitialData.Select(message => message.GetType()).Where(needed.Contains));
        Assert.Empty(Ada.Drain());
        Assert.Empty(Server.Log);
    }

    [Fact]
    public void A_restart_continues_where_the_player_was()
    {
        var before = Ada.Human;
        Server.Command("give ada gems 5000000000", $"item ada {ItemIds.Coffee} 3");
        Server.Restart();
        LogInAgain();

        Assert.Equal((before.id, false, 5_000_000_100), (Ada.Human.id, Ada.Human.isNewUser, Ada.Human.diamond));
        Assert.Equal(3, Ada.InitialData.OfType<SCItemInit>().Single().items.Single().count);
    }

    [Fact]
    public void A_second_login_kicks_the_first_from_game_and_chat_for_good()
    {
        var chat = Server.JoinChat(Ada);
        var second = Server.LogIn();

        Assert.Equal(-11, Ada.Expect<SCKickPlayer>().resultCode);
        chat.AwaitClose();
        Server.Reconnect(Ada, accepted: false);
        Server.Command("give ada iron 1");
        Assert.Equal(601, second.Expect<SCHumanUpdate>().human!.iron);
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("ada", "made-up")]
    [InlineData("a\\nb", "")]
    [InlineData("broken\"json", "")]
    public void A_login_without_an_account_is_refused(string uid, string token)
    {
        Assert.True(Server.Connect().ExchangeKeys().LogInAccount(uid, token) < 0);
        Assert.DoesNotContain("made-up", Server.TakeLogLine());
    }

    [Fact]
    public void Requests_out_of_turn_get_the_refusals_that_the_client_knows()
    {
        var hasty = Server.Connect().ExchangeKeys();
        var forger = Server.Connect().ExchangeKeys();
        forger.LogInAccount("ada");

        hasty.Send(new CSItemUse());
        hasty.Expect<SCSystemError>();
        foreach (var (player, token) in new[] { (hasty, forger.Token), (forger, "guess") })
        {
            player.Send(new CSCharacterLogin { token = token });
            Assert.True(player.Expect<SCCharacterLoginResult>().resultCode < 0);
        }

        Assert.True(Server.LogIn("bob").LogInAccount("ada") < 0);
        Assert.Equal(4, Server.TakeLog().Length);
    }

    [Fact]
    public void No_token_is_stored_in_clear()
    {
        Server.Local.Dispose();
        var stored = string.Concat(Directory.GetFiles(Server.Folder).Select(file => File.ReadAllText(file, Encoding.Latin1)));

        Assert.Contains("ada", stored, StringComparison.Ordinal);
        Assert.DoesNotContain(Ada.Token, stored, StringComparison.Ordinal);
        Assert.DoesNotContain(Ada.SessionId, stored, StringComparison.Ordinal);
    }

    [Fact]
    public void A_server_that_cannot_have_its_port_leaves_its_folder_free()
    {
        var options = new ServerOptions(Path.Combine(Server.Folder, "second"));

        var error = Assert.Throws<SocketException>(() => new LocalServer(options with { WebPort = Server.Local.WebPort }));

        Assert.StartsWith($"web port {Server.Local.WebPort}: ", error.Message);
        new LocalServer(options).Dispose();
    }
}
