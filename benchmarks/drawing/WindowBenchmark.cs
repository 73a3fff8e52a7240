using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>A benchmark that draws into a hidden window of half the design size, as the game does on a usual monitor.</summary>
public abstract class WindowBenchmark : IBenchmark
{
    public abstract string Name { get; }

    protected virtual HostOptions Options => new();

    public IEnumerable<Figure> Run()
    {
        try
        {
            using var host = new Host(Options);
            using var window = new NativeWindow((Units.DesignWidth / 2, Units.DesignHeight / 2));
            using var renderer = new Renderer(window.Device);
            Display.PixelsPerUnit = window.Measure().PixelsPerUnit;
            return [.. Run(host, window, renderer)];
        }
        catch (NoSuitableGraphicsDeviceException)
        {
            return [new(Name, "not measured", "needs a screen: try xvfb-run", Met: false)];
        }
    }

    protected abstract IEnumerable<Figure> Run(Host host, NativeWindow window, Renderer renderer);
}
