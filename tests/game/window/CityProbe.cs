namespace Tessaroon.Game.Tests;

/// <summary>Writes a line whenever something changes that a player would see in the city. It only looks.</summary>
internal sealed class CityProbe : Component
{
    public const string Option = "--probe";

    private const int PlotOfHall = 1001;

    private readonly Dictionary<string, string> told = [];
    private Vector2 hallBefore;

    /// <summary>With <see cref="Option"/> among them, the game that is about to start gets the probes.</summary>
    public static string[] TakeOption(string[] arguments)
    {
        if (arguments.Contains(Option))
        {
            MainThread.Post(new Lifetime(), () =>
            {
                var probes = new SceneObject("Probes");
                probes.Add<CityProbe>();
                probes.Add<RoadProbe>();
            });
        }

        return [.. arguments.Where(each => each != Option)];
    }

    protected override void OnFrame()
    {
        Tell("paused", $"{Host.Current.IsPaused}");
        if (!ScreenManager.IsOpen(ScreenType.HOME_SCREEN) || TitleCurtain.IsShown) return;
        var buildings = HomeModel.Instance.GetBuildings().Select(each => $"{each.config?.sn}@{each.gridId}").Order();
        Tell("city", $"{PlayerModel.Instance.ID} founded {PlayerModel.Instance.createTime} {string.Join(' ', buildings)}");
        Tell("ring", $"{WindowManager.IsOpen(WindowType.Window_BuildingOperate)}");
        Tell("toast", $"{Toast.Instance.Shown is not null}");

        // In pixels of the window, and only at rest.
        var plot = ((ScreenHome)ScreenManager.GetScreen(ScreenType.HOME_SCREEN)!).GetBuildingMgr()!.GetGrid(PlotOfHall)!;
        var point = Hand.Middle(plot.mTransform.SceneObject);
        var hall = new Vector2(point.X, Display.Height - point.Y) * Display.PixelsPerUnit;
        if (hall == hallBefore) Tell("hall", $"{hall.X:f0} {hall.Y:f0}");
        hallBefore = hall;
    }

    private void Tell(string what, string value)
    {
        if (told.GetValueOrDefault(what) != value) Console.WriteLine($"{what} {told[what] = value}");
    }
}
