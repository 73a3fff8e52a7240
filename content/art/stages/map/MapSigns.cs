using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>What the game lays on the places of a map and on the levels of a chapter.</summary>
[PictureSet("worldmap")]
public static class MapSigns
{
    private const int WaveSide = 540;

    public static readonly Drawing Waves = new(WaveSide, WaveSide, pen => MapLand.Waves(pen, WaveSide)) { Density = 1 };

    /// <summary>For the number of a chapter.</summary>
    public static readonly Drawing PlateWon = Plate(Palette.Blue), PlateOpen = Plate(Palette.Orange);

    public static readonly Drawing Lock = Drawing.Around(new(-56, -56, 56, 56), pen =>
    {
        pen.Body(Shapes.Oval(0, 0, 50), Palette.Dusk, outline: 8, depth: 8);
        Icons.Lock.Draw(pen.Canvas, -34, -36, 68);
    });

    /// <summary>Light on the ground below the place that is next.</summary>
    public static readonly Drawing Next = Drawing.Around(new(-206, -104, 206, 104), pen =>
    {
        pen.Fill(Shapes.Oval(0, 0, 203, 101), Palette.Gold.WithAlpha(90));
        pen.Line(Shapes.Oval(0, 0, 177, 88), 19, Palette.Plum.WithAlpha(150));
        pen.Line(Shapes.Oval(0, 0, 177, 88), 11, Palette.Gold);
    });

    /// <summary>Over a place that is locked. Its base point is that of the place.</summary>
    public static readonly Drawing Clouds = Drawing.Around(new(-330, -160, 340, 190), pen => pen.Place(0, 0, () => CloudArt.Bank(
        pen, Moods.Meadow.Cloud, (-150, 4, 1.4f), (160, -6, 1.5f), (10, 40, 1.7f), (-180, 104, 1.4f), (190, 110, 1.4f), (0, 150, 1.7f)),
        MapRoute.Scale)) with { Density = 1.25f };

    /// <summary>The water around somebody who wades. It covers the feet.</summary>
    public static readonly Drawing Foam = Drawing.Around(new(-170, -34, 170, 48), pen =>
    {
        pen.Fill(Shapes.Oval(0, 8, 160, 34), Moods.Meadow.Shallow);
        using var wave = Shapes.Svg("M-158,0 C-138,-12 -118,8 -96,-2 C-60,-14 -40,8 0,-2 C40,-14 60,8 98,-2 C118,-10 136,4 156,-4");
        pen.Line(wave, 10, SKColors.White);
    });

    /// <summary>Under the disc of an elite level.</summary>
    public static readonly Drawing Spikes = Drawing.Around(new(-118, -76, 118, 76), pen =>
    {
        pen.Canvas.Scale(1, 0.62f);
        pen.Body(Shapes.Star(0, 0, 112, 82, 12), Palette.Violet, outline: 7);
    });

    public static readonly Drawing DiscBoss = Drawing.Around(new(-152, -95, 152, 118), pen =>
    {
        pen.Body(Shapes.Oval(0, 23, 144, 87), Palette.Shade(Palette.Red, 0.4f), outline: 9, depth: 0);
        pen.Body(Shapes.Oval(0, 0, 144, 87), Palette.Red, outline: 9);
    });

    /// <summary>The stepping stones before a locked level, and before any other.</summary>
    public static readonly Drawing[] Stones = [Stone(Palette.Stone, "UI_mission_004"), Stone(Palette.Gold, "UI_mission_005")];

    public static readonly Drawing Bush = CityPiece.Drawing(site => site.Bush(0, 0, 1.3f, null, Palette.Gold), new(-50, -70, 70, 30));
    public static readonly Drawing Boulder = CityPiece.Drawing(site => site.Rock(0, 0, 16, Palette.Stone), new(-50, -70, 70, 30));

    /// <summary>A round look into each map, for the buttons that lead there.</summary>
    public static readonly Drawing Season1 = Season(BattleStages.Meadow), Season2 = Season(BattleStages.Desert),
        Season3 = Season(BattleStages.Graveyard);

    private static Drawing Plate(SKColor colour, [CallerMemberName] string name = "") => Drawing.Around(new(-60, -42, 64, 50), pen =>
    {
        pen.Fill(Shapes.Rect(-50, -25, 108, 70, 22), Palette.Plum.WithAlpha(80));
        pen.Body(Shapes.Rect(-54, -35, 108, 70, 22), colour, outline: 8, depth: 8);
    }, name);

    private static Drawing Stone(SKColor colour, string name) =>
        Drawing.Around(new(-18, -13, 18, 13), pen => pen.Shaded(Shapes.Oval(0, 0, 15, 10), colour, 4.5f), name);

    private static Drawing Season(BattleStage stage, [CallerMemberName] string name = "") => new(100, 100, pen =>
    {
        var round = Shapes.Oval(50, 50, 46);
        pen.Inside(round, () => pen.Place(-34, -72, () => stage.Draw(pen), 0.155f));
        pen.Line(round, 5);
    }, name);
}
