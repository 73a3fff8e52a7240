namespace Tessaroon.Art;

/// <summary>Something that stands on a stage: its base point, its size and its drawing.</summary>
public readonly record struct Prop(float X, float Y, float Size, Action<Site> Draw);

/// <summary>
/// The background of an upright battle in four layers, which may move against each other. Figures stand between
/// <see cref="Back"/> and <see cref="Edge"/>; below the edge the earth is cut open and dark enough for a board.
/// </summary>
public sealed record BattleStage(string Name)
{
    public const int Width = 1080, Height = 2376;
    public const float Back = 960, Edge = 1570;

    /// <summary>From the top of the picture to the horizon.</summary>
    public required SKColor[] Heaven { get; init; }
    public required SKColor Land { get; init; }
    public required SKColor Lane { get; init; }
    public required SKColor Soil { get; init; }

    /// <summary>Sun, moon, clouds.</summary>
    public required Action<Ink> Lights { get; init; }

    /// <summary>Distant land, without outlines.</summary>
    public required Action<Ink> Far { get; init; }

    /// <summary>What stands behind the fighters, and what frames them left and right.</summary>
    public required Prop[] Behind { get; init; }
    public Prop[] Beside { get; init; } = [];

    /// <summary>The pattern of the ground, and what lies buried in it.</summary>
    public Action<Ink, SKColor>? Floor { get; init; }
    public Action<Ink>? Buried { get; init; }

    public void DrawSky(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        ink.Fade(new(0, 0, Width, Back), Heaven);
        Lights(ink);
    }

    public void DrawFar(SKCanvas canvas) => Far(new(canvas));

    public void DrawMiddle(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        using var strip = Backdrops.Ridge(-40, Width + 40, Back + 200, 812, 776, 800, 770, 806);
        ink.Distant(strip, Ink.Light(Land, 0.25f), Ink.Shade(Land, 0.12f), 260);
        using var air = new SKPaint { ColorFilter = Haze(Heaven[^1], 0.24f) };
        canvas.SaveLayer(air);
        Stand(canvas, Behind);
        canvas.Restore();
    }

    public void DrawGround(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        BattleGround.Field(ink, Land, Lane, Floor);
        BattleGround.Cut(ink, Land, Soil, Buried);
        Stand(canvas, Beside);
    }

    public void Draw(SKCanvas canvas)
    {
        DrawSky(canvas);
        DrawFar(canvas);
        DrawMiddle(canvas);
        DrawGround(canvas);
    }

    /// <summary>Air between us and what is far: everything drifts a little towards one colour.</summary>
    static SKColorFilter Haze(SKColor colour, float strength)
    {
        var rest = 1 - strength;
        float Add(byte tone) => tone / 255f * strength;
        return SKColorFilter.CreateColorMatrix(
            [rest, 0, 0, 0, Add(colour.Red), 0, rest, 0, 0, Add(colour.Green), 0, 0, rest, 0, Add(colour.Blue), 0, 0, 0, 1, 0]);
    }

    static void Stand(SKCanvas canvas, Prop[] props)
    {
        foreach (var prop in props.OrderBy(p => p.Y))
        {
            canvas.Save();
            canvas.Translate(prop.X, prop.Y);
            canvas.Scale(prop.Size);
            CityPiece.Of(prop.Draw).Draw(canvas);
            canvas.Restore();
        }
    }
}
