namespace Tessaroon.Art;

/// <summary>
/// The background of an upright battle. Figures stand between <see cref="Back"/> and <see cref="Edge"/>; below the edge the
/// earth is cut open and dark enough for a board.
/// </summary>
/// <param name="Set">Each stage is a picture set of its own, so that a fight loads only the one that it shows.</param>
public sealed record BattleStage(string Set)
{
    public const int Width = 1080, Height = 2376;
    public const float Back = 960, Edge = 1570;

    /// <summary>From the top of the picture to the horizon.</summary>
    public required SKColor[] Heaven { get; init; }
    public required SKColor Land { get; init; }
    public required SKColor Lane { get; init; }
    public required SKColor Soil { get; init; }

    /// <summary>Sun, moon, clouds.</summary>
    public required Action<Pen> Lights { get; init; }

    /// <summary>Distant land, without outlines.</summary>
    public required Action<Pen> Far { get; init; }

    /// <summary>What stands behind the fighters, and what frames them left and right.</summary>
    public required Prop[] Behind { get; init; }
    public Prop[] Beside { get; init; } = [];

    /// <summary>The pattern of the ground.</summary>
    public required Action<Pen, SKColor> Floor { get; init; }

    /// <summary>Shapes of <see cref="BattleBuried"/>.</summary>
    public required string[] Buried { get; init; }

    /// <summary>Placed by the middle of its edge.</summary>
    public Drawing Picture => new(Width, Height, Draw, "Stage") { Density = 1, Base = new(Width / 2f, Edge) };

    public void Draw(Pen pen)
    {
        pen.Fade(new(0, 0, Width, Back), Heaven);
        Lights(pen);
        Far(pen);
        DrawMiddle(pen);
        BattleGround.Field(pen, Land, Lane, Floor);
        BattleGround.Cut(pen, Land, Soil, Buried);
        Stand(pen, Beside);
    }

    private void DrawMiddle(Pen pen)
    {
        using var strip = Backdrops.Ridge(-40, Width + 40, Back + 200, 812, 776, 800, 770, 806);
        pen.Distant(strip, Palette.Light(Land, 0.25f), Palette.Shade(Land, 0.12f), 260);
        using var air = new SKPaint { ColorFilter = Haze(Heaven[^1], 0.24f) };
        pen.Canvas.SaveLayer(air);
        Stand(pen, Behind);
        pen.Canvas.Restore();
    }

    /// <summary>Air between us and what is far: everything drifts a little towards one colour.</summary>
    private static SKColorFilter Haze(SKColor colour, float strength)
    {
        var rest = 1 - strength;
        float Add(byte tone) => tone / 255f * strength;
        return SKColorFilter.CreateColorMatrix(
            [rest, 0, 0, 0, Add(colour.Red), 0, rest, 0, 0, Add(colour.Green), 0, 0, rest, 0, Add(colour.Blue), 0, 0, 0, 1, 0]);
    }

    private static void Stand(Pen pen, Prop[] props)
    {
        foreach (var prop in props.OrderBy(p => p.Y))
            CityPiece.Of(prop.Draw).Draw(pen.Canvas, prop.X, prop.Y, prop.Size);
    }
}
