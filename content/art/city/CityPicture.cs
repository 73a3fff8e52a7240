/*
 * Paints the whole city in layers, from water and land through streets and blight to the town,
 * with evening light over everything. Coast works in canvas coordinates, while the town is laid
 * out around Middle, so Draw moves the land into that frame halfway through. CityPlan fills the
 * town, which is then drawn in one go.
 */
namespace Tessaroon.Art;

/// <summary>The home city as a phone shows it: calm above and below, where the interface lies.</summary>
public static class CityPicture
{
    public const int Width = 1080, Height = 1920;

    private static readonly SKPoint Middle = new(540, 850);
    private static readonly SKRect All = new(0, 0, Width, Height);

    public static void Draw(SKCanvas canvas)
    {
        var pen = new Pen(canvas);
        using var land = Coast();
        Land.Water(pen, All);
        Land.Shore(pen, land);
        Land.Meadow(pen, land, All);

        pen.Place(Middle, () =>
        {
            // Moves the path itself, so it must follow the shore and meadow, which need canvas
            // coordinates. Woods later tests its trees against the moved land.
            land.Offset(-Middle.X, -Middle.Y);
            using var streets = Streets();
            using var held = Held();
            Land.Paths(pen, streets);
            pen.Rails(Shapes.Lines(Town.Spot(-2, -1.7f), Town.Spot(-2, -0.3f)));
            Blight.Spread(pen, held);
            var town = new Town();
            CityPlan.Buildings(town);
            CityPlan.Border(town);
            CityPlan.Woods(town, land, streets, held);
            town.Draw(canvas);
        });

        Daylight.Evening(canvas, All);
    }

    /// <summary>One land, cut by a creek.</summary>
    private static SKPath Coast()
    {
        using var whole = Shapes.Smooth(new(-200, -200), new(1280, -200), new(1290, 900), new(1260, 1500), new(1000, 1640), new(760, 1625),
            new(560, 1660), new(330, 1600), new(120, 1560), new(-200, 1440));
        using var bed = Shapes.Lines(Town.Spot(3.5f, -2), Town.Spot(3.45f, 0.5f), Town.Spot(3.55f, 1.6f), Town.Spot(3.45f, 2.6f),
            Town.Spot(3.6f, 3.6f), Town.Spot(3.5f, 6));
        // The bed is widened on the flat ground and then laid into the view, so its width is
        // foreshortened too.
        using var creek = Iso.Lay(Shapes.Thick(bed, 66));
        creek.Offset(Middle);
        return whole.Op(creek, SKPathOp.Difference);
    }

    /// <summary>
    /// Stays in flat ground coordinates, unlike Held, which is already laid into the view.
    /// </summary>
    private static SKPath Streets() => Shapes.Drawn(path =>
    {
        void Street(float column1, float row1, float column2, float row2)
        {
            path.MoveTo(Town.Spot(column1, row1));
            path.LineTo(Town.Spot(column2, row2));
        }
        Street(-6, 0.5f, 2.5f, 0.5f);
        Street(0.5f, -2.2f, 0.5f, 6);
        Street(0.5f, 2.5f, 7, 2.5f);
        Street(-1.5f, -1.5f, -1.5f, 3);
        Street(-7, -1.5f, 0.5f, -1.5f);
        Street(2.5f, -1.5f, 2.5f, 3.3f);
        // Continues from the end of the last Street, at 2.5, 3.3, so that call must stay last; it
        // ends near the jetty.
        path.CubicTo(Town.Spot(2.5f, 4), Town.Spot(3.05f, 3.7f), Town.Spot(3.05f, 4.4f));
    });

    /// <summary>Where the zombies still are.</summary>
    private static SKPath Held() =>
        Iso.Lay(Shapes.Smooth(Town.Spot(-3.6f, -2.6f), Town.Spot(-2, -2.6f), Town.Spot(0, -2.6f), Town.Spot(2, -2.6f),
        Town.Spot(3, -6), Town.Spot(-2, -8), Town.Spot(-4, -6), Town.Spot(-4, -4)));
}
