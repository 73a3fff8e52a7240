namespace Tessaroon.Server.Tests;

public sealed class LostConnectionTests() : ServerTest(new Bakery())
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void A_login_that_broke_off_at_any_step_equips_the_player_once(int steps)
    {
        var lost = Server.Connect();
        Action[] road =
        [
            () => lost.ExchangeKeys(),
            () => lost.LogInAccount("bob"),
            () => lost.Send(new CSCharacterLogin { token = lost.Token }),
            () => lost.Expect<SCCharacterLoginResult>(),
        ];
        Array.ForEach(road[..steps], step => step());
        lost.Dispose();

        Assert.Equal(100, Server.LogIn("bob").Human.diamond);
    }

    [Fact]
    public void Initial_data_that_broke_off_goes_on_after_the_reconnect()
    {
        var expected = Ada.InitialData.Select(message => message._msgid());
        var bob = Server.Connect().ExchangeKeys();
        bob.LogInAccount("bob");
        bob.Send(new CSCharacterLogin { token = bob.Token });
        bob.Expect<SCCharacterLoginResult>();

        Assert.Equal(expected, Server.Reconnect(bob).Until<SCInitFinish>()[..^1].Select(message => message._msgid()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_missed_comes_once_and_in_order(bool serverRestarts)
    {
        Ada.Send(Bakery.Order(7));
        Ada.Expect<SCItemUse>();
        Server.Command("drop ada", "give ada iron 1");
        if (serverRestarts) Server.Restart();

        Ada = Server.Reconnect(Ada);

        Assert.Equal(93, Ada.Expect<SCHumanUpdate>().human!.diamond);
        Assert.Equal(601, Ada.Expect<SCHumanUpdate>().human!.iron);
        Assert.Empty(Server.Reconnect(Ada).Drain());
    }

    [Fact]
    public void Half_a_request_does_nothing()
    {
        Ada.SendBytes(Ada.Encode(Bakery.Order(7))[..^1]);
        Ada.Dispose();

        Assert.Contains("middle of a frame", Server.TakeLogLine());
        Assert.Empty(Server.Reconnect(Ada).Drain());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_replayed_request_is_not_done_twice(bool onNewConnection)
    {
        var order = Ada.Encode(Bakery.Order(7));
        Ada.SendBytes(order);
        Ada.Drain();
        Ada = onNewConnection ? Server.Reconnect(Ada) : Ada;
        Ada.SendBytes(order);
        Ada.AwaitClose();

        Assert.Contains("replayed", Server.TakeLogLine());
        Assert.Equal(93, LogInAgain().Human.diamond);
    }

    [Fact]
    public void A_reconnect_that_is_asked_twice_repeats_nothing()
    {
        Server.Command("give ada iron 1");
        var again = new CSAccountReconnect { oldSessionId = Ada.SessionId, token = Ada.Token, num = Ada.Received };
        Ada = Server.Reconnect(Ada);
        Ada.Send(again);

        Assert.Equal([typeof(SCHumanUpdate), typeof(SCAccountReconnectResult)], Ada.Drain().Select(message => message.GetType()));
    }

    [Fact]
    public void A_reconnect_needs_the_token_of_its_session()
    {
        var bob = Server.LogIn("bob");
        Ada.Drain();
        var theft = new CSAccountReconnect { oldSessionId = Ada.SessionId, token = bob.Token, num = Ada.Received };

        var thief = Server.Connect();
        thief.Send(theft);

        Assert.True(thief.Expect<SCAccountReconnectResult>().resultCode < 0);
        Assert.Empty(Ada.Drain());
    }

    [Theory]
    [InlineData(1001, 0)]
    [InlineData(0, 1)]
    public void A_client_whose_gap_cannot_be_filled_must_log_in_again(int missed, int invented)
    {
        Ada.Received += invented;
        for (var count = 0; count < missed; count++) Server.Command("send ada SCMsgFill");

        Server.Reconnect(Ada, accepted: false);
    }
}
