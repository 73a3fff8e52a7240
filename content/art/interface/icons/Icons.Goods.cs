namespace Tessaroon.Art;

public static partial class Icons
{
    public static readonly Icon Gem = new(pen =>
    {
        pen.Body(Shapes.Soft(5, "M27 13H73L94 41L50 93L6 41Z"), Palette.Violet, () =>
        {
            pen.Fill("M27 13H73L66 41H34Z", Palette.Light(Palette.Violet, 0.55f));
            pen.Fill("M27 13L34 41H0Z", Palette.Light(Palette.Violet, 0.3f));
            pen.Fill("M34 41H66L50 93Z", Palette.Light(Palette.Violet, 0.25f));
            pen.Fill("M66 41H100L50 93Z", Palette.Shade(Palette.Violet, 0.2f));
        }, depth: 4);
        pen.Shine(33, 25, 8, 3.5f);
    });

    public static readonly Icon Food = new(pen =>
    {
        var crust = SKColor.Parse("#E2893A");
        pen.Body("M7 56C7 32 28 22 50 22S93 32 93 56C93 76 82 82 50 82S7 76 7 56Z", crust, depth: 10);
        foreach (var x in new[] { 27, 47, 67 })
            pen.Body(Shapes.Rope(10, $"M{x + 6} 33L{x - 2} 54"), Palette.Cream, outline: 3, depth: 3);
    });

    public static readonly Icon Iron = new(pen =>
    {
        var metal = SKColor.Parse("#8DA2BC");
        foreach (var (x, y) in new[] { (27, 15), (3, 51), (51, 51) })
        {
            pen.Place(x, y, () => pen.Body(Shapes.Soft(4, "M0 36L9 0H37L46 36Z"), metal, () =>
                pen.Fill("M-2 -2H48V13H-2Z", Palette.Light(metal, 0.6f))));
        }
    });

    public static readonly Icon Ore = new(pen =>
    {
        var crystal = SKColor.Parse("#2FC9B0");
        pen.Body(Shapes.Soft(4, "M42 52L38 20L52 6L66 22L64 56Z"), crystal, () =>
            pen.Fill("M52 6L66 22L64 56H52Z", Palette.Shade(crystal, 0.2f)));
        pen.Body(Shapes.Soft(4, "M16 62L14 40L27 30L38 44L38 66Z"), crystal);
        pen.Body(Shapes.Soft(4, "M64 62L70 38L84 32L91 48L84 68Z"), crystal);
        pen.Body(Shapes.Soft(8, "M5 90L10 64L30 56L50 46L74 56L92 66L95 90Z"), SKColor.Parse("#9B8279"), depth: 9);
        pen.Seam("M34 72L46 66M62 76L72 80", 4);
    });

    public static readonly Icon Serum = new(pen =>
    {
        var liquid = SKColor.Parse("#7DDC3C");
        pen.Place(50, 50, () =>
        {
            pen.Body(Shapes.Rect(-18, -36, 36, 82, 18), Palette.Glass, () =>
            {
                pen.Fill("M-20 -8H20V50H-20Z", liquid);
                pen.Dot(7, 8, 4, Palette.Light(liquid, 0.6f));
                pen.Dot(-4, 24, 5, Palette.Light(liquid, 0.6f));
            });
            pen.Shine(-9, -8, 3.5f, 16, 0);
            pen.Body(Shapes.Rect(-24, -48, 48, 19, 6), Palette.Wood);
        }, scale: 0.93f, degrees: 28);
    });

    public static readonly Icon Energy = new(pen =>
    {
        pen.Body(Shapes.Soft(5, "M60 4L16 56H44L36 96L84 40H55Z"), Palette.Gold, depth: 8);
        pen.Shine(50, 26, 9, 3.5f, -50);
    });

    public static readonly Icon Experience = new(pen =>
    {
        pen.Body(Shapes.Star(50, 50, 46, 36, 8, 6), Palette.Blue, depth: 8);
        pen.Body(Shapes.Soft(4, "M50 20L76 48H62V76H38V48H24Z"), SKColors.White, outline: 4, depth: 4);
    });

    public static readonly Icon Coin = new(pen =>
    {
        pen.Body(Shapes.Oval(50, 50, 43), Palette.Gold, depth: 9);
        pen.Body(Shapes.Star(50, 51, 25, 13), Palette.Light(Palette.Gold, 0.5f), outline: 3, depth: 3);
    });
}
