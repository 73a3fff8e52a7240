using System.Diagnostics;

namespace Tessaroon.Server.Tests;

public sealed class ConsoleTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public void A_message_is_sent_by_name_to_everybody()
    {
        RawClient[] players = [server.LogIn(), server.LogIn("bob")];
        server.Command("""send * SCInformMsg {"channel": 2, "content": "two words"}""");

        Assert.All(players, player => Assert.Equal("two words", player.Expect<SCInformMsg>().content));
    }

    [Fact]
    public void A_kicked_player_gets_the_code_and_no_more_answers()
    {
        var ada = server.LogIn();
        server.Command($"kick {ada.Human.id} -12");
        ada.Send(new CSHandshake());

        Assert.Equal(-12, Assert.IsType<SCKickPlayer>(Assert.Single(ada.Drain())).resultCode);
        server.Reconnect(ada, accepted: false);
    }

    [Fact]
    public void Late_answers_are_late()
    {
        var ada = server.LogIn();
        server.Command("late ada 0.3s");
        var watch = Stopwatch.StartNew();
        ada.Ask<SCHandshake>(new CSHandshake());

        Assert.True(watch.ElapsedMilliseconds >= 250);
    }

    [Fact]
    public void Skipped_time_reaches_the_client_and_stays_skipped()
    {
        var ada = server.LogIn();
        var later = server.Now + (3 * TimeSpan.MillisecondsPerHour);
        server.Command("skip 3h");
        Assert.Equal(later, ada.Expect<SCPing>().date);

        server.Restart();
        Assert.Equal(later, server.LogIn().Human.lastLoginDate);
    }

    [Theory]
    [InlineData("dance", "no \"dance\"")]
    [InlineData("give", "usage: give PLAYER WHAT AMOUNT")]
    [InlineData("give eve gems 1", "no player")]
    [InlineData("give ada cake 1", "gems, bread")]
    [InlineData("give ada gems many", "no number")]
    [InlineData("give ada gems 9223372036854775807", RefusalKeys.NotNow)]
    [InlineData("item ada 123456789 1", RefusalKeys.NotNow)]
    [InlineData("send ada SCPing {", "JSON")]
    [InlineData("drop ada chat", "no such connection")]
    [InlineData("drop ada chta", "not \"chta\"")]
    [InlineData("skip -1h", "no time")]
    public void A_wrong_line_says_what_is_wrong_and_does_nothing(string line, string complaint)
    {
        var ada = server.LogIn();

        Assert.Contains(complaint, server.Local.Command(line));
        Assert.Empty(ada.Drain());
    }

    public void Dispose() => server.Dispose();
}
