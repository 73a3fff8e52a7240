/*
 * Draws particles around the point 0, 0. Except for Confetti, each has a single frame, ignores the
 * time and bears the field's name without a number. Soft light goes down first and solid shapes
 * and highlights follow, since later calls cover earlier ones.
 */
namespace Tessaroon.Art;

/// <summary>Single pictures; the game moves, turns and fades them.</summary>
public static partial class Effects
{
    public static readonly EffectArt Spark = new(Small, 1, (pen, _) =>
    {
        pen.Glow(0, 0, 60, Palette.Orange, 190);
        pen.Twinkle(0, 0, 58, Palette.Gold);
        pen.Twinkle(0, 0, 38);
    });

    public static readonly EffectArt Star = new(Small, 1, (pen, _) =>
    {
        pen.Body(Shapes.Star(0, 4, 56, 29, softness: 10), Palette.Gold, depth: 9);
        pen.Shine(-14, -12, 9, 5);
    });

    public static readonly EffectArt Rays = new(Small, 1, (pen, _) =>
    {
        // The rays are 64 long but the fade has a radius of 62, so their ends do not show as a
        // hard cut.
        pen.FadingOut(0, 0, 62, 0.5f, () =>
        {
            pen.Rays(0, 0, 64, 12, EffectShapes.Hot);
            pen.Dot(0, 0, 18, SKColors.White);
        }, 150);
    });

    public static readonly EffectArt Flare = new(Small, 1, (pen, _) =>
    {
        pen.Glow(0, 0, 50, Palette.Radiance, 230);
        pen.Fill(Shapes.Oval(0, 0, 62, 4.5f), SKColors.White.WithAlpha(230));
        pen.Fill(Shapes.Oval(0, 0, 4.5f, 44), SKColors.White.WithAlpha(230));
        pen.Glow(0, 0, 26, SKColors.White, 255);
    });

    public static readonly EffectArt Ring = new(Small, 1, (pen, _) =>
    {
        // Three lines on one circle, from wide to narrow, so that each leaves a rim of the one
        // before; the widest reaches 10 beyond the radius, to 60.
        pen.Line(Shapes.Oval(0, 0, 50), 20, Palette.Gold.WithAlpha(110));
        pen.Line(Shapes.Oval(0, 0, 50), 11, Palette.Gold);
        pen.Line(Shapes.Oval(0, 0, 50), 5, SKColors.White);
    });

    public static readonly EffectArt Drop = new(Small, 1, (pen, _) =>
    {
        // The round part sits 16 below the middle because the tip rises 1.9 radii above it: the
        // whole drop runs from about -49 to 50.
        pen.Body(EffectShapes.DropShape(0, 16, 34), Palette.Tide, depth: 10);
        pen.Shine(-14, 12, 5, 11, 20);
    });

    public static readonly EffectArt Leaf = new(Small, 1, (pen, _) => EffectShapes.Leaflet(pen, 0, 4, 1.9f, 24, Palette.Nature));

    public static readonly EffectArt Heal = new(Small, 1, (pen, _) =>
    {
        pen.Glow(0, 0, 62, Palette.Green, 200);
        pen.Body(Shapes.Soft(7, "M-15 -42H15V-15H42V15H15V42H-15V15H-42V-15H-15Z"), Palette.Light(Palette.Green, 0.2f), depth: 8);
        pen.Line("M-5 -30V-5H-30", 6, SKColors.White.WithAlpha(200));
    });

    public static readonly EffectArt Dust = new(Small, 1, (pen, _) =>
        pen.Body(Shapes.Puffs((-34, 16, 17), (-10, 0, 25), (18, 10, 20), (40, 20, 12)), SKColor.Parse("#E6CFA0"), () =>
            pen.Seam("M-26 20C-22 12 -14 12 -10 18M10 22C14 14 22 16 24 20"), depth: 9));

    /// <summary>Each frame is another scrap of paper.</summary>
    public static readonly EffectArt Confetti = new(Small, 5, (pen, time) =>
    {
        // The time is frame / 5, so this gets the frame number back. Rounding guards against a
        // product just below a whole number, which the cast alone would cut down. Another number
        // of frames needs a new factor here and new cases.
        switch ((int)MathF.Round(time * 5))
        {
            case 0: pen.Body(Shapes.Rect(-30, -17, 60, 34, 7).Turn(-24, 0, 0), Palette.Red, depth: 7); break;
            case 1: pen.Body(Shapes.Rope(17, "M-34 14C-20 -30 -4 26 10 -6S34 -20 36 -10"), Palette.Blue, depth: 5); break;
            case 2: pen.Body(Shapes.Soft(6, "M0 -34L34 26H-34Z").Turn(14, 0, 0), Palette.Green, depth: 7); break;
            case 3: pen.Body(Shapes.Oval(0, 0, 28), Palette.Gold, depth: 8); break;
            default: pen.Body(Shapes.Star(0, 0, 38, 20, softness: 6), Palette.Violet, depth: 7); break;
        }
    });
}
