using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

public static partial class Theme
{
    /// <summary>A bubble over a building whose goods want to be fetched, placed by its tip; gold when nothing more fits in.</summary>
    public static readonly Drawing Balloon = Bulb(Ink.Light(UiColour.Cream, 0.75f)), BalloonFull = Bulb(UiColour.Gold);

    /// <summary>A level on a chapter's road: won, next, and still ahead.</summary>
    public static readonly Drawing DiscWon = Disc(UiColour.Blue), DiscOpen = Disc(UiColour.Orange), DiscShut = Disc(UiColour.Stone);

    /// <summary>On the ground under the foe or camp that is aimed at.</summary>
    public static readonly Drawing Aim = new(244, 104, pen =>
    {
        pen.Ink.Line(UiShape.Oval(122, 52, 112, 42), 17);
        pen.Ink.Line(UiShape.Oval(122, 52, 112, 42), 8, UiColour.Gold);
    });

    /// <summary>The wooden tray of the match board.</summary>
    public static readonly Drawing Tray = new(120, 120, 44, pen =>
    {
        pen.Body(UiShape.Round(4, 4, 112, 112, 30), UiColour.Wood, outline: 6);
        var floor = UiShape.Round(16, 16, 88, 88, 20);
        pen.Ink.Fill(floor, UiColour.Night);
        pen.Ink.Line(floor, 4);
    });

    /// <summary>White, to be tinted or to mask with: a rounded sheet and a disc.</summary>
    public static readonly Drawing
        Rounded = new(80, 80, 30, pen => pen.Ink.Fill(UiShape.Round(0, 0, 80, 80, 30), SKColors.White)),
        Circle = new(128, 128, pen => pen.Dot(64, 64, 63, SKColors.White));

    private static Drawing Bulb(SKColor colour, [CallerMemberName] string name = "") => Drawing.Around(new(-68, -140, 68, 14), pen =>
    {
        var shape = UiShape.Oval(0, -72, 52).And(UiShape.Soft(4, "M-26 -34L0 0L26 -34Z"));
        pen.Ink.SoftShadow(shape, 5, 90);
        pen.Body(shape, colour, outline: 6);
    }, name);

    private static Drawing Disc(SKColor colour, [CallerMemberName] string name = "") => Drawing.Around(new(-80, -50, 80, 62), pen =>
    {
        pen.Body(UiShape.Oval(0, 12, 76, 46), Ink.Shade(colour, 0.4f), outline: 6, depth: 0);
        pen.Body(UiShape.Oval(0, 0, 76, 46), colour, outline: 6);
    }, name);
}
