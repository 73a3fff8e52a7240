using System.Numerics;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>Both recycling lists with 10,000 rows, moving by a row in every frame.</summary>
public sealed class ListBenchmark : IBenchmark
{
    private const int Rows = 10_000;
    private const int Frames = 1000;

    public string Name => "lists";

    public IEnumerable<Figure> Run() => [Scroll("grid of equal cells", Grid), Scroll("rows of mixed heights", Mixed)];

    private static Figure Scroll(string what, Func<Transform, ScrollView> build)
    {
        using var host = new Host();
        var view = new SceneObject("View", new SceneObject("Canvas").Add<Canvas>().Transform);
        view.Transform.Size = new(1000, 1700);
        view.Add<RectMask>();
        var content = new SceneObject("Content", view.Transform).Transform;
        content.Place(Vector2.UnitY, Vector2.One, new(0.5f, 1), default, default);
        var list = view.Add(build(content));

        Move();
        var all = Timing.Once(Move);
        var measured = $"{all.Milliseconds / Frames:0.000} ms a frame, {all.AllocatedBytes} bytes in {Frames:N0} frames";
        return new($"10,000 rows scroll: {what}", measured, "no allocation", all.AllocatedBytes == 0);

        void Move()
        {
            for (var frame = 0; frame < Frames; frame++)
            {
                list.Shift(new(0, 150));
                host.Step();
            }
        }
    }

    private static ScrollView Grid(Transform content)
    {
        content.SceneObject.Add(new GridLayout { CellSize = new(150), Constraint = GridConstraint.FixedColumns, ConstraintCount = 5 });
        content.SceneObject.Add(new FitContent { FitsHeight = true });
        var list = new ScrollViewLoop { Content = content, ChildSize = new(150), GroupSize = 5, MaxCount = 5 * Rows };
        list.OnUpdateItem = (index, cell) => cell.Get<Image>()!.Colour = new(index % 7 / 7f, 1, 1);
        list.CreateCells(new SceneObject("Cell").Add<Image>().SceneObject);
        list.InitScrollView();
        return list;
    }

    private static ScrollView Mixed(Transform content)
    {
        new SceneObject("Item", content).Add<Image>().Transform.Size = new(1000, 150);
        var list = new RecyclingList { Content = content };
        list.Init(Rows, (from, index) =>
        {
            var row = from.NewItem();
            row.Transform.Height = 100 + index % 3 * 50;
            return row;
        });
        return list;
    }
}
