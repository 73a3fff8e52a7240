using System.Diagnostics;

namespace Tessaroon.Server.Tests;

public sealed class ConsoleTests : ServerTest
{
    [Fact]
    public void A_message_is_sent_by_name_to_everybody()
    {
        RawClient[] players = [Ada, Server.LogIn("bob")];
        Server.Command("""send * SCInformMsg {"channel": 2, "content": "two words"}""");

        Assert.All(players, player => Assert.Equal("two words", player.Expect<SCInformMsg>().content));
    }

    [Fact]
    public void A_kicked_player_gets_the_code_and_no_more_answers()
    {
        Server.Command($"kick {Ada.Human.id} -12");
        Ada.Send(new CSHandshake());
        Ada.Send(new CSPing());

        Assert.Equal(-12, Assert.IsType<SCKickPlayer>(Assert.Single(Ada.Until<SCPing>()[..^1])).resultCode);
        Server.Reconnect(Ada, accepted: false);
    }

    [Fact]
    public void Late_answers_are_late()
    {
        Server.Command("late ada 0.3s");
        var watch = Stopwatch.StartNew();
        Ada.Send(new CSHandshake());
        Ada.Expect<SCHandshake>();

        Assert.True(watch.ElapsedMilliseconds >= 250);
    }

    [Fact]
    public void Skipped_time_reaches_the_client_and_stays_skipped()
    {
        var later = Server.Now + (3 * TimeSpan.MillisecondsPerHour);
        Server.Command("skip 3h");
        Assert.Equal(later, Ada.Expect<SCPing>().date);

        Server.Restart();
        Assert.Equal(later, LogInAgain().Human.lastLoginDate);
    }

    [Theory]
    [InlineData("dance", "no \"dance\"")]
    [InlineData("give", "usage: give PLAYER WHAT AMOUNT")]
    [InlineData("give eve gems 1", "no player \"eve\". Take an id from \"who\"")]
    [InlineData("give ada cake 1", "gems, bread")]
    [InlineData("give ada gems many", "no number")]
    [InlineData("give ada gems 9223372036854775807", RefusalKeys.NotNow)]
    [InlineData("item ada 123456789 1", RefusalKeys.NotNow)]
    [InlineData("hero ada 10101 25 100000", RefusalKeys.NotNow)]
    [InlineData("send ada SCPing {", "JSON")]
    [InlineData("drop ada chat", "no such connection")]
    [InlineData("drop ada chta", "not \"chta\"")]
    [InlineData("skip -1h", "no time")]
    public void A_wrong_line_says_what_is_wrong_and_does_nothing(string line, string complaint)
    {
        Assert.Contains(complaint, Server.Local.Command(line));
        Assert.Empty(Ada.Drain());
    }
}
