/*
 * Times frames of the engine under three loads: copied figures, copied effects and running tweens.
 * Run hands each load to Frame as a delegate, and Frame builds a new host, asset source and page
 * for it, so no load is measured on top of another. The page is filled and settled before the
 * clock starts, and the figure is the median of 301 steps.
 */
using System.Numerics;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>Whole frames, up to the finished vertices, of the game's own figures and effects and of many tweens.</summary>
public sealed class MotionBenchmark : IBenchmark
{
    public string Name => "motion";

    public IEnumerable<Figure> Run()
    {
        yield return Figure.AsQuick("20 playing figures, a frame", Frame(Copies(20, AssetNames.Figures + "Aldo")), 0.017);
        yield return Figure.AsQuick("100 sparkling effects, a frame", Frame(Copies(100, AssetNames.Root + "EffectForUI/Sparkle")), 0.065);
        yield return Figure.AsQuick("2,000 tweens, a frame", Frame(Swing), 0.071);
    }

    private static Action<IAssetSource, Transform> Copies(int count, string path) => (assets, page) =>
    {
        var template = assets.Load<SceneObject>(path) ?? throw new FileNotFoundException($"{path} has not been built");
        // Ten to a row: copy 0 lies at (-400, -750), copy 19 at (320, -600) and copy 99 at (320,
        // 600).
        for (var i = 0; i < count; i++) template.Copy(page).Transform.LocalPosition = new(i % 10 * 80 - 400, i / 10 * 150 - 750);
    };

    private static void Swing(IAssetSource assets, Transform page)
    {
        for (var i = 0; i < 2000; i++) new SceneObject("Box", page).Transform.MoveLocal(new Vector2(i), 1).Repeat(yoyo: true);
    }

    private static Timing Frame(Action<IAssetSource, Transform> fill)
    {
        using var host = new Host();
        using var assets = new FolderAssets(ContentFolders.Sources!, ContentFolders.Rendered);
        fill(assets, new SceneObject("Page").Transform);
        host.Settle();
        return Timing.Median(() => host.Step(), rounds: 301);
    }
}
