namespace Tessaroon.Server.Tests;

public sealed class GameClockTests() : ServerTest(new Bakery())
{
    /// <param name="daysWrong">How far off the computer's clock is while Ada orders her bread.</param>
    /// <param name="daysKept">How far ahead the game's time stays once the clock is right again.</param>
    [Theory]
    [InlineData(365, 365, true)]
    [InlineData(365, 365, false)]
    [InlineData(27000, 0, true)]
    [InlineData(27000, 0, false)]
    [InlineData(-6000, 0, true)]
    [InlineData(-6000, 0, false)]
    public void A_clock_that_was_wrong_once_leaves_a_city_that_goes_on(int daysWrong, int daysKept, bool isSetWhileClosed)
    {
        SetClock(daysWrong);
        LogInAgain().Ask(Bakery.Order(7));
        SetClock(-daysWrong);
        Server.Restart(TimeSpan.FromMinutes(59));
        Server.Restart(TimeSpan.FromMinutes(1));

        Assert.Equal(607, LogInAgain().Human.food);
        Ada.Send(new CSPing());
        Assert.Equal(Server.Now + (long)TimeSpan.FromDays(daysKept).TotalMilliseconds, Ada.Expect<SCPing>().date);

        void SetClock(int days)
        {
            if (isSetWhileClosed) Server.Restart(TimeSpan.FromDays(days));
            else Server.Wait(TimeSpan.FromDays(days));
        }
    }
}
