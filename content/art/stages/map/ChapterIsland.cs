/*
 * Paints the same island once for each tone of each mood. Paint works from the bottom up: shallow
 * water, the plate of land, the road, then the plants. The road comes from ChapterLayout, so
 * moving a stage there moves the road here, but the plants keep their places.
 */
namespace Tessaroon.Art;

/// <summary>The land of one chapter from near by, with the road on which its levels stand. Its base point is the window's middle.</summary>
internal static class ChapterIsland
{
    /// <summary>
    /// Leaves room for the water: the lowest shore point, 840, sinks by 34 and gets half of a 130
    /// wide line, 939 in all.
    /// </summary>
    private static readonly SKRectI Frame = new(-610, -760, 610, 960);

    /// <summary>
    /// Sorted by y, so that nearer plants cover those behind. Kind is an index into the ten pieces
    /// of Mood.Plants.
    /// </summary>
    private static readonly (float X, float Y, int Kind)[] Plants =
    [
        (60, -490, 0), (420, -470, 0), (460, -400, 2), (-470, -340, 0), (60, -320, 0), (-430, -160, 2), (-480, -60, 0), (220, -10, 4),
        (460, 100, 0), (350, 160, 2), (470, 320, 0), (-480, 370, 0), (0, 420, 4), (-250, 430, 0), (460, 600, 3), (-480, 650, 2),
        (250, 660, 4), (-280, 670, 4),
    ];

    /// <summary>One for each tone of each mood, as "island_meadow_1".</summary>
    [PictureSet("chapterland")]
    public static IEnumerable<Drawing> Drawings() =>
        from mood in Moods.All
        from tone in mood.Lands.Index()
        select Drawing.Around(Frame, pen => Paint(pen, mood, tone.Item), $"island_{mood.Name}_{tone.Index + 1}") with { Density = 1 };

    private static void Paint(Pen pen, Mood mood, SKColor tone)
    {
        using var land = Shapes.Smooth(
            new(-500, -420), new(-300, -620), new(20, -670), new(340, -620), new(510, -400), new(500, -60), new(520, 240),
            new(510, 600), new(360, 800), new(-120, 840), new(-480, 800), new(-520, 440), new(-490, 40));
        MapLand.Shallows(pen, mood, [land]);
        MapLand.Plate(pen, land, tone, mood.Bank, seed: 5);
        MapRoad.Earth(pen, Road(), mood, width: 56);
        var kinds = mood.Plants();
        foreach (var (x, y, kind) in Plants) kinds[kind].Draw(pen.Canvas, x, y, 1.1f);
    }

    private static SKPath Road()
    {
        // Twelve points on each of the nine bows, at shares from 0 to 11 / 11 = 1, so neighbouring
        // bows meet exactly at a stage. The layout counts y upwards, hence the minus sign.
        const int Steps = 12;
        return Shapes.Lines(
        [
            .. from stage in Enumerable.Range(2, ChapterLayout.Stages.Length - 1)
               from step in Enumerable.Range(0, Steps)
               let at = ChapterLayout.OnRoadTo(stage, step / (Steps - 1f))
               select new SKPoint(at.X, -at.Y),
        ]);
    }
}
