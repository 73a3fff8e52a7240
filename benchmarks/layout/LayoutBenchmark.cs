using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>A page of 200 objects in 51 nested groups, laid out anew for another width.</summary>
public sealed class LayoutBenchmark : IBenchmark
{
    public string Name => "layout";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        var page = new SceneObject("Page");
        page.Add(new VerticalLayout { ControlsWidth = true, ControlsHeight = true, ExpandsWidth = true, Spacing = 12 });
        page.Add(new FitContent { FitsHeight = true });
        for (var i = 0; i < 50; i++)
        {
            var row = new SceneObject("Row", page.Transform);
            row.Add(new HorizontalLayout { ControlsWidth = true, Padding = new(16), Alignment = Alignment.Left });
            for (var k = 0; k < 3; k++)
                new SceneObject("Cell", row.Transform).Add(new LayoutItem { PreferredWidth = 120, FlexibleWidth = k });
        }

        var width = 1000;
        var anew = Timing.Median(() =>
        {
            width = width == 1000 ? 936 : 1000;
            page.Transform.Width = width;
            Layout.RebuildNow(page.Transform);
        });
        yield return Figure.AsQuick("200 objects laid out anew", anew, 0.035);
    }
}
