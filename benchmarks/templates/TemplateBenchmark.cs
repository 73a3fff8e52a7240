/*
 * Opens one window again and again from a parsed template and times it until its vertices are
 * there. The first copy is not reported; it supplies the number of objects and the number of
 * vertices at which a later copy counts as finished. OpenAgain shares the variable window with
 * Run: each call destroys the copy that the previous one left and puts its own there.
 */
using Tessaroon.Engine;
using Tessaroon.Screen;

namespace Tessaroon.Benchmarks;

/// <summary>A window of 200 objects out of the real theme, from the call that copies its template to the finished vertices.</summary>
public sealed class TemplateBenchmark : WindowBenchmark
{
    /// <summary>
    /// The string is not interpolated, so the braces reach the template parser as they stand.
    /// </summary>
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

    public override string Name => "templates";

    protected override IEnumerable<Figure> Run(Host host, GameScreen screen)
    {
        using var assets = new PackedAssets(ContentFolders.Data);
        var canvas = new SceneObject("Canvas").Add<Canvas>().Transform;
        var template = Template.Parse(Xml, "Bag.xml", assets)!;
        // Counted after the canvas is made, so that the difference holds the window's objects
        // alone.
        var before = Stage.ObjectCount;
        var window = template.Copy(canvas);
        screen.Settle();
        var objects = Stage.ObjectCount - before;
        var vertices = Painter.Frame.Vertices.Count;

        // The second opening still runs code that the runtime has not optimised yet, as it does for a player.
        var second = OpenAgain();
        // ToArray carries out all 200 openings here, ahead of the figures that are built from
        // them.
        var later = Enumerable.Range(0, 200).Select(_ => OpenAgain()).ToArray();
        return
        [
            Figure.Within($"{objects} objects, second opening", second, Felt.Frame),
            Figure.AsQuick($"{objects} objects, later openings: the median", Timing.MedianOf(later), 0.35),
            Figure.Within($"{objects} objects, later openings: 99 in 100 of {later.Length}", Timing.NinetyNinthOf(later), Felt.Frame),
            Frames.Collecting,
            Frames.Uploading,
            Figure.AsQuick("reading their template", Timing.Median(() => Template.Parse(Xml, "Bag.xml", assets)), 2.65),
        ];

        Timing OpenAgain()
        {
            // The old window goes and three frames pass before the timing starts, so its removal
            // is not charged to the new one.
            window.DestroyNow();
            screen.Time(3);
            var frames = screen.Time(() => window = template.Copy(canvas), until: () => Painter.Frame.Vertices.Count >= vertices);
            // An opening may spread over several frames and costs their sum: frames of 3 ms and 2
            // ms make 5 ms.
            return new(frames.Sum(frame => frame.Milliseconds), frames.Sum(frame => frame.AllocatedBytes));
        }
    }
}
