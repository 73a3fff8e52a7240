using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>A benchmark that draws into a window: unless it says otherwise one of half the design size, as on a usual monitor.</summary>
public abstract class WindowBenchmark : IBenchmark
{
    public abstract string Name { get; }

    public bool NeedsScreen => true;

    protected virtual (int Width, int Height) Size => (Units.DesignWidth / 2, Units.DesignHeight / 2);

    public IEnumerable<Figure> Run()
    {
        try
        {
            using var host = new Host();
            using var screen = new GameScreen(host, Size);
            return [.. Run(host, screen)];
        }
        catch (NoSuitableGraphicsDeviceException)
        {
            return [new(Name, "not measured", "needs a screen", Met: false)];
        }
    }

    protected abstract IEnumerable<Figure> Run(Host host, GameScreen screen);
}
