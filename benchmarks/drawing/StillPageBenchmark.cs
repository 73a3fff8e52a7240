using System.Numerics;
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>A crowded page on which only the figures move: what a frame costs when the player does nothing.</summary>
public sealed class StillPageBenchmark : WindowBenchmark
{
    private const int Cells = 100, ImagesInACell = 20, TextsInACell = 3, Figures = 20, Frames = 300;

    private static readonly string[] Heroes = ["Lirren", "Maud", "Basko", "Joss", "Vesna", "Nela", "Brunna", "Gorm", "Curla", "Tilli"];

    public override string Name => "still-page";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        using var assets = new PackedAssets(ContentFolders.Data);
        Build(assets);
        screen.Settle();

        // Without the window: what the driver does between two frames makes the next one up to three times as long, now more and now less.
        var step = Timing.Median(() => host.Step(), rounds: 601);
        var quads = Painter.Frame.Vertices.Count / 4;
        yield return Figure.AsQuick($"2,000 images, 300 texts, 20 figures: a frame ({quads} quads)", step, 0.119);
        yield return Figure.Within("  in the window, 99 of 100", Timing.NinetyNinthOf(screen.Time(Frames)), Felt.Frame);

        var allocated = new List<long>(Frames);
        screen.Run(() =>
        {
            allocated.Add(GC.GetTotalAllocatedBytes(precise: true));
            return allocated.Count == Frames;
        });
        var bytes = allocated[^1] - allocated[0];
        var calls = screen.DrawCalls;
        yield return new($"  allocated in {Frames} frames, drawing included", $"{bytes} B", "limit 0 B", bytes == 0);
        yield return new("  draw calls", $"{calls}", "limit 20", calls <= 20);
    }

    private static void Build(IAssetSource assets)
    {
        var icons = assets.Load<PictureSet>(AssetNames.PictureSets + "icons")!;
        var sprites = icons.Names.Select(icons.Find).ToArray();
        var page = new SceneObject("Page").Add<Canvas>().SceneObject.Add<RectMask>().Transform;
        for (var number = 0; number < Cells; number++)
        {
            var cell = Child(page, new(number % 10 * 106 - 477, number / 10 * 188 - 846), new(102, 184));
            cell.Add(new Image { Sprite = assets.Picture("theme/Paper") });
            for (var i = 1; i < ImagesInACell; i++)
            {
                var icon = Child(cell.Transform, new(i % 4 * 24 - 36, 76 - i / 4 * 22), new(24));
                icon.Add(new Image { Sprite = sprites[(number + i) % sprites.Length], Material = i == 1 ? Material.Grey : default });
            }

            for (var i = 0; i < TextsInACell; i++)
                Child(cell.Transform, new(0, -36 - i * 22), new(100, 24)).Add(new Text { Value = $"x{number * 37 + i}", FontSize = 22 });
            if (number % (Cells / Figures) != 0) continue;
            var figure = Child(cell.Transform, default, default);
            figure.Transform.Scale = new(0.2f);
            var path = AssetNames.Figures + Heroes[number / (Cells / Figures) % Heroes.Length];
            figure.Add(new Engine.Figure { Data = assets.Load<FigureData>(path) ?? throw new FileNotFoundException(path) });
        }
    }

    private static SceneObject Child(Transform parent, Vector2 position, Vector2 size)
    {
        var child = new SceneObject("Part", parent);
        child.Transform.LocalPosition = position;
        child.Transform.Size = size;
        return child;
    }
}
