namespace Tessaroon.Engine;

/// <summary>Turns the stage into this frame's vertices.</summary>
public static class Painter
{
    private static DrawOrder order = new();
    private static Brush brush = new();

    /// <summary>What the latest frame drew.</summary>
    public static DrawList Frame { get; } = new();

    /// <summary>The development switch that draws a labelled box in place of each missing picture.</summary>
    public static bool ShowsMissing { get; set; }

    internal static void Paint()
    {
        Atlas.BeginFrame();
        Frame.Clear();
        order.Collect();
        var screen = new Rect(-Display.Size / 2, Display.Size / 2);
        foreach (ref readonly var run in order.Runs)
        {
            var scope = run.Scope;
            if (scope.Alpha <= 0 || screen.Intersect(scope.Clip).IsEmpty) continue;
            scope.Shape?.Trace(brush, screen);
            brush.Enter(Frame, screen, scope.Clip, scope.Shape);
            Paint(order.EntriesOf(run), scope.Alpha, run.Shadow);
        }
        Frame.Close();
    }

    internal static void Draw(Graphic graphic)
    {
        try
        {
            graphic.Draw(brush);
        }
        catch (Exception exception)
        {
            if (!graphic.HasFailedToDraw) EngineLog.Exception($"Draw of {graphic}", exception);
            graphic.HasFailedToDraw = true;
        }
    }

    internal static void Reset()
    {
        order = new();
        brush = new();
        ShowsMissing = false;
        Frame.Clear();
        HitTest.Reset();
        Atlas.Reset();
    }

    private static void Paint(ReadOnlySpan<DrawOrder.Entry> entries, float groupAlpha, Shadow? shadow)
    {
        foreach (var entry in entries)
        {
            var graphic = entry.Graphic;
            var colour = graphic.Colour;
            var alpha = groupAlpha * graphic.FadeAlpha;
            if (alpha * colour.A <= 0) continue;
            if (shadow is not null) PaintShadow(graphic, alpha, shadow);
            brush.Begin(graphic.Transform.Matrix, colour, alpha, graphic.Material);
            Draw(graphic);
        }
    }

    private static void PaintShadow(Graphic graphic, float alpha, Shadow shadow)
    {
        var shifted = Matrix3x2.CreateTranslation(shadow.Offset) * graphic.Transform.Matrix;
        brush.Begin(shifted, graphic.Colour, alpha * shadow.Colour.A, Material.Fill(shadow.Colour.WithAlpha(1)));
        Draw(graphic);
    }
}
