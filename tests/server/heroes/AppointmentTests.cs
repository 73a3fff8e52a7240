/*
 * Checks what happens when a hero is put in charge of a building and relieved again, by sending
 * requests as a player and reading the answers. Waiting moves the clock on, so yields and finished
 * jobs are read from the messages that come in meanwhile or at the next login.
 */
namespace Tessaroon.Server.Tests;

public sealed class AppointmentTests : CityTest
{
    private const int Hour = 3600, Basko = 1, Maud = 3;

    [Fact]
    public void A_farm_yields_more_for_just_the_time_that_a_hero_is_in_charge()
    {
        After(Hour);
        Ask(new CSAppointHero { buildingId = Farm, heroId = Basko });
        Server.Restart(pause: TimeSpan.FromHours(2));
        // Nothing is collected in between, so the yield piles up: 60 for the hour without a hero
        // and 132 for two hours under Basko, spent in the restart, make 192. The hour after he is
        // relieved adds 60 more.
        Assert.True(LogInAgain().InitialData.OfType<SCBuildingResource>().Single() is { heroId: Basko, collect: 60 + (2 * 66) });

        Ask(new CSRelieveHero { buildingId = Farm });
        Assert.True(After(Hour).OfType<SCBuildingResource>().Last() is { heroId: 0, collect: 60 + (2 * 66) + 60 });
    }

    [Theory]
    [InlineData(Pantry, Maud, RefusalKeys.NotNow)]
    [InlineData(99, Maud, BuildingRefusals.Unknown)]
    [InlineData(Farm, 99, HeroRefusals.Unknown)]
    [InlineData(Farm, Basko, HeroRefusals.InCharge)]
    public void A_post_is_refused_with_a_reason(int building, long hero, string tip)
    {
        // Basko gets a post first, so the last row fails because he is busy elsewhere.
        Ask(new CSAppointHero { buildingId = Put(1005, 701), heroId = Basko });

        var answer = Ask(new CSAppointHero { buildingId = building, heroId = hero });

        Assert.False(answer.OfType<SCAppointHero>().Single().result);
        Assert.Equal(tip, Tip(answer));
    }

    [Fact]
    public void Maud_takes_the_first_camp_as_soon_as_it_stands()
    {
        Put(1001, 102);
        Ask(new CSBuyBuilding { id = 1008, confId = 800 });
        Assert.Equal(Maud, After(10).OfType<SCBuildingTrain>().Last().appointHeroId);
    }

    [Fact]
    public void A_hero_stays_at_his_post_when_the_farm_becomes_a_mill_farm()
    {
        Put(1001, 110);
        var farm = Put(1004, 609);
        Server.Command("give ada iron 20000");
        Ask(new CSAppointHero { buildingId = farm, heroId = Basko });
        Ask(new CSConvertBuilding { buildingId = farm, convertConfId = 1400 });

        Assert.True(After(5 * Hour).OfType<SCBuildingResource>().Last() is { building.typeId: BuildingIds.MillFarm, heroId: Basko });
    }
}
