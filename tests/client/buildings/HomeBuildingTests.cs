namespace Tessaroon.Client.Tests;

public class HomeBuildingTests : ShellTest
{
    public HomeBuildingTests() : base(new MadeUpPlayer { Iron = 100_000 })
    {
        MadeUpCity.Grown(busy: false);
        ScreenManager.ShowScreen(ScreenType.HOME_SCREEN);
        Host.StepUntil(() => ScreenManager.IsOpen(ScreenType.HOME_SCREEN));

        // The people in the streets would take the taps that land on them.
        Stage.Find("PersonContainer")!.Active = false;
    }

    private static BuildingMgr Manager => ((ScreenHome)ScreenManager.GetScreen(ScreenType.HOME_SCREEN)!).GetBuildingMgr()!;

    [Fact]
    public void A_tap_brings_the_building_to_the_middle_and_marks_it()
    {
        Hand.Tap(PointOf(1003));
        Host.StepSeconds(2);
        Assert.Equal(Display.Width / 2f, PointOf(1003).X, 12f);
        Assert.True(On(1003).SceneObject.Find("Icon/Halo")!.Active);
        Assert.False(On(1003).SceneObject.Find("Icon/Appointment")!.Active);
    }

    [Fact]
    public void The_arrow_that_invites_an_upgrade_takes_a_tap_also_in_front_of_a_citizen()
    {
        var arrow = On(1003).SceneObject.Find("Icon/Mark/LevelImage/UpgradeImage")!;
        var citizen = new SceneObject("Touch", On(1003).Transform) { Tag = "person" };
        citizen.Add<Image>().Touchable = false;
        citizen.Transform.WorldPosition = arrow.Transform.WorldPosition;
        Hand.Tap(arrow);
        Host.StepSeconds(2);
        Assert.True(On(1003).SceneObject.Find("Icon/Halo")!.Active);
    }

    [Fact]
    public void A_building_with_its_hero_shows_no_badge_when_the_free_heroes_are_counted_anew()
    {
        var farm = On(1004);
        farm.buildingData!.heroId = MadeUpHeroes.Load()[0].ID;
        Host.StepSeconds(0.5f);
        HomeModel.Instance.CountFreeHeroes();
        Assert.True(farm.SceneObject.Find("Icon/Appointment/Image")!.ActiveInHierarchy);
        Assert.False(farm.SceneObject.Find("Icon/Appointment/RedDotItem")!.Active);
    }

    [Theory]
    [InlineData(0, 200, true)]
    [InlineData(-110, 0, true)]
    [InlineData(-130, 250, false)]
    [InlineData(150, 60, false)]
    public void Only_walls_and_yard_take_a_tap(float x, float y, bool isHit) =>
        Assert.Equal(isHit, On(1001).SceneObject.Find<Image>("Icon")!.Hits(new(x, y)));

    [Fact]
    public void Work_shows_scaffolding_and_a_countdown_and_ends_in_the_next_picture()
    {
        var farm = On(1013);
        Assert.True(farm.SceneObject.Find("Icon/Mark/LevelImage/UpgradeImage")!.Active);
        MadeUpCity.Work(farm.buildingData!, secondsLeft: 50);
        Host.StepSeconds(10.5f);

        // The countdown changes at the clock's whole seconds, and the set-up has ended somewhere within one.
        Assert.Contains(Stage.Find("CoolTime")!.Get<Text>()!.Value, (string[])["40s", "39s"]);
        Assert.True(farm.SceneObject.Find("Icon/BusyIcon")!.Active);
        Assert.False(On(1003).SceneObject.Find("Icon/Mark/LevelImage/UpgradeImage")!.Active);

        MadeUpCity.Finish(farm.buildingData!);
        Host.StepSeconds(0.5f);
        Assert.Null(Stage.Find("CoolTime"));
        Assert.Equal("building_farm_2", farm.SceneObject.Find<BuildingPicture>("Icon")!.Shown);
        Assert.Equal("5", farm.SceneObject.Find<Text>("Icon/Mark/LevelImage/LevelText")!.Value);
    }

    [Fact]
    public void Scaffolding_comes_and_goes_in_the_frame_in_which_the_server_says_so()
    {
        var farm = On(1004);
        var scaffolding = farm.SceneObject.Find("Icon/BusyIcon")!;
        var news = new Queue<Action>([() => MadeUpCity.Work(farm.buildingData!, secondsLeft: 50), () => MadeUpCity.Finish(farm.buildingData!)]);

        // Connections are read behind the bus, so an event that waits for its turn would be a frame late.
        RunTimer.Instance.OnLateUpdate += () =>
        {
            if (news.TryDequeue(out var message)) message();
        };
        Host.Step();
        Assert.True(scaffolding.Active);

        Host.Step();
        Assert.Equal((false, "building_farm_3"), (scaffolding.Active, farm.SceneObject.Find<BuildingPicture>("Icon")!.Shown));
    }

    [Theory]
    [InlineData(eBuildingType.Forge, true)]
    [InlineData(eBuildingType.HunterLodge, true)]
    [InlineData(eBuildingType.TrainingCamp, true)]
    [InlineData(eBuildingType.College, true)]
    [InlineData(eBuildingType.ArtifactFurnace, false)]
    public void A_plate_calls_where_there_is_something_to_do(eBuildingType type, bool calls)
    {
        Host.StepSeconds(1);
        var building = On(HomeModel.Instance.GetMaxLevelBuilding(type)!.gridId);
        Assert.Equal(calls, building.SceneObject.Find("Icon/Mark/FunctionText")!.Active);
    }

    [Theory]
    [InlineData(eBuildingType.Forge, WindowType.Window_BuildCraft)]
    [InlineData(eBuildingType.TrainingCamp, WindowType.Window_BuildTrain)]
    [InlineData(eBuildingType.College, WindowType.WINDOW_HEROLIST)]
    public void The_sign_of_an_idle_workshop_leads_where_it_says(eBuildingType type, int window)
    {
        Host.StepSeconds(1);
        Hand.Tap(On(HomeModel.Instance.GetMaxLevelBuilding(type)!.gridId).SceneObject.Find("Icon/Mark/FunctionText")!);
        Host.StepSeconds(2);
        Assert.Equal((true, false), (WindowManager.IsOpen(window), WindowManager.IsOpen(WindowType.Window_BuildingOperate)));
    }

    [Fact]
    public void After_a_long_press_two_buildings_change_places()
    {
        var farm = On(1004);
        var pantry = On(1003);
        Hand.Press(PointOf(1004));
        Host.StepSeconds(1.5f);
        Hand.Release();
        Hand.Tap(PointOf(1001));
        Hand.Tap(PointOf(1003));
        var request = Assert.IsType<CSBuildingRelocate>(Assert.Single(Sent));

        // The answer comes in the middle of a second tap.
        Hand.Press(PointOf(1003));
        HomeModel.Instance.SCBuildingRelocate(
            new() { fromBuildingId = request.buildingId, toBuildingId = request.targetBuildingId, success = true });
        Hand.Release();
        Assert.Single(Sent);
        Host.StepSeconds(0.2f);
        Assert.Equal((1003, 1004), (farm.homeGrid!.gridId, pantry.homeGrid!.gridId));
        Assert.Equal(Material.Normal, pantry.SceneObject.Find<Image>("Icon")!.Material);
    }

    [Fact]
    public void A_building_that_has_changed_places_with_one_that_is_gone_arrives_all_the_same()
    {
        var farm = On(1004);
        HomeModel.Instance.SCBuildingRelocate(new() { fromBuildingId = farm.buildingData!.buildingId, toBuildingId = 4711, success = true });
        Assert.NotEqual(Vector2.One, farm.SceneObject.Find("Icon")!.Transform.Scale);
    }

    [Fact]
    public void An_unknown_row_or_plot_spoils_only_its_own_building()
    {
        HomeModel.Instance.SetBuilding(new() { id = 1022, buildingId = 77, confId = 123_456 });
        HomeModel.Instance.SetBuilding(new() { id = 4711, buildingId = 78, confId = 601 });
        MadeUpCity.Put(1004, eBuildingType.Farm, level: 2);
        Host.StepSeconds(1);

        Assert.Contains("123456", Assert.Single(TakeErrors()));
        Assert.Equal("?", On(1022).SceneObject.Find<Text>("Icon/Mark/LevelImage/LevelText")!.Value);
        Assert.Null(Manager.GetBuilding(78));
        Assert.Equal("building_farm_1", On(1004).SceneObject.Find<BuildingPicture>("Icon")!.Shown);
    }

    private static HomeBuilding On(int plot) => Manager.GetBuilding(HomeModel.Instance.GetBuildingByGId(plot)!.buildingId)!;

    private static Vector2 PointOf(int plot) => Display.WorldToScreen(On(plot).mTransform.WorldPosition);
}
