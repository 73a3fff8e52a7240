namespace Tessaroon.Game.Tests;

public sealed class RingTests : GameTest
{
    private const int Plot = 1004;

    [Fact]
    public void A_tap_beside_the_options_closes_the_ring_and_reaches_nothing_behind_it()
    {
        Player.LookAt(Plot);
        Player.Tap(CitySteps.YardOf(Plot));
        var ring = Player.Window(WindowType.Window_BuildingOperate);

        // The rest of a run of taps leaves the ring as it is.
        Player.Tap(CitySteps.YardOf(Plot));
        Assert.True(Player.IsOpen(WindowType.Window_BuildingOperate));

        Player.Wait(1);
        Player.Tap(ring.Find("Container")!.Transform.LocalToScreen(default));
        Player.Wait(1);

        Assert.False(Player.IsOpen(WindowType.Window_BuildingOperate));
    }

    [Fact]
    public void A_ring_that_has_made_way_for_the_chat_does_not_come_back_without_its_building()
    {
        Player.LookAt(Plot);
        Player.Tap(CitySteps.YardOf(Plot));
        Player.Window(WindowType.Window_BuildingOperate);

        Player.Tap("Chat/Button");
        Player.Escape();
        Player.Wait(1);

        Assert.False(Player.IsOpen(WindowType.Window_BuildingOperate));
    }
}
