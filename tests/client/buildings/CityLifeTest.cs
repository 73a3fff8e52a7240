namespace Tessaroon.Client.Tests;

/// <summary>A test in the open, grown city of a made-up player, whose requests are kept and not answered.</summary>
public abstract class CityLifeTest : CityTest
{
    protected const int FarmPlot = 1004, MinePlot = 1009, HallPlot = 1001, TowerPlot = 1002;

    private readonly ScreenHome screen;

    protected CityLifeTest()
    {
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown(busy: false);
        screen = Open();
    }

    protected static HomeBuildingData On(int plot) => HomeModel.Instance.GetBuildingByGId(plot)!;

    protected static SceneObject RootOf(int window) => ((UIWindow)WindowManager.GetWindow(window)!).ViewRoot!;

    protected HomeBuilding BuildingOn(int plot) => screen.GetBuildingMgr()!.GetBuilding(On(plot).buildingId)!;

    protected BuildingBalloon? BalloonOn(int plot, BalloonType type = BalloonType.ResHarvest) =>
        BuildingOn(plot).balloonMgr.GetBalloon(type);

    protected void LookAt(int plot)
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_GRID, plot, false);
        Host.StepSeconds(0.6f);
    }
}
