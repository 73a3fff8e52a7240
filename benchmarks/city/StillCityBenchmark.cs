using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>The grown city with all its walkers and balloons: what it costs to open, to look at, to harvest and to drag.</summary>
public sealed class StillCityBenchmark : WindowBenchmark
{
    private const int Balloons = 30;

    public override string Name => "city";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        Shell.Boot();
        CityScenes.MakeUpGrownCity();

        // The first city is built piece by piece during the login, which "start" measures. Later ones are not.
        Open(host);
        host.Settle();
        ScreenManager.HideAllScreen(dispose: true, containInActive: true);
        host.Settle();
        yield return Figure.Within("the longest frame while the city is built anew in one go", Open(host), Felt.Standstill);

        // Each walker has to show each side once, for its pose to exist.
        host.Settle();
        host.StepSeconds(240);
        host.Settle();
        var walkers = Stage.Find("PersonContainer")!.Transform.ChildCount;
        var balloons = RaiseBalloons(host);
        CityTools.FillTheSky();
        host.Settle();
        host.StepSeconds(7);
        var still = Timing.Median(() => host.Step(), rounds: 601);
        var quads = Painter.Frame.Vertices.Count / 4;
        yield return Figure.AsQuick(
            $"a frame with {walkers} walkers, {balloons} balloons, birds and dragon ({quads} quads)", still, 0.405);
        yield return new("  allocated in it", $"{still.AllocatedBytes} B", "limit 0 B", still.AllocatedBytes == 0);

        var drawn = Timing.NinetyNinthOf(screen.Time(300));
        yield return Figure.Within($"  in the window, with {screen.DrawCalls} draw calls, 99 of 100", drawn, Felt.Frame);

        var hall = HomeModel.Instance.StrongholdData!.buildingId;
        NotificationManager.Instance.Notify(ApplicationCMD.SHOW_BUILD_OPERATE, hall);
        var harvesting = Timing.Median(() => Harvest(host), rounds: 601);
        var flying = ResourceHarvestManager.Instance.FlyingCount;
        yield return Figure.AsQuick($"a frame with a ring open and {flying} goods in the air", harvesting, 0.41);

        var hand = new Hand(host);
        hand.Press(Display.Size / 2);
        var dragged = Timing.Median(() => hand.MoveTo(hand.Position + new System.Numerics.Vector2(-1, 1)), rounds: 301);
        yield return Figure.AsQuick("a frame while it is dragged", dragged, 0.65);
    }

    /// <summary>The city has fewer plots than that, so beside the balloons of its full stocks stand further ones.</summary>
    private static int RaiseBalloons(Host host)
    {
        var buildings = HomeModel.Instance.GetBuildings();
        foreach (var maker in buildings.Where(each => each.IsResBuilding)) maker.SetResource(maker.MaxStoredResource);
        host.StepSeconds(1);
        var container = Stage.Find("BuildingBalloonContainer")!.Transform;
        var plots = Stage.Find("ScenePos")!.Transform;
        for (var index = 0; index < Balloons && Shown() < Balloons; index++)
        {
            var farm = HomeModel.Instance.GetMaxLevelBuilding(eBuildingType.Farm);
            var plot = plots.Children[index];
            BuildingBalloon.Create()?.SetData(farm, BalloonType.ResHarvest, IconType.Token, "icon_resource_food", plot, default);
        }

        host.Settle();
        host.StepSeconds(1);
        return Shown();

        int Shown() => container.Children.ToArray().Count(balloon => balloon.SceneObject.Active);
    }

    /// <summary>Three full farms a second, which is as fast as anybody taps.</summary>
    private static void Harvest(Host host)
    {
        if (Time.FrameCount % 20 == 0) ResourceHarvestManager.Instance.Play(eHarvestTarget.MainFood, 1000, null, default, 10);
        host.Step();
    }

    private static Timing Open(Host host)
    {
        List<Timing> frames = [Timing.Once(() => ScreenManager.ShowScreen(ScreenType.HOME_SCREEN))];
        while (frames.Count < 60 || !ScreenManager.IsOpen(ScreenType.HOME_SCREEN))
        {
            frames.Add(Timing.Once(() => host.Step()));
            Thread.Sleep(5);
        }

        return Timing.LongestOf(frames);
    }
}
