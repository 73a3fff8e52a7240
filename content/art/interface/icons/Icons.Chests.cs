using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

public static partial class Icons
{
    private static readonly SKColor Silver = SKColor.Parse("#AFC0D2"), Violet = SKColor.Parse("#A66BF0");

    public static readonly Icon ChestWood = Chest(Palette.Wood, Palette.Stone, open: false);
    public static readonly Icon ChestSilver = Chest(Silver, Palette.Blue, open: false);
    public static readonly Icon ChestSilverOpen = Chest(Silver, Palette.Blue, open: true);
    public static readonly Icon ChestGold = Chest(Palette.Gold, Palette.Red, open: false);
    public static readonly Icon ChestGoldOpen = Chest(Palette.Gold, Palette.Red, open: true);
    public static readonly Icon ChestViolet = Chest(Violet, Palette.Gold, open: false);

    private static Icon Chest(SKColor body, SKColor trim, bool open, [CallerMemberName] string name = "") => new(pen =>
    {
        if (open)
        {
            pen.Body("M12 48L8 24C10 8 24 4 50 4S90 8 92 24L88 48Z", Palette.Mix(body, Palette.DarkWood, 0.6f), depth: 6);
            foreach (var (x, y, r) in new[] { (26, 44, 13), (74, 44, 13), (50, 38, 17) })
                pen.Body(Shapes.Oval(x, y, r), Palette.Gold, outline: 4, depth: 5);
        }
        else
        {
            pen.Body("M7 50V34C7 16 20 10 50 10S93 16 93 34V50Z", Palette.Light(body, 0.22f), () => Bands(0), depth: 8);
        }
        pen.Body(Shapes.Rect(7, 47, 86, 46, 8), body, () => Bands(47), depth: 8);
        pen.Body(Shapes.Rect(38, 40, 24, 28, 7), trim, depth: 5);
        pen.Dot(50, 52, 4);
        pen.Line("M50 53V59", 4);

        void Bands(float top)
        {
            foreach (var x in new[] { 20, 70 })
            {
                var band = Shapes.Rect(x, top - 4, 10, 60, 0);
                pen.Fill(band, trim);
                pen.Line(band, 3);
            }
        }
    }, name);
}
