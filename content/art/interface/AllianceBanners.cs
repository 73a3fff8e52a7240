using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>Banners of alliances: a cloth with a pattern and a sign on it, placed by the middle of the rod.</summary>
public static class AllianceBanners
{
    private const float Outline = 8;

    private const string
        Chevrons = "M-10 60L100 120L210 60V100L100 160L-10 100ZM-10 140L100 200L210 140V180L100 240L-10 180Z",
        Halves = "M100 -10H210V250H100Z",
        Bars = "M-10 40H210V80H-10ZM-10 120H210V160H-10Z",
        Stripes = "M30 -10H66V250H30ZM134 -10H170V250H134Z";

    public static readonly Drawing
        EarlyBirds = Banner(Palette.Blue, Palette.Shade(Palette.Blue, 0.25f), Halves, Icons.Sun),
        SnoozeUnion = Banner(Palette.Red, Palette.Shade(Palette.Red, 0.25f), Chevrons, Icons.Moon),
        SecondBreakfast = Banner(Palette.Green, Palette.Gold, Stripes, Icons.Food),
        KettleOn = Banner(Palette.Orange, Palette.Cream, Bars, Icons.Fire),
        SlipperGuard = Banner(Palette.Violet, Palette.Light(Palette.Violet, 0.4f), Halves, Icons.Shield),
        SoftLanding = Banner(Palette.Water, Palette.Cream, Chevrons, Icons.Heart),
        NightShift = Banner(Palette.Night, Palette.Dusk, Stripes, Icons.Star),
        LastSpoon = Banner(Palette.Gold, Palette.Orange, Bars, Icons.Crown);

    private static Drawing Banner(SKColor cloth, SKColor second, string pattern, Icon sign, [CallerMemberName] string name = "") =>
        Drawing.Around(new(-106, -14, 106, 228), pen => pen.Place(-100, -14, () =>
        {
            pen.Body(Shapes.Soft(8, "M16 14H184V186L100 236L16 186Z"), cloth, () =>
            {
                pen.Fill(pattern, second);
                pen.Line("M16 178L100 228L184 178", 12, Palette.Gold);
            }, outline: Outline, depth: 10);
            pen.Dot(100, 106, 56, Palette.Light(cloth, 0.75f));
            sign.Draw(pen.Canvas, 56, 62, 88);
            pen.Body(Shapes.Rope(17, "M8 14H192"), Palette.Wood, outline: Outline, depth: 4);
        }), name);
}
