/*
 * Measures how long a registered window takes to reopen, and whether 1,000 openings leave objects
 * or memory behind. The first opening sets the vertex count that Cycle later waits for. Cycle
 * expects the window to be open and leaves it open, so calls can follow one another and both
 * readings of objects and memory see the same state.
 */
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>A window of 200 objects through the navigator, from the call that asks for it to its finished vertices.</summary>
public sealed class NavigatorBenchmark : IBenchmark
{
    private const int Id = 100, Cycles = 1000;
    private const string Template = "Developer/Crowded";

    public string Name => "windows";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        Shell.Boot();
        WindowManager.RegistWindow<UIWindow>(Id, Template, Template, hasModal: true);
        WindowManager.ShowWindow(Id);
        host.StepUntil(() => WindowManager.IsOpen(Id));
        host.Settle();
        var vertices = Painter.Frame.Vertices.Count;
        var size = WindowManager.GetWindow(Id)!.ViewRoot!.GetAllBelow<Graphic>(inactiveToo: true).Count;

        var early = Cycle(dispose: true);
        // The starting values are read after the second opening, so what is only made once does
        // not count as growth.
        var objects = Stage.ObjectCount;
        var memory = GC.GetTotalMemory(forceFullCollection: true);
        var milliseconds = new double[Cycles];
        for (var i = 0; i < Cycles; i++) milliseconds[i] = Cycle(dispose: true).Milliseconds;
        var moreObjects = Stage.ObjectCount - objects;
        var moreMemory = (GC.GetTotalMemory(forceFullCollection: true) - memory) / 1000;
        Array.Sort(milliseconds);
        return
        [
            Figure.Within($"{size} graphics, built anew, second opening", early, Felt.Jerk),
            Figure.Within("the same, 99 of 100 openings", early with { Milliseconds = milliseconds[Cycles * 99 / 100] }, Felt.Jerk),
            Figure.AsQuick("opening a closed one again", Timing.Median(() => Cycle(dispose: false)), 0.06),
            new($"{Cycles:N0} cycles, live objects", $"{moreObjects:+0;-0}", "none more", moreObjects <= 0),
            new($"{Cycles:N0} cycles, memory", $"{moreMemory:+0;-0} kB", "less than one window, 200 kB", moreMemory < 200),
        ];

        Timing Cycle(bool dispose)
        {
            WindowManager.HideWindow(Id, dispose);
            // Without this untimed step the vertices of the closed window could still satisfy the
            // wait below.
            host.Step();
            return Timing.Once(() =>
            {
                WindowManager.ShowWindow(Id);
                do host.Step();
                while (Painter.Frame.Vertices.Count < vertices);
            });
        }
    }
}
