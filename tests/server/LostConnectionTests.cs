namespace Tessaroon.Server.Tests;

public sealed class LostConnectionTests : IDisposable
{
    private readonly TestServer server = Bakery.Open();

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_login_that_broke_off_at_any_step_equips_the_player_once(int steps)
    {
        var lost = server.Connect();
        Action[] road =
        [
            () => lost.ExchangeKeys(),
            () => lost.LogInAccount("ada"),
            () => lost.Ask<SCCharacterLoginResult>(new CSCharacterLogin { token = lost.Token }),
        ];
        Array.ForEach(road[..steps], step => step());
        lost.Dispose();

        Assert.Equal(100, server.LogIn().Human.diamond);
    }

    [Fact]
    public void Initial_data_that_broke_off_goes_on_after_the_reconnect()
    {
        var expected = server.LogIn("bob").InitialData.Select(message => message._msgid());
        var ada = server.Connect().ExchangeKeys();
        ada.LogInAccount("ada");
        ada.Ask<SCCharacterLoginResult>(new CSCharacterLogin { token = ada.Token });

        Assert.Equal(expected, server.Reconnect(ada).Until<SCInitFinish>()[..^1].Select(message => message._msgid()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_missed_comes_once_and_in_order(bool serverRestarts)
    {
        var ada = server.LogIn();
        ada.Ask<SCItemUse>(Bakery.Order(7));
        server.Command("drop ada");
        server.Command("give ada iron 1");
        if (serverRestarts)
        {
            server.Restart();
        }

        ada = server.Reconnect(ada);

        Assert.Equal(93, ada.Expect<SCHumanUpdate>().human!.diamond);
        Assert.Equal(601, ada.Expect<SCHumanUpdate>().human!.iron);
        Assert.Empty(server.Reconnect(ada).Drain());
    }

    [Fact]
    public void Half_a_request_does_nothing()
    {
        var ada = server.LogIn();
        ada.SendBytes(ada.Encode(Bakery.Order(7))[..^1]);
        ada.Dispose();

        Assert.Contains("middle of a frame", server.OnlyLogLine());
        Assert.Empty(server.Reconnect(ada).Drain());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_replayed_request_is_not_done_twice(bool onNewConnection)
    {
        var ada = server.LogIn();
        var order = ada.Encode(Bakery.Order(7));
        ada.SendBytes(order);
        ada.Drain();
        ada = onNewConnection ? server.Reconnect(ada) : ada;
        ada.SendBytes(order);
        ada.AwaitClose();

        Assert.Contains("replayed", server.OnlyLogLine());
        Assert.Equal(93, server.LogIn().Human.diamond);
    }

    [Fact]
    public void A_reconnect_that_is_asked_twice_repeats_nothing()
    {
        var ada = server.LogIn();
        server.Command("give ada iron 1");
        var again = new CSAccountReconnect { oldSessionId = ada.SessionId, token = ada.Token, num = ada.Received };
        ada = server.Reconnect(ada);
        ada.Send(again);

        Assert.Equal([typeof(SCHumanUpdate), typeof(SCAccountReconnectResult)], ada.Drain().Select(message => message.GetType()));
    }

    [Fact]
    public void A_reconnect_needs_the_token_of_its_session()
    {
        var ada = server.LogIn();
        var bob = server.LogIn("bob");
        var theft = new CSAccountReconnect { oldSessionId = ada.SessionId, token = bob.Token, num = ada.Received };

        Assert.True(server.Connect().Ask<SCAccountReconnectResult>(theft).resultCode < 0);
        Assert.Empty(ada.Drain());
    }

    [Theory]
    [InlineData(1001, 0)]
    [InlineData(0, 1)]
    public void A_client_whose_gap_cannot_be_filled_must_log_in_again(int missed, int invented)
    {
        var ada = server.LogIn();
        ada.Received += invented;
        for (var count = 0; count < missed; count++)
        {
            server.Command("send ada SCMsgFill");
        }

        server.Reconnect(ada, accepted: false);
    }

    public void Dispose() => server.Dispose();
}
