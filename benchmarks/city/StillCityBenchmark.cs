using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>The grown city with all its walkers: what it costs to open, to look at and to drag.</summary>
public sealed class StillCityBenchmark : WindowBenchmark
{
    public override string Name => "city";

    protected override HostOptions Options => new() { PackagedFolder = ContentFolders.Data };

    protected override IEnumerable<Figure> Run(Host host, NativeWindow window, Renderer renderer)
    {
        Shell.Boot();
        CityScenes.MakeUpGrownCity();
        var opening = Timing.Once(() => ScreenManager.Navigator.ShowWindowNow(ScreenType.HOME_SCREEN, null));
        yield return Figure.Within("the first opening", opening, 100);

        // Each walker has to show each side once, for its pose to exist.
        host.Settle();
        host.StepSeconds(240);
        host.Settle();
        var walkers = Stage.Find("PersonContainer")!.Transform.ChildCount;
        var still = Timing.Median(() => host.Step(), rounds: 601);
        yield return Figure.Within($"a frame with {walkers} walkers ({Painter.Frame.Vertices.Count / 4} quads)", still, 2);
        yield return new("  allocated in it", $"{still.AllocatedBytes} B", "limit 0 B", still.AllocatedBytes == 0);

        var hand = new Hand(host);
        hand.Press(Display.Size / 2);
        var dragged = Timing.Median(() => hand.MoveTo(hand.Position + new System.Numerics.Vector2(-1, 1)), rounds: 301);
        yield return Figure.Within("a frame while it is dragged", dragged, 2);

        var drawn = Timing.Median(() =>
        {
            renderer.Draw(Painter.Frame, window.Measure());
            window.Device.Present();
        });
        yield return new("  drawn by the driver", $"{drawn}, {renderer.DrawCalls} calls", "limit 40 calls", renderer.DrawCalls <= 40);
    }
}
