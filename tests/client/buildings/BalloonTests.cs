namespace Tessaroon.Client.Tests;

public sealed class BalloonTests : CityLifeTest
{
    [Fact]
    public void The_balloons_come_with_their_buildings() => Assert.NotNull(BalloonOn(FarmPlot));

    [Theory]
    [InlineData(0.09f, false, false)]
    [InlineData(0.11f, true, false)]
    [InlineData(1, true, true)]
    public void A_farm_calls_from_a_tenth_of_its_store_and_in_gold_when_full(float share, bool calls, bool isGold)
    {
        On(FarmPlot).SetResource((int)(On(FarmPlot).MaxStoredResource * share));
        LookAt(FarmPlot);
        Assert.Equal((calls, isGold), (BalloonOn(FarmPlot) is not null, BalloonOn(FarmPlot)?.isResFull ?? false));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_or_a_drag_collects_once_and_leaves_the_amount_fading(bool drags)
    {
        LookAt(FarmPlot);
        var place = Hand.Middle(BalloonOn(FarmPlot)!.SceneObject.Find("Icon")!);
        if (drags) Hand.Drag(place, new(80, 0), 0.1f);
        else Hand.Tap(place);
        Host.Step();

        Assert.Equal(On(FarmPlot).buildingId, Assert.Single(Sent.OfType<CSCollectBuilding>()).buildingId);
        Assert.Null(BalloonOn(FarmPlot));
        var amount = BalloonOn(FarmPlot, BalloonType.ResHarvestAnimation)!.SceneObject.Find<Text>("Text")!;
        Assert.Equal($"{On(FarmPlot).CurrentCollect}", amount.Value);
        Assert.InRange(ResourceHarvestManager.Instance.FlyingCount, 5, 10);

        Host.StepSeconds(2);
        Assert.Null(BalloonOn(FarmPlot, BalloonType.ResHarvestAnimation));
        Assert.Equal(0, ResourceHarvestManager.Instance.FlyingCount);
    }

    [Fact]
    public void Two_quick_taps_count_as_one()
    {
        LookAt(FarmPlot);
        var balloon = BalloonOn(FarmPlot)!;
        balloon.ClickBalloon(balloon.SceneObject);
        balloon.ClickBalloon(balloon.SceneObject);
        Assert.Single(Sent.OfType<CSCollectBuilding>());
    }

    [Theory]
    [InlineData(1.4f)]
    [InlineData(2.4f)]
    public void A_balloon_stays_over_its_building_at_any_zoom(float zoom)
    {
        Camera.SetScale(zoom);
        LookAt(MinePlot);
        var above = BalloonOn(MinePlot)!.Transform.WorldPosition - BuildingOn(MinePlot).Transform.WorldPosition;
        Assert.InRange(Vector2.Distance(above, new(0, 0.82f * zoom)), 0, 0.03f);
    }

    [Fact]
    public void A_workshop_calls_while_something_is_ready()
    {
        var camp = HomeModel.Instance.GetMaxLevelBuilding(eBuildingType.TrainingCamp)!;
        foreach (var isReady in (bool[])[true, false])
        {
            BuildingTipModel.Instance.SetFunctionBalloon(camp.buildingId, isReady);
            Host.StepSeconds(0.3f);
            Assert.Equal(isReady, BalloonOn(camp.gridId, BalloonType.Training) is not null);
        }
    }

    [Fact]
    public void A_watchtower_that_is_still_a_site_does_not_call()
    {
        LookAt(TowerPlot);
        Assert.NotNull(BalloonOn(TowerPlot, BalloonType.WatchtowerHarvest));
        MadeUpCity.Work(MadeUpCity.Put(TowerPlot, eBuildingType.Watchtower, level: 0), secondsLeft: 60);
        Host.StepSeconds(0.3f);
        Assert.Null(BalloonOn(TowerPlot, BalloonType.WatchtowerHarvest));
    }

    [Fact]
    public void The_gas_balloon_repairs_the_bus_after_a_tap()
    {
        var bus = Near.Find<Image>("Near_Bg/SchoolBus")!;
        var whole = bus.Sprite;
        bus.SetSprite(IconType.BuildingIcon, "building_bus_broken");
        LookAt(HallPlot);
        var station = new BuildingBalloonMgr(BuildingOn(HallPlot).Transform);
        station.CheckGasonline();
        Host.Settle();
        Host.StepSeconds(0.5f);

        Hand.Tap(station.GetGasBall()!.SceneObject.Find("Icon")!);
        Host.StepSeconds(1.2f);
        Assert.NotEqual(whole, bus.Sprite);
        Host.StepSeconds(0.5f);
        Assert.Equal(whole, bus.Sprite);
    }
}
