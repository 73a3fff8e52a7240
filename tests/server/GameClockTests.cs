namespace Tessaroon.Server.Tests;

public sealed class GameClockTests() : ServerTest(new Bakery())
{
    /// <param name="clocks">By how many days the computer's clock is wrong, one visit after the other. At the end it is right.</param>
    /// <param name="ahead">By how many days the game is ahead of it then.</param>
    [Theory]
    [InlineData(new[] { -300.0 }, 0)]
    [InlineData(new[] { -1 / 12.0 }, 0)]
    [InlineData(new[] { -20000.0 }, 0)]
    [InlineData(new[] { -300.0, 0, -300, 0, -300 }, 0)]
    [InlineData(new[] { 365.0 }, 365)]
    [InlineData(new[] { 365.0, 0, -300, 0, -300 }, 365)]
    [InlineData(new[] { 30.0, -330 }, 30)]
    [InlineData(new[] { 30.0, 0, -330, 0, -330 }, 30)]
    [InlineData(new[] { 4000.0, 0, -300 }, 0)]
    [InlineData(new[] { 27000.0, 0, 27000 }, 0)]
    public void A_clock_that_was_wrong_leaves_a_city_that_goes_on(double[] clocks, int ahead)
    {
        foreach (var isSetWhileOpen in new[] { true, false })
        {
            var wrong = 0.0;
            foreach (var clock in clocks.Append(0))
            {
                var change = TimeSpan.FromDays(clock - wrong);
                wrong = clock;
                if (isSetWhileOpen) Server.Wait(change);
                else Server.Restart(change);

                // The bread comes an hour later, whatever the clock says.
                var bread = LogInAgain().Human.food;
                Ada.Ask(Bakery.Order(1));
                Server.Restart(TimeSpan.FromMinutes(59));
                Server.Wait(TimeSpan.FromMinutes(1));
                Assert.Equal(bread + 1, LogInAgain().Human.food);
            }

            Assert.Equal(ahead, AheadByDays(), 0.1);
        }
    }

    [Fact]
    public void After_a_clock_that_was_ahead_the_city_still_grows_while_the_player_is_away()
    {
        Server.Restart(TimeSpan.FromDays(30));
        LogInAgain();
        Server.Restart(TimeSpan.FromDays(-30));
        LogInAgain().Ask(Bakery.Order(7));
        Server.Restart(TimeSpan.FromDays(20));

        Assert.Equal(607, LogInAgain().Human.food);
    }

    [Theory]
    [InlineData(-300)]
    [InlineData(27000)]
    public void A_city_that_was_founded_with_a_wrong_clock_comes_to_the_right_time(int days)
    {
        Server.Restart(TimeSpan.FromDays(days), () => File.Delete(Path.Combine(Server.Folder, "server.db")));
        LogInAgain().Ask(Bakery.Order(7));
        Server.Restart(TimeSpan.FromDays(-days));

        Assert.Equal(607, LogInAgain().Human.food);
        Assert.Equal(0, AheadByDays());
    }

    private double AheadByDays()
    {
        Ada.Send(new CSPing());
        return TimeSpan.FromMilliseconds(Ada.Until<SCPing>().OfType<SCPing>().Last().date - Server.Now).TotalDays;
    }
}
