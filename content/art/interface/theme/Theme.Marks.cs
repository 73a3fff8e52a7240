using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

public static partial class Theme
{
    /// <summary>A bubble over a building whose goods want to be fetched, placed by its tip; gold when nothing more fits in.</summary>
    public static readonly Drawing Balloon = Bulb(Palette.Light(Palette.Cream, 0.75f)), BalloonFull = Bulb(Palette.Gold);

    /// <summary>A level on a chapter's road: won, next, and still ahead.</summary>
    public static readonly Drawing DiscWon = Disc(Palette.Blue), DiscOpen = Disc(Palette.Orange), DiscShut = Disc(Palette.Stone);

    /// <summary>On the ground under the foe or camp that is aimed at.</summary>
    public static readonly Drawing Aim = new(244, 104, pen =>
    {
        pen.Line(Shapes.Oval(122, 52, 112, 42), 17);
        pen.Line(Shapes.Oval(122, 52, 112, 42), 8, Palette.Gold);
    });

    /// <summary>A white band to be tinted. Its clear rims keep the long edges smooth when it is turned.</summary>
    public static readonly Drawing Sash = new(48, 48, 12, pen => pen.Fill(Shapes.Rect(0, 4, 48, 40, 0), SKColors.White));

    /// <summary>White, to be tinted or to mask with: a rounded sheet and a disc.</summary>
    public static readonly Drawing
        Rounded = new(80, 80, 30, pen => pen.Fill(Shapes.Rect(0, 0, 80, 80, 30), SKColors.White)),
        Circle = new(128, 128, pen => pen.Dot(64, 64, 63, SKColors.White));

    private static Drawing Bulb(SKColor colour, [CallerMemberName] string name = "") => Drawing.Around(new(-68, -140, 68, 14), pen =>
    {
        var shape = Shapes.Oval(0, -72, 52).And(Shapes.Soft(4, "M-26 -34L0 0L26 -34Z"));
        pen.SoftShadow(shape, 5, 90);
        pen.Body(shape, colour, outline: 6);
    }, name);

    private static Drawing Disc(SKColor colour, [CallerMemberName] string name = "") => Drawing.Around(new(-80, -50, 80, 62), pen =>
    {
        pen.Body(Shapes.Oval(0, 12, 76, 46), Palette.Shade(colour, 0.4f), outline: 6, depth: 0);
        pen.Body(Shapes.Oval(0, 0, 76, 46), colour, outline: 6);
    }, name);
}
