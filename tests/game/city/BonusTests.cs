namespace Tessaroon.Game.Tests;

public sealed class BonusTests : GameTest
{
    private const string Chip = "Builders/Bonus";

    [Fact]
    public void A_double_day_shows_in_the_city_from_its_use_until_it_runs_out()
    {
        Assert.False(Player.Shows(Chip));
        Player.Command("item me 7005 1");
        Player.Ask<SCHumanBuffUpdate>(new CSItemUse { sn = 7005, count = 1 });
        Player.Until(() => Player.Shows(Chip));

        Player.LogInAgain(TimeSpan.FromHours(18));
        Assert.Equal(0.25f, Player.Find("Bonus/Slider_AddResItem").Get<Slider>()!.Value, tolerance: 0.01f);
        Player.Tap(Chip);
        Player.AwaitText("Double bread and iron for");

        Player.Skip(TimeSpan.FromHours(7));
        Player.Until(() => !Player.Shows(Chip));
    }
}
