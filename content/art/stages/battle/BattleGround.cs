/*
 * Paints the ground in two steps that BattleStage.Draw calls in order, Field and then Cut. The
 * field reaches 60 below Edge, and Cut paints over that part, so the two must not change places.
 * Both deal their loose shapes from fixed seeds, so the layout stays the same from one drawing to
 * the next.
 */
namespace Tessaroon.Art;

/// <summary>The ground of battles: a calm field, and below its edge the earth in section.</summary>
public static class BattleGround
{
    private const float Width = BattleStage.Width, Height = BattleStage.Height, Back = BattleStage.Back, Edge = BattleStage.Edge;

    public static void Field(Pen pen, SKColor land, SKColor lane, Action<Pen, SKColor> floor)
    {
        using var field = Backdrops.Ridge(-40, Width + 40, Edge + 60, Back - 30, Back - 52, Back - 56, Back - 50, Back - 26);
        // The outline comes before the fill, which hides what of it lies inside the field.
        pen.Line(field, 12, Palette.Shade(land, 0.3f));
        pen.Distant(field, Palette.Light(land, 0.12f), Palette.Shade(land, 0.1f), Edge - Back);
        pen.Inside(field, () =>
        {
            var chance = new Random(2);
            for (var i = 0; i < 16; i++)
            {
                var x = Width * chance.NextSingle();
                var y = Back + (Edge - Back) * chance.NextSingle();
                var r = 90 + 120 * chance.NextSingle();
                pen.Fill(Shapes.Oval(new(x, y), r, r * 0.36f),
                    (i % 2 == 0 ? Palette.Light(land, 0.22f) : Palette.Shade(land, 0.1f)).WithAlpha(90));
            }
            // The pattern goes over the patches and under the lane, which at 190 of 255 calms it
            // without hiding it.
            floor(pen, land);
            foreach (var (x, y, rx, ry) in ((float, float, float, float)[])[(540, 1140, 400, 110),
                (470, 1260, 430, 130), (600, 1380, 420, 110)])
            {
                pen.FillSoft(Shapes.Oval(x, y, rx, ry), lane.WithAlpha(190), 26);
            }
        });
    }

    /// <summary>Turf that hangs over, then soil that darkens on its way down.</summary>
    public static void Cut(Pen pen, SKColor land, SKColor soil, string[] buried)
    {
        pen.Fade(new(0, Edge, Width, Height), Palette.Shade(soil, 0.25f),
            Palette.Shade(soil, 0.5f), Palette.Shade(soil, 0.62f), Palette.Shade(soil, 0.72f));
        var chance = new Random(6);
        for (var i = 0; i < 46; i++)
        {
            var x = Width * chance.NextSingle();
            var y = Edge + 90 + 700 * chance.NextSingle();
            var r = 10 + 22 * chance.NextSingle();
            // Stones darken with depth as the soil does: the shade grows from about 0.45 at 90
            // below the edge to about 0.71 at 790.
            var tone = Palette.Shade(soil, 0.42f + 0.3f * (y - Edge) / (Height - Edge));
            pen.Fill(Shapes.Rect(x, y, r * 2, r * 1.2f, r * 0.55f), tone);
            pen.Fill(Shapes.Rect(x, y, r * 1.7f, r * 0.8f, r * 0.4f), Palette.Light(tone, 0.07f));
        }
        BattleBuried.Lay(pen, buried);
        pen.Fade(new(0, Edge, Width, Edge + 120), Palette.Plum.WithAlpha(150), Palette.Plum.WithAlpha(0));

        using var turf = Shapes.Drawn(path =>
        {
            path.MoveTo(-20, Edge - 20);
            path.LineTo(Width + 20, Edge - 20);
            path.LineTo(Width + 20, Edge + 30);
            // Nineteen lobes of 60 run from the right side to x = -60, past the left one, so that
            // no end of the fringe shows.
            for (var x = Width; x > -30; x -= 60)
                path.CubicTo(x + 4, Edge + 34 + (int)x * 7 % 5 * 8, x - 50, Edge + 40 + (int)x * 7 % 5 * 8, x - 60, Edge + 18);
            path.Close();
        });
        pen.Canvas.Save();
        // The turf's upper side lies at Edge - 20, inside the field; the clip keeps its outline
        // from being drawn there.
        pen.Canvas.ClipRect(new(0, Edge - 6, Width, Height));
        pen.Line(turf, 14);
        pen.Canvas.Restore();
        pen.Fill(turf, Palette.Shade(land, 0.2f));
        pen.Inside(turf, () =>
        {
            // This band ends 8 below the edge, so the darker fill stays visible as the hanging
            // fringe.
            pen.Fill(Shapes.Rect(-20, Edge - 40, Width + 40, 48), land);
            pen.Fill(Shapes.Rect(-20, Edge - 14, Width + 40, 9), Palette.Light(land, 0.4f));
        });
    }
}
