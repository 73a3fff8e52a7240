/*
 * Follows guests from the command that brings them until the player sees them off. A guest may go
 * a day after his createTime; a Snooze House leaves that day as it is and moves createTime back
 * instead. SeeOff sends the request, and the tests read the tip or the serum from its answer.
 */
namespace Tessaroon.Server.Tests;

public sealed class GuestTests : CityTest
{
    private const int Hour = 3600;

    [Theory]
    [InlineData(0, 24)]
    [InlineData(2005, 19)]
    public void A_guest_leaves_zest_once_and_not_before_he_has_slept_enough(int snoozeHouse, int hours)
    {
        if (snoozeHouse > 0) Put(1008, snoozeHouse);
        Server.Command($"sleeper ada {SleepwalkerIds.Snuffle}");
        var told = Ada.Drain().OfType<SCZombieUpdate>().Single().add.Single();
        // With house 2005 a guest sleeps 19 hours, so createTime must lie five hours before now.
        Assert.Equal(Server.Now + (hours * Hour * 1000L), told.createTime + TimeSpan.MillisecondsPerDay);

        After((hours * Hour) - 1);
        Assert.Equal(HeroRefusals.GuestAsleep, Tip(SeeOff(told.id)));
        After(1);
        // Naming a guest twice is refused as a whole: he is still there for the next request,
        // which brings the serum.
        Assert.Equal(HeroRefusals.GuestGone, Tip(SeeOff(told.id, told.id)));
        Assert.Equal(2, SeeOff(told.id).OfType<SCResolveZombie>().Single().resultSerum);
        Assert.Equal(HeroRefusals.GuestGone, Tip(SeeOff(told.id)));
        Assert.Empty(LogInAgain().InitialData.OfType<SCZombieInit>().Single().zombies);
    }

    [Fact]
    public void A_better_Snooze_House_shortens_the_sleep_of_those_who_are_there()
    {
        Put(1001, 103);
        var house = Put(1008, 2002);
        Server.Command($"sleeper ada {SleepwalkerIds.Snuffle}");
        var before = Ada.Drain().OfType<SCZombieUpdate>().Single().add.Single();
        Assert.Null(Tip(Ask(new CSUpgradeBuilding { buildingId = house })));
        var after = Ask(new CSCompleteBuildingWorker { buildingId = house, workerId = -1 }).OfType<SCZombieUpdate>().Single().mod.Single();
        Assert.Equal((before.id, before.createTime - (Hour * 1000L)), (after.id, after.createTime));
    }

    private List<msg_base> SeeOff(params long[] ids)
    {
        var request = new CSResolveZombie();
        request.localIds.AddRange(ids);
        return Ask(request);
    }
}
