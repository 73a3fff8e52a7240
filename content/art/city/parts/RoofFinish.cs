/*
 * Makes Finish delegates that paint a covering on whatever Surface they are handed, in sheet units
 * with v = 0 at the eaves. Pieces may run over the edges of the sheet; Roofs.Cover clips them to
 * it.
 */
namespace Tessaroon.Art;

/// <summary>Coverings for roofs, laid from the eaves up.</summary>
public static class RoofFinish
{
    /// <summary>Round tiles.</summary>
    public static Finish Tiles(SKColor colour, float size = 10) => side =>
    {
        side.Base(colour);
        var chance = side.Chance();
        // A tile is 1.3 sizes high but rows are 0.8 apart, so each row covers the top of the one
        // below. At size 10 rows start at 0, 8, 16 and hide 5 of 13.
        for (var row = 0; row * size * 0.8f < side.Height; row++)
        {
            // Odd rows start half a tile to the left, so the joints are staggered.
            for (var u = row % 2 * -size / 2; u < side.Width; u += size)
            {
                var v = row * size * 0.8f;
                var tile = Shapes.Rect(u, v, size, size * 1.3f, size * 0.45f);
                side.Pen.FillShaded(side.Map(tile), side.Tone(WallFinish.Vary(colour, chance, 0.14f)));
                side.Line(tile, 2, side.Tone(Palette.Shade(colour, 0.34f)));
            }
        }
    };

    /// <summary>Split wood, a little crooked.</summary>
    public static Finish Shingles(SKColor colour, float size = 9) => side =>
    {
        side.Base(colour);
        var chance = side.Chance();
        for (var row = 0; row * size < side.Height; row++)
        {
            for (var u = row % 2 * -size / 2; u < side.Width; u += size)
            {
                // The slip moves a shingle down by up to 2.4. At size 9 it still reaches 11.1
                // above its row's line, past the next row at 9, so no gap opens.
                var slip = 2.4f * chance.NextSingle();
                var shingle = Shapes.Rect(u, row * size - slip, size, size * 1.5f, 1);
                side.Fill(shingle, WallFinish.Vary(colour, chance, 0.2f));
                side.Line(shingle, 2, side.Tone(Palette.Shade(colour, 0.42f)));
            }
        }
    };

    /// <summary>Sewn lengths of cloth, for tents and market halls.</summary>
    public static Finish Stripes(SKColor colour, SKColor other, float width = 11) => side =>
    {
        side.Base(colour);
        for (var i = 0; i * width < side.Width; i++)
        {
            // Even lengths are left in the base colour. On a side 50 wide, the other colour fills
            // 11 to 22 and 33 to 44.
            if (i % 2 == 1)
                side.Pen.FillShaded(side.Map(Shapes.Rect(i * width, 0, width, side.Height)), side.Tone(other));
            side.Line(Shapes.Line(i * width, 0, i * width, side.Height), 2.2f, side.Tone(Palette.Shade(colour, 0.45f)));
        }
    };
}
