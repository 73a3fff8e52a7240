namespace Tessaroon.Art;

/// <summary>The morning beyond the woods: sky, haze, and ranges that repeat sideways.</summary>
public static class FarPieces
{
    private static readonly SKColor Dawn = SKColor.Parse("#FFDCA0");

    public static readonly Drawing
        Sky = GroundPieces.Fade([(0, SKColor.Parse("#8EC5E8")), (0.45f, SKColor.Parse("#F9D2B4")), (0.8f, Dawn), (1, Dawn)]),
        Haze = GroundPieces.Fade([(0, Dawn.WithAlpha(0)), (0.24f, Dawn.WithAlpha(175)), (0.55f, Dawn.WithAlpha(70)), (1, Dawn.WithAlpha(0))]);

    public static readonly Drawing Mountains = new(900, 240, pen =>
    {
        var stone = SKColor.Parse("#D9AEB0");
        pen.Fill(Shapes.Rect(0, 190, 900, 50), stone);
        foreach (var (x, top) in ((float, float)[])[(-190, 40), (130, 20), (520, 96), (340, 70), (710, 40), (1030, 20)])
        {
            var half = (230 - top) * 1.15f;
            var peak = Shapes.Soft(16, Shapes.Polygon(new(x - half - 60, 280), new(x, top), new(x + half + 60, 280)));
            pen.Fill(peak, stone);
            pen.Fill(Shapes.Polygon(new(x - 4, top + 8), new(x - 22, top + 60), new(x + 6, top + 90), new(x - 60, 200), new(x - half + 26, 200)),
                Palette.Light(stone, 0.4f));
        }
    }) { Density = 1 };

    public static readonly Drawing Hills = new(720, 120, pen =>
    {
        var wood = SKColor.Parse("#BDB777");
        float Ridge(float x) => 70 + 20 * MathF.Sin(x * MathF.Tau / 720) + 9 * MathF.Sin(x * MathF.Tau / 240);
        pen.Fill(Shapes.Rect(0, 96, 720, 24), wood);
        for (var x = -18; x <= 738; x += 18)
        {
            var top = Ridge(x) - 30 + (x + 720) * 7 % 20;
            pen.Fill(Shapes.Polygon(new(x - 34, top + 90), new(x, top), new(x + 34, top + 90)), wood);
        }
    }) { Density = 1.5f };
}
