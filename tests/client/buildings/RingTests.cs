using static Tessaroon.Client.eBuildSelect;

namespace Tessaroon.Client.Tests;

public sealed class RingTests : CityLifeTest
{
    private const int Ring = WindowType.Window_BuildingOperate;

    public enum Doing { Nothing, Filling, Growing, Crafting }

    [Theory]
    [InlineData(eBuildingType.Farm, Doing.Nothing, new[] { Info, Upgrade })]
    [InlineData(eBuildingType.Farm, Doing.Filling, new[] { Info, Collect, Upgrade })]
    [InlineData(eBuildingType.Farm, Doing.Growing, new[] { Info, BuildingSpeedUp })]
    [InlineData(eBuildingType.Watchtower, Doing.Growing, new[] { Watchtower, Info, BuildingSpeedUp })]
    [InlineData(eBuildingType.Forge, Doing.Nothing, new[] { Info, Forge, Upgrade })]
    [InlineData(eBuildingType.Forge, Doing.Crafting, new[] { Info, Forge, FunctionSpeedUp })]
    [InlineData(eBuildingType.BattleResearchLab, Doing.Crafting, new[] { Info, ZombieIncubate, Upgrade })]
    [InlineData(eBuildingType.College, Doing.Nothing, new[] { Info, TalentBreakUp, Talent, HeroDispatch, Upgrade })]
    public void A_building_offers_what_it_can_do(eBuildingType type, Doing doing, eBuildSelect[] options)
    {
        var building = MadeUpCity.Put(1022, type, level: 1, stock: doing == Doing.Filling ? 5 : 0);
        if (doing == Doing.Growing) MadeUpCity.Work(building, secondsLeft: 60);
        if (doing == Doing.Crafting) BuildingTipModel.Instance.SetFunctionTime(building.buildingId, 60, 60, 60, "", null);
        Assert.Equal(options, RingOptions.Of(building));
    }

    [Theory]
    [InlineData(eBuildingType.FoodStorage, 9)]
    [InlineData(eBuildingType.House, 4)]
    public void A_building_that_has_come_to_its_end_can_become_its_better_kind_under_the_same_City_Hall(eBuildingType type, int level)
    {
        MadeUpCity.Put(1001, eBuildingType.Stronghold, level);
        var building = MadeUpCity.Put(1003, type, level);
        Assert.Equal([Info, Convert1], RingOptions.Of(building));

        // The arrow promises an upgrade, however much the player could spend on a conversion.
        SCAccountHandler.OnSCHumanUpdate(new() { human = new() { food = 1_000_000, iron = 1_000_000 } });
        Host.StepSeconds(0.5f);
        Assert.False(BuildingOn(1003).SceneObject.Find("Icon/Mark/LevelImage/UpgradeImage")!.Active);
    }

    [Fact]
    public void Every_button_that_is_shown_leads_to_a_window_that_the_game_has()
    {
        var tried = new HashSet<eBuildSelect> { Collect };
        foreach (var record in HomeModel.Instance.GetBuildings())
        {
            foreach (var option in RingOptions.Of(record).Where(tried.Add))
            {
                if (Buttons(Select(record.gridId)).Find(button => button.Name == $"Btn_{option}") is not { } shown) continue;
                shown.Click();
                Await(RingOptions.WindowOf(option)!.Value);
                Assert.False(WindowManager.IsOpen(Ring));
                WindowManager.HideAllWindow();
                Host.StepSeconds(0.1f);
            }
        }

        Assert.Superset(new HashSet<eBuildSelect> { Info, Upgrade, Convert1, Watchtower, Talent }, tried);
    }

    [Fact]
    public void A_tap_opens_the_ring_and_its_collect_button_ends_the_selection()
    {
        LookAt(FarmPlot);
        Hand.Tap(BuildingOn(FarmPlot).Transform.LocalToScreen(default));
        var ring = Await(Ring);
        Assert.Equal(("Farm", "Lv9"), (TextOf(ring, "NameBg/BuildingName"), TextOf(ring, "LevelBg/BuildingName")));
        Assert.Equal(On(FarmPlot), HomeModel.Instance.operateBuildingData);

        var leftmost = Buttons(ring).MinBy(button => button.Transform.WorldPosition.X)!;
        Assert.Equal("Btn_Collect", leftmost.Name);
        Hand.Tap(leftmost.SceneObject);
        Assert.Single(Sent.OfType<CSCollectBuilding>());
        Assert.Equal((false, null), (WindowManager.IsOpen(Ring), HomeModel.Instance.operateBuildingData));
    }

    [Fact]
    public void Selecting_another_building_lets_go_of_the_first()
    {
        Select(FarmPlot);
        Select(MinePlot);
        Assert.Equal((false, true), (IsBright(FarmPlot), IsBright(MinePlot)));
        Hand.Strike(Key.Escape);
        Host.StepSeconds(0.1f);
        Assert.False(IsBright(MinePlot));
    }

    [Fact]
    public void The_ring_of_a_building_that_a_conversion_has_removed_closes()
    {
        Select(FarmPlot);
        HomeModel.Instance.SCBackupBuildingUpdate(new() { del = On(FarmPlot).buildingId });
        Host.StepSeconds(0.1f);
        Assert.Equal((false, null), (WindowManager.IsOpen(Ring), HomeModel.Instance.operateBuildingData));
    }

    [Fact]
    public void The_price_of_hurrying_falls_while_the_ring_is_open_and_is_asked_for_first()
    {
        MadeUpCity.Work(On(HallPlot), On(HallPlot).config!.upgradeTime);
        var ring = Select(HallPlot);
        var before = On(HallPlot).JumpCDGem;
        Host.Step(On(HallPlot).config!.upgradeTime / 2);
        Host.Step();
        Assert.InRange(On(HallPlot).JumpCDGem, 1, before - 1);
        Assert.EndsWith($" {On(HallPlot).JumpCDGem}", TextOf(ring, "Btn_BuildingSpeedUp/CostBg/CostText"));

        Hand.Tap(ring.Find("Container/Btn_BuildingSpeedUp")!);
        Await(WindowType.Window_TwiceTokenConfirm);
        Assert.Empty(Sent.OfType<CSCompleteBuildingWorker>());
    }

    [Theory]
    [InlineData(1.4f, 520, 900)]
    [InlineData(2.4f, -520, 900)]
    [InlineData(2.4f, 520, -940)]
    public void The_ring_of_a_building_at_the_edge_stays_on_the_screen(float zoom, float x, float y)
    {
        Camera.SetScale(zoom);
        LookAt(TowerPlot);
        var ring = Select(TowerPlot);
        Camera.TargetTf.LocalPosition += new Vector2(x, y);
        Host.Step();
        var screen = new Rect(-Display.Size / 2, Display.Size / 2);
        foreach (var bounds in ring.GetAllBelow<Graphic>().Select(graphic => graphic.Transform.BoundsIn(null)))
            Assert.Equal(bounds, bounds.Intersect(screen));
    }

    [Fact]
    public void A_countdown_stays_readable_under_the_name_of_its_building_and_gives_way_to_the_ring_of_another()
    {
        MadeUpCity.Work(On(HallPlot), secondsLeft: 5040);
        Camera.SetScale(0.1f);
        Host.Step();
        var countdown = LayerManager.GetLayerContainer(LayerType.ScreenLayer).SceneObject
            .Find("ScreenContainer/BuildingTimeContainer")!.Transform.Children[0];
        var hiding = 0;
        foreach (var building in HomeModel.Instance.GetBuildings())
        {
            var parts = Select(building.gridId).GetAllBelow<Image>();
            Host.StepSeconds(0.5f);
            if (building == On(HallPlot)) Assert.True(countdown.SceneObject.Active);
            if (!countdown.SceneObject.Active) hiding++;
            else Assert.DoesNotContain(parts, part => part.Transform.BoundsIn(null).Overlaps(countdown.BoundsIn(null)));
        }

        Assert.InRange(hiding, 1, HomeModel.Instance.GetBuildings().Count / 2);
        WindowManager.HideWindow(Ring);
        Host.Step();
        Assert.True(countdown.SceneObject.Active);
    }

    [Fact]
    public void The_way_from_an_upgrade_that_waits_for_the_hall_ends_at_its_ring()
    {
        BuildingWindowScenes.ShowPage(MadeUpCity.Put(1004, eBuildingType.Farm, level: 15), upgrade: true);
        Hand.Tap(Await(WindowType.Window_BuildingUpGrade).Search("Rect_NeedMainCity")!.Find("Way")!);
        Host.StepSeconds(3);
        Assert.Equal((Ring, HomeModel.Instance.StrongholdData), (WindowManager.CurrentWindow, HomeModel.Instance.operateBuildingData));
    }

    [Fact]
    public void A_window_that_was_opened_during_the_glide_gets_no_ring_on_top()
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_BUILDING, On(1021).buildingId);
        WindowManager.Navigator.ShowWindowNow(WindowType.Window_WatchTower);
        Host.StepSeconds(2);
        Assert.Equal((WindowType.Window_WatchTower, null), (WindowManager.CurrentWindow, HomeModel.Instance.operateBuildingData));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_drag_that_begins_during_the_glide_gets_no_ring(bool hasJustArrived)
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_BUILDING, On(1021).buildingId);
        if (hasJustArrived) Host.StepUntil(() => WindowManager.IsActive(Ring));
        Hand.Drag(Display.Size / 2, new(90, 60));
        Host.StepSeconds(2);
        Assert.Equal((false, null), (WindowManager.IsOpen(Ring), HomeModel.Instance.operateBuildingData));
    }

    [Fact]
    public void A_tap_on_the_ground_during_the_glide_gets_no_ring()
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_BUILDING, On(1021).buildingId);
        Hand.Tap(Display.Size * new Vector2(0.5f, 0.4f));
        Host.StepSeconds(2);
        Assert.Equal((false, null), (WindowManager.IsOpen(Ring), HomeModel.Instance.operateBuildingData));
    }

    [Fact]
    public void A_celebration_that_has_run_out_is_not_taken_from_the_next_building()
    {
        BuildingOn(FarmPlot).buildingEffectMgr.SetBuildDoneEffect();
        Host.StepSeconds(5);
        BuildingOn(MinePlot).buildingEffectMgr.SetBuildDoneEffect();
        BuildingOn(FarmPlot).HideScreen();
        Assert.Equal((false, true), (IsCelebrated(FarmPlot), IsCelebrated(MinePlot)));
    }

    private static List<GameButton> Buttons(SceneObject ring) => ring.GetAllBelow<GameButton>();

    private static string TextOf(SceneObject ring, string path) => ring.Find<Text>($"Container/{path}")!.Value;

    private bool IsBright(int plot) => BuildingOn(plot).SceneObject.Find<Image>("Icon")!.Material != Material.Normal;

    private bool IsCelebrated(int plot) => BuildingOn(plot).SceneObject.GetBelow<EffectObject>() is not null;

    private SceneObject Select(int plot)
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SHOW_BUILD_OPERATE, On(plot).buildingId);
        return Await(Ring);
    }
}
