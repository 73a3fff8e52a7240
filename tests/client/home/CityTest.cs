/*
 * Opens the city and looks up the camera and near group anew on each access, so that they follow a
 * reopened city; both need Open first.
 */
namespace Tessaroon.Client.Tests;

/// <summary>A test with the shell booted, which opens the real city.</summary>
public abstract class CityTest : ShellTest
{
    protected static ScreenMoveCtl Camera => GlobalConstants.ScreenMoveCtl!;
    protected static SceneObject Near => Camera.TargetTf.SceneObject.Find("NearGroup")!;

    /// <summary>
    /// Sets the point as given, even beyond the range.
    /// </summary>
    protected static void Jump(Vector2 point)
    {
        Camera.Point = point;
        Camera.UpdatePosition(false, false);
    }

    protected static Vector2 ScreenPointOf(Vector2 place) => Camera.TargetTf.LocalToScreen(Lattice.ToMap(place));

    protected ScreenHome Open()
    {
        var screen = (ScreenHome)ScreenManager.Navigator.ShowWindowNow(ScreenType.HOME_SCREEN, null)!;
        Host.Step();
        return screen;
    }
}
