namespace Tessaroon.Server.Tests;

public sealed class ItemUseTests : ServerTest
{
    [Theory]
    [InlineData(ItemIds.Coffee, 2, ResourceIds.Energy, 40)]
    [InlineData(ItemIds.GoldenCup, 1, ResourceIds.TowerKeys, 1)]
    [InlineData(ItemIds.BreadSack, 1, ResourceIds.Bread, 1000)]
    public void Items_are_taken_and_bring_what_their_row_says(int item, int count, int resource, long gain)
    {
        var answers = Use(item, owned: 3, count);

        Assert.True(answers.OfType<SCItemUse>().Single().result);
        Assert.Equal(3 - count, answers.OfType<SCItemChange>().Single().mod.Single().count);
        Assert.Equal((resource, gain), answers.OfType<SCUseItemResChange>().Select(each => (each.resType, each.resNum)).Single());
    }

    [Fact]
    public void A_clock_brings_the_hours_of_the_farm()
    {
        var farm = GameRows.Shipped.Get<ConfBuilding>(BuildingIds.At(BuildingIds.Farm, 1))!;

        Assert.Equal(4 * farm.resource1PerHour, Use(ItemIds.BreadClock, 1, 1).OfType<SCUseItemResChange>().Single().resNum);
    }

    [Fact]
    public void A_store_takes_what_fits_and_a_full_one_costs_no_item()
    {
        var filled = Use(ItemIds.BigIronCrate, int.MaxValue - 1, int.MaxValue - 1).OfType<SCHumanUpdate>().Single().human!.iron;
        Assert.Equal(GameRows.Shipped.ValueOf(GameConstants.INIT_IRON_LIMIT), filled);

        AssertRefused("use_item_store_full", Use(ItemIds.IronCrate, 1, 1));
    }

    [Theory]
    [InlineData(ItemIds.Coffee, 3, RefusalKeys.NotEnough)]
    [InlineData(ItemIds.Coffee, 0, RefusalKeys.NotNow)]
    [InlineData(ItemIds.Coffee, int.MinValue, RefusalKeys.NotNow)]
    [InlineData(ItemIds.SmallSip, 1, RefusalKeys.NotNow)]
    [InlineData(ItemIds.DoubleDay, 2, RefusalKeys.NotNow)]
    [InlineData(ItemIds.IronClock, 1, "use_item_no_mine")]
    public void A_use_that_cannot_be_is_refused_with_its_reason(int item, int count, string reason) =>
        AssertRefused(reason, Use(item, owned: 2, count));

    [Fact]
    public void An_item_that_does_not_exist_is_refused()
    {
        AssertRefused(RefusalKeys.NotNow, Ask(new CSItemUse { sn = 404, count = 1 }));
    }

    [Fact]
    public void A_second_relic_replaces_the_first_and_works_for_its_own_day()
    {
        Use(ItemIds.DoubleDay, 1, 1);
        Server.Wait(TimeSpan.FromHours(20));
        Use(ItemIds.DoubleDay, 1, 1);

        foreach (var (hours, buffs) in new[] { (23, 1), (2, 0) })
        {
            Server.Restart(TimeSpan.FromHours(hours));
            Assert.Equal(buffs, LogInAgain().InitialData.OfType<SCHumanBuffInit>().Single().buffs.Count);
        }
    }

    [Theory]
    [InlineData(0, 1, 2)]
    [InlineData(23, 2, 3)]
    public void A_relic_doubles_the_farm_until_its_time_is_up(int hoursBefore, int hours, int hoursOfBread)
    {
        var farm = Ada.InitialData.OfType<SCBuildingResource>().Single().building!;
        Use(ItemIds.DoubleDay, 1, 1);
        Server.Wait(TimeSpan.FromHours(hoursBefore));
        Server.Command("give ada bread -600");
        var left = Ask<SCBuildingCurrencyChanged>(new CSCollectBuilding { buildingId = farm.buildingId }).remain;

        Server.Restart(TimeSpan.FromHours(hours));

        var made = LogInAgain().InitialData.OfType<SCBuildingResource>().Single().collect - left;
        Assert.Equal(hoursOfBread * GameRows.Shipped.Get<ConfBuilding>(farm.confId)!.resource1PerHour, made);
    }

    private static void AssertRefused(string reason, List<msg_base> answers)
    {
        Assert.False(answers.OfType<SCItemUse>().Single().result);
        Assert.Equal(reason, Tip(answers));
        Assert.DoesNotContain(answers, answer => answer is SCItemChange or SCHumanUpdate);
    }

    private List<msg_base> Use(int item, int owned, int count)
    {
        Server.Command($"item ada {item} {owned}");
        return Ask(new CSItemUse { sn = item, count = count });
    }
}
