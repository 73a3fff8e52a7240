namespace Tessaroon.Client.Tests;

public sealed class HarvestFlightTests : ShellTest
{
    private readonly List<(eHarvestType Type, long Amount, bool IsLast)> landings = [];
    private readonly SceneObject counter;

    public HarvestFlightTests()
    {
        counter = new("Counter", LayerManager.GetLayerContainer(LayerType.FaceLayer));
        counter.Transform.WorldPosition = new(1, 4);
        Flights.SetResourceTarget(eHarvestTarget.MainIron, counter);
        NotificationManager.Instance.Add(ApplicationCMD.HarvestResAnimCallback, value =>
        {
            if (value is object[] and [eHarvestType type, long amount, bool isLast]) landings.Add((type, amount, isLast));
        });
    }

    private static ResourceHarvestManager Flights => ResourceHarvestManager.Instance;

    [Theory]
    [InlineData(100, new long[] { 20, 20, 20, 20, 20 })]
    [InlineData(7, new long[] { 1, 1, 1, 1, 3 })]
    [InlineData(0, new long[] { 0, 0 })]
    [InlineData(9_000_000_001, new[] { 4_500_000_000, 4_500_000_001 })]
    public void The_icons_of_a_burst_carry_the_whole_amount(long amount, long[] shares)
    {
        var ends = 0;
        Flights.Play(eHarvestTarget.MainIron, amount, null, default, shares.Length, () => ends++);
        Host.StepSeconds(2);
        Assert.Equal(shares.Select((share, index) => (eHarvestType.Iron, share, index == shares.Length - 1)), landings);
        Assert.Equal((1, 0), (ends, Flights.FlyingCount));
    }

    [Fact]
    public void An_icon_lands_on_a_counter_that_has_moved()
    {
        Flights.Play(eHarvestTarget.MainIron, 5, null, default, 1);
        var icon = Stage.Find("ResourceHarvestItem(Clone)")!.Transform;
        Host.StepSeconds(0.3f);
        counter.Transform.WorldPosition = new(-2, 3);
        Host.StepSeconds(1);
        Assert.InRange(Vector2.Distance(new(-2, 3), icon.WorldPosition), 0, 0.001f);
    }

    [Fact]
    public void Cleared_icons_report_nothing_and_fly_again_without_their_past()
    {
        var ends = 0;
        var arrivals = 0;
        Flights.Play(eHarvestTarget.MainIron, 50, null, default, 3, () => ends++);
        Host.StepSeconds(0.3f);
        Flights.Clear();
        Flights.Play(default, Vector2.One, IconType.Token, "icon_resource_gem", 3, () => arrivals++);
        Assert.Equal(3, LayerManager.GetLayerContainer(LayerType.EffectLayer).ChildCount);

        Host.StepSeconds(2);
        Assert.Equal((0, 3, 0), (ends, arrivals, landings.Count));
    }

    [Fact]
    public void A_big_drop_flies_as_ten_icons_and_an_unknown_one_not_at_all()
    {
        Flights.ExpItemDesignate([new() { amountType = 4001, amount = 25 }, new() { amountType = -1, amount = 3 }], counter.Transform);
        Host.StepSeconds(2);
        Assert.Equal([2, 2, 2, 2, 2, 2, 2, 2, 2, 7], landings.Select(landing => landing.Amount));
    }
}
