using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>A window of 200 objects out of the real theme, from the call that copies its template to the finished vertices.</summary>
public sealed class TemplateBenchmark : IBenchmark
{
    private const string Xml = """
        <Window title="Bag" paper="{PaperTopWithTabs}">
          <Tabs><Repeat each="All Goods Boosts"><Tab isOn="{i == 0}">{item}</Tab></Repeat></Tabs>
          <ScrollView cell="168" fill="48 270 48 250">
            <Repeat count="41"><ItemCell icon="icons/Gem" quality="{i > 19 ? 4 : 2}" amount="{n * 7}"/></Repeat>
          </ScrollView>
          <PayButton left="64" bottom="46" price="240">Finish now</PayButton>
          <Button right="64" bottom="66" icon="icons/Key">Use</Button>
        </Window>
        """;

    public string Name => "templates";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        using var assets = new PackedAssets(ContentFolders.Data);
        var canvas = new SceneObject("Canvas").Add<Canvas>().Transform;
        var template = Template.Parse(Xml, "Bag.xml", assets)!;
        var before = Stage.ObjectCount;
        var window = template.Copy(canvas);
        host.Settle();
        var (objects, vertices) = (Stage.ObjectCount - before, Painter.Frame.Vertices.Count);

        // The second opening still runs code that the runtime has not optimised yet, as it does for a player.
        var second = OpenAgain();
        var later = Enumerable.Range(0, 200).Select(_ => OpenAgain()).OrderBy(timing => timing.Milliseconds).ToArray();
        return
        [
            Figure.Within($"{objects} objects, second opening", second, 4),
            Figure.Within($"{objects} objects, later openings: the median", later[later.Length / 2], 4),
            Figure.Within($"{objects} objects, later openings: the longest of {later.Length}", later[^1], 4),
            Figure.Within("reading their template", Timing.Median(() => Template.Parse(Xml, "Bag.xml", assets)), 16),
        ];

        Timing OpenAgain()
        {
            window.DestroyNow();
            host.StepFrames(10);
            return Timing.Once(() =>
            {
                window = template.Copy(canvas);
                do host.Step();
                while (Painter.Frame.Vertices.Count < vertices);
            });
        }
    }
}
