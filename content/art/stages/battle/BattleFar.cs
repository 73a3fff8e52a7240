/*
 * Gives Pen the distant shapes that stages paint in their Lights and Far steps, before nearer land
 * covers the lower part. Random sizes and places come from fixed seeds, so a stage looks the same
 * each time it is drawn.
 */
namespace Tessaroon.Art;

/// <summary>Shapes for the far layer: tone on tone, no outlines.</summary>
public static class BattleFar
{
    private const float Width = BattleStage.Width;

    public static void Hills(this Pen pen, SKColor tone, SKColor haze, params float[] heights)
    {
        using var hills = Backdrops.Ridge(-60, Width + 60, 1000, heights);
        pen.Distant(hills, tone, haze, 300);
    }

    /// <summary>Sharp mountains: x, top and half width of each.</summary>
    public static void Mountains(this Pen pen, SKColor tone, SKColor cap, params (float X, float Top, float Half)[] peaks)
    {
        foreach (var (x, top, half) in peaks)
        {
            // Offsets count in half widths on both axes, so a peak keeps its form at any size: top
            // 500 and half 260 put the foot at 500 + 1.3 * 260 = 838.
            SKPoint At(float dx, float dy) => new(x + dx * half, top + dy * half);
            using var body = Shapes.Polygon(At(0, 0), At(0.34f, 0.3f), At(0.5f, 0.36f), At(1, 1.3f), At(-1, 1.3f), At(-0.42f, 0.44f));
            pen.Distant(body, tone, Palette.Light(tone, 0.35f), half * 1.3f);
            pen.Fill(Shapes.Polygon(At(0, 0), At(0.34f, 0.3f), At(0.5f, 0.36f), At(1, 1.3f), At(0.3f, 1.3f), At(0.05f, 0.6f)),
                Palette.Shade(tone, 0.2f).WithAlpha(120));
            pen.Fill(Shapes.Polygon(At(0, 0), At(0.34f, 0.3f), At(0.2f, 0.42f), At(0.04f, 0.3f), At(-0.14f, 0.5f), At(-0.32f, 0.34f)), cap);
        }
    }

    /// <summary>Houses and towers against the light; a broken one has a bitten top.</summary>
    public static void Skyline(this Pen pen, SKColor tone, SKColor window, float foot, bool broken)
    {
        // The numbers are drawn in a fixed order, so one draw more or less inside the loop changes
        // the houses after it.
        var chance = new Random(12);
        // Steps run from 74 to 108 and houses are 66 to 116 wide, so neighbours may overlap or
        // leave a gap.
        for (var x = -30f; x < Width; x += 74 + 34 * chance.NextSingle())
        {
            var w = 66 + 50 * chance.NextSingle();
            var h = 100 + 190 * chance.NextSingle();
            var top = foot - h;
            using var house = broken
                ? Shapes.Polygon(new(x, foot), new(x, top + 30), new(x + w * 0.24f, top + 12),
                    new(x + w * 0.3f, top + 52), new(x + w * 0.58f, top + 30),
                    new(x + w * 0.7f, top), new(x + w, top + 22), new(x + w, foot))
                : Shapes.Polygon(new(x, foot), new(x, top), new(x + w / 2, top - w * 0.6f), new(x + w, top), new(x + w, foot));
            pen.Fill(house, tone);
            // On average two houses in three get a window.
            if (chance.Next(3) > 0)
                pen.Fill(Shapes.Rect(x + w * 0.36f, top + h * 0.4f, 15, 22, 6), window);
        }
    }

    public static void Stars(this Pen pen, int count, float low)
    {
        var chance = new Random(7);
        for (var i = 0; i < count; i++)
        {
            pen.Fill(Shapes.Oval(Width * chance.NextSingle(), low * chance.NextSingle(), 2 + 3.5f * chance.NextSingle()),
                Palette.WarmWhite.WithAlpha(200));
        }
    }
}
