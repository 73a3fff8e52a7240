namespace Tessaroon.Server.Tests;

public sealed class FilmTests : ShopTest
{
    private static readonly TimeSpan Film = TimeSpan.FromSeconds(6), Pause = TimeSpan.FromMinutes(10);

    [Fact]
    public void A_reward_needs_its_start_and_the_film_s_time_and_comes_once()
    {
        Assert.False(Claims());
        Assert.True(Starts());
        Assert.False(Claims());
        Server.Wait(Film);
        Assert.True(Claims());
        Assert.False(Claims());

        Server.Wait(Pause - Film);
        Assert.False(Starts());
        Assert.False(Claims());
        Assert.Equal(102, LogInAgain().Human.diamond);
    }

    [Fact]
    public void Five_films_end_the_day_and_fill_a_chest_that_waits_over_midnight()
    {
        for (var film = 0; film < 5; film++)
        {
            Assert.NotEqual(0, OpenChest().errorCode);
            Assert.True(Starts());
            Server.Wait(Film);
            Assert.True(Claims());
            Server.Wait(Pause);
        }

        Assert.False(Starts());
        Server.Wait(TimeSpan.FromDays(1));
        Assert.Equal(ItemIds.DoubleDay, Assert.Single(OpenChest().dropInfo).amountType);
        Assert.NotEqual(0, OpenChest().errorCode);
        Assert.True(Starts());
    }

    /// <summary>The client has its own words for a refusal, so no tip comes with it.</summary>
    private bool Starts() =>
        Assert.IsType<SCWatchVideoAdverStart>(Assert.Single(Ask(new CSWatchVideoAdverStart()))).errorCode == 0;

    private bool Claims() => Ask<SCWatchVideoAdver>(new CSWatchVideoAdver { videoSource = 1 }).errorCode == 0;

    private SCObtainVideoAdverBoxReward OpenChest() => Ask<SCObtainVideoAdverBoxReward>(new CSObtainVideoAdverBoxReward());
}
