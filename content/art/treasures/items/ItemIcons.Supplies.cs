/*
 * Draws the supply icons, the clocks that bring supplies and the stamp. BreadSack and IronCrate
 * take a list of points, so one method serves both the single and the heaped picture. The clocks
 * are put together from finished icons, with the goods laid over the clock's lower part.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    private static readonly SKColor Burlap = SKColor.Parse("#E6C68E");

    /// <summary>A sack of bread, a crate of iron, and both once more, heaped.</summary>
    public static readonly Icon[] Supplies = Family(
    [
        pen => BreadSack(pen, Palette.Wood, (50, 68)),
        pen => IronCrate(pen, (50, 30)),
        pen => BreadSack(pen, Palette.Red, (50, 60), (27, 80), (73, 80)),
        pen => IronCrate(pen, (50, 14), (29, 34), (71, 34)),
    ]);

    /// <summary>Clocks with what their hours bring: bread, iron, more of each, and both at once.</summary>
    public static readonly Icon[] SupplyClocks = Family((pen, level) =>
    {
        Clocks[level - 1].Draw(pen.Canvas, 4, 0, 96);
        // Levels 1 and 3 bring bread, 2 and 4 iron, and 5 both; there the bread moves from x 44 to
        // 0 to make room for the iron at 48.
        if (level % 2 == 1) Icons.Food.Draw(pen.Canvas, level == 5 ? 0 : 44, 48, 56);
        if (level is 2 or 4 or 5) Icons.Iron.Draw(pen.Canvas, 48, 48, 52);
    });

    /// <summary>What marks a won level.</summary>
    public static readonly Icon[] Stamps = Family(
    [
        pen =>
        {
            pen.Body(Shapes.Rect(16, 74, 68, 18, 5), Palette.Red, depth: 4);
            pen.Body(Shapes.Soft(5, "M42 34H58L63 62H37Z"), Palette.DarkWood, depth: 4);
            pen.Body(Shapes.Rect(10, 56, 80, 24, 8), Palette.Wood, () => pen.Seam("M24 68H44M58 68H74"), depth: 6);
            pen.Body(Shapes.Oval(50, 25, 21, 19), Palette.Wood, depth: 6);
            pen.Shine(42, 18, 6, 4);
        },
    ]);

    private static void BreadSack(Pen pen, SKColor ribbon, params (float X, float Y)[] loaves)
    {
        Sack(pen, Burlap, ribbon);
        // A point is the middle of a loaf 52 wide, hence the 26: (50, 68) is drawn from (24, 42).
        foreach (var (x, y) in loaves) Icons.Food.Draw(pen.Canvas, x - 26, y - 26, 52);
    }

    private static void IronCrate(Pen pen, params (float X, float Y)[] ingots)
    {
        // The ingots go first so that the crate, whose front begins at y 45, hides their lower
        // parts. Several are shrunk to 0.74 to fit together.
        foreach (var (x, y) in ingots) pen.Place(x, y + 4, () => Ingot(pen, 0, 0, Steel), ingots.Length > 1 ? 0.74f : 1);
        pen.Body(Shapes.Rect(8, 45, 84, 49, 6), Palette.Wood, () => pen.Seam("M0 62H100M0 78H100"), depth: 6);
        pen.Twice(50, () => pen.Body(Shapes.Rect(28, 42, 16, 54, 4), Palette.Plank, outline: 4, depth: 4));
        Icons.Iron.Draw(pen.Canvas, 31, 51, 38);
    }
}
