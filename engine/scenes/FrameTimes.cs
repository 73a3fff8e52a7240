/*
 * Keeps the last 120 frames in a ring and paints them as bars, with a note of averages.
 * OnLateFrame writes one entry a frame and, at most twice a second, the note's text; Draw only
 * reads the ring. Both rely on count, which modulo the length is the slot to be written next.
 */
using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>Shows the latest frames as bars, our own work in front of the whole length, and their figures.</summary>
internal sealed class FrameTimes : Graphic
{
    private const float Budget = 1 / 60f, Height = 80, Margin = 24;

    private static readonly Colour Waiting = Colour.Parse("#5C6378"), Good = Colour.Parse("#5CC04A"), Late = Colour.Parse("#E5523D");

    private readonly (float Whole, float Work)[] frames = new (float, float)[120];
    private DeveloperNote note = null!;
    private int count;
    private float nextReport;

    public override void Draw(Brush brush)
    {
        var area = Transform.Rect;
        var width = (area.Width - 2 * Margin) / frames.Length;
        brush.Quad(null, new(area.Min, area.Max with { Y = area.Min.Y + Height + Margin }), DeveloperKeys.Backdrop);
        for (var i = 0; i < frames.Length; i++)
        {
            // Slot count is the oldest once the ring is full, so time runs from the first bar to
            // the last: at count 125 the bars go from slot 5 round to slot 4. Slots not yet
            // written are zero and show as stubs 2 high.
            var (whole, work) = frames[(count + i) % frames.Length];
            var foot = area.Min + new Vector2(Margin + i * width, Margin / 2);
            brush.Quad(null, new(foot, foot + new Vector2(width - 2, HeightOf(whole))), Waiting);
            brush.Quad(null, new(foot, foot + new Vector2(width - 2, HeightOf(work))), work > Budget ? Late : Good);
        }

        // One budget is half the height: 1/60 s gives 40, and 1/30 s or more fills all 80.
        static float HeightOf(float seconds) => Math.Clamp(seconds / (2 * Budget) * Height, 2, Height);
    }

    protected override void OnAwake()
    {
        Transform.Place(new(0, 1), new(1, 1), new(0.5f, 1), default, new(0, 100 + Height + Margin));
        note = new(Transform, 100);
        note.Dock(atTop: true);
    }

    protected override void OnLateFrame()
    {
        frames[count++ % frames.Length] = (Time.UnscaledDelta, Host.Current.WorkSeconds);
        if (Time.Unscaled < nextReport) return;
        nextReport = Time.Unscaled + 0.5f;
        var known = frames[..Math.Min(count, frames.Length)];
        // The inverse of the mean length, not the mean of the rates: frames of 10 and 30 ms give
        // 50.
        var rate = 1 / known.Average(each => each.Whole);
        var work = known.Average(each => each.Work);
        var worst = known.Max(each => each.Work);
        note.Text.Value = string.Create(CultureInfo.InvariantCulture, $"""
            {rate:0} frames a second · work {work * 1000:0.00} ms, at most {worst * 1000:0.00} ms
            {Painter.Frame.Batches.Length} draw calls · {Painter.Frame.Vertices.Count / 4} quads · {Stage.ObjectCount} objects
            """);
    }
}
