namespace Tessaroon.Art;

/// <summary>What lies beyond the woods: sky, haze, and ranges that repeat sideways.</summary>
[PictureSet("far")]
public static class FarPieces
{
    private static readonly SKColor Dawn = SKColor.Parse("#FBD9A8");

    public static readonly Drawing
        Sky = GroundPieces.Fade([(0, SKColor.Parse("#8EC5E8")), (0.45f, SKColor.Parse("#F9D2B4")), (0.8f, Dawn), (1, Dawn)]),
        Haze = GroundPieces.Fade(
        [
            Veil(0, 0), Veil(0.12f, 80), Veil(0.22f, 185), Veil(0.31f, 232), Veil(0.38f, 185), Veil(0.5f, 95), Veil(0.7f, 30), Veil(1, 0),
        ]);

    public static readonly Drawing Sunbeam = new(420, 560, pen => pen.FadingOut(210, 280, 280, 0.1f, () =>
    {
        var beams = Shapes.Svg("M20 20 L70 0 L380 500 L270 550 Z M110 0 L130 0 L420 430 L400 470 Z");
        pen.FillSoft(beams, Dawn.WithAlpha(95), 12);
    })) { Density = 0.5f };

    /// <summary>Laid over the whole view: a low sun from the upper left, and dusk in the far corner.</summary>
    public static readonly Drawing Sunlight = new(135, 240, pen =>
    {
        var sun = SKColor.Parse("#FFA63C");
        var dusk = SKColor.Parse("#4A2F7C");
        SKColor[] light = [sun.WithAlpha(92), sun.WithAlpha(44), sun.WithAlpha(16), dusk.WithAlpha(12), dusk.WithAlpha(48)];
        pen.Fill(Shapes.Rect(0, 0, 135, 240), SKShader.CreateLinearGradient(new(0, 0), new(170, 200), light, SKShaderTileMode.Clamp));
        var beams = Shapes.Svg("M-30 -8H-22L62 170L34 170Z M-8 -8H4L112 160L76 168Z M26 -8H31L128 120L112 128Z");
        pen.FillSoft(beams, Dawn.WithAlpha(26), 3);
    }) { Density = 1 };

    public static readonly Drawing Mountains = new(900, 240, pen =>
    {
        var stone = SKColor.Parse("#D9AEB0");
        pen.Fill(Shapes.Rect(0, 190, 900, 50), stone);
        foreach (var (x, top) in ((float, float)[])[(-190, 40), (130, 20), (520, 96), (340, 70), (710, 40), (1030, 20)])
        {
            var half = (230 - top) * 1.15f;
            var peak = Shapes.Soft(16, Shapes.Polygon(new(x - half - 60, 280), new(x, top), new(x + half + 60, 280)));
            pen.Fill(peak, stone);
            SKPoint[] sunny = [new(x - 2, top + 8), new(x - 22, top + 60), new(x + 6, top + 90), new(x - 70, 230), new(x - half, 230)];
            pen.Fill(Shapes.Polygon(sunny), Palette.Light(stone, 0.4f));
        }

        // The foot is stretched down to the horizon when the range rises, so it ends in the colour of the sky.
        var mist = SKShader.CreateLinearGradient(new(0, 110), new(0, 228), [Dawn.WithAlpha(0), Dawn], SKShaderTileMode.Clamp);
        pen.Fill(Shapes.Rect(0, 0, 900, 240), mist);
    }) { Density = 1 };

    public static readonly Drawing Hills = new(720, 120, pen =>
    {
        var wood = SKColor.Parse("#B9B48A");
        float Ridge(float x) => 70 + 20 * MathF.Sin(x * MathF.Tau / 720) + 9 * MathF.Sin(x * MathF.Tau / 240);
        pen.Fill(Shapes.Rect(0, 96, 720, 24), wood);
        for (var x = -18; x <= 738; x += 18)
        {
            var top = Ridge(x) - 30 + (x + 720) * 7 % 20;
            pen.Fill(Shapes.Polygon(new(x - 34, top + 90), new(x, top), new(x + 34, top + 90)), wood);
        }
    }) { Density = 1.5f };

    private static (float, SKColor) Veil(float at, byte alpha) => (at, Dawn.WithAlpha(alpha));
}
