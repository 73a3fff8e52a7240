namespace Tessaroon.Art;

/// <summary>What the game lays on places: number plates, stars, locks, light. The base point is the one of the place.</summary>
public static class MapSigns
{
    private const float Below = 96;

    /// <summary>A plate for the number of the chapter; stars once it is won.</summary>
    public static void Plate(SKCanvas canvas, SKPoint at, SKColor colour, int? stars = null)
    {
        var pen = new Pen(canvas);
        using var plate = Shapes.Rect(at.X - 62, at.Y + Below - 40, 124, 80, 26);
        using var shadow = new SKPath(plate);
        shadow.Offset(5, 12);
        pen.Fill(shadow, Palette.Plum.WithAlpha(80));
        pen.Body(plate, colour, outline: 9, depth: 9);
        if (stars is { } won)
            for (var i = 0; i < 3; i++)
                (i < won ? Icons.Star : Icons.StarOff).Draw(canvas, at.X + (i - 1) * 58 - 33, at.Y + Below + (i == 1 ? 23 : 15), 66);
    }

    public static void Lock(SKCanvas canvas, SKPoint at)
    {
        var pen = new Pen(canvas);
        pen.Body(Shapes.Oval(at.X, at.Y + Below, 58), Palette.Dusk, outline: 9, depth: 9);
        Icons.Lock.Draw(canvas, at.X - 39, at.Y + Below - 41, 78);
    }

    /// <summary>Light on the ground below the place that is next.</summary>
    public static void Next(Pen pen, SKPoint at)
    {
        pen.Fill(Shapes.Oval(at, 236, 118), Palette.Gold.WithAlpha(90));
        pen.Line(Shapes.Oval(at, 206, 103), 22, Palette.Plum.WithAlpha(150));
        pen.Line(Shapes.Oval(at, 206, 103), 13, Palette.Gold);
    }
}
