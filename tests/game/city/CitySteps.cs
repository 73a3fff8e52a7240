namespace Tessaroon.Game.Tests;

/// <summary>The ways to a building of the city, for the tests of every feature that has one.</summary>
internal static class CitySteps
{
    public static HomeBuilding BuildingOn(int plot) => Stage.FindAll<HomeBuilding>().Single(each => each.buildingData?.gridId == plot);

    public static BuildingBalloon? BalloonOn(int plot, BalloonType type) => BuildingOn(plot).balloonMgr.GetBalloon(type);

    /// <summary>Where a tap goes to the building, not to its sign and to nothing that floats above it.</summary>
    public static Vector2 YardOf(int plot) => BuildingOn(plot).Transform.LocalToScreen(new(0, 20));

    /// <summary>Moves the city until the plot is in the middle.</summary>
    public static void LookAt(this TestPlayer player, int plot)
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_GRID, plot, false);
        player.Wait(0.6f);
    }

    /// <summary>Taps a building and then an option of its ring, such as "Btn_Upgrade".</summary>
    public static void ChooseInRing(this TestPlayer player, int plot, string option)
    {
        player.LookAt(plot);
        player.Tap(YardOf(plot));
        player.Tap(option);
    }

    public static void TapBalloon(this TestPlayer player, int plot, BalloonType type)
    {
        player.LookAt(plot);
        player.Tap(BalloonOn(plot, type)!.SceneObject.Find("Icon")!);
    }
}
