/*
 * Draws a dusk sky, and the discs, rods and glow for the talents on it. Disc and Rod take the
 * picture's name from the field they initialise, so a renamed field renames its picture, and equal
 * rods can exist under two names. Sky is painted from back to front: gradient, stars, roofs, lit
 * windows.
 */
using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>Talents are the stars over the city: the sky, the discs and the rods between them.</summary>
[PictureSet("talent")]
public static class TalentArt
{
    private const int SkyWidth = 976, SkyHeight = 1294;

    /// <summary>
    /// Must stay above the discs and rods: static fields are set in the order in which they are
    /// written, and a later Milk would still be transparent when they read it.
    /// </summary>
    private static readonly SKColor Milk = Palette.Light(Palette.Cream, 0.8f);

    public static readonly Drawing
        Ui_Talent_frame_001 = Disc(Palette.Gold, Palette.Orange),
        Ui_Talent_frame_002 = Disc(Milk, Palette.Blue),
        Ui_Talent_frame_003 = Rod(Palette.Slate),
        Ui_Talent_frame_004 = Rod(Palette.Slate),
        Ui_Talent_frame_005 = Rod(Milk),
        Ui_Talent_frame_006 = Rod(Palette.Gold);

    /// <summary>For a talent that has no class of its own.</summary>
    public static readonly Drawing Fighter = Icons.Sword.Drawing with { Name = "icon_talent_fighter" };

    public static readonly Drawing Halo = new(300, 300, pen => pen.Glow(150, 150, 148, SKColors.White)) { Density = 1 };

    public static readonly Drawing Sky = new(SkyWidth, SkyHeight, pen =>
    {
        SKColor[] dusk = [Palette.Dusk, SKColor.Parse("#6C6BB0"), SKColor.Parse("#C98BA6")];
        pen.Fill(Shapes.Rect(0, 0, SkyWidth, SkyHeight),
            SKShader.CreateLinearGradient(new(0, 0), new(0, SkyHeight), dusk, [0, 0.6f, 1], SKShaderTileMode.Clamp));
        for (var i = 1; i <= 30; i++)
        {
            // The fractions of i times 0.618 and 0.291 scatter the stars without chance, so the
            // sky comes out the same each time. Star 1 lies at x 603, y 311 with size 13. y stays
            // between 20 and 1020, above the highest ridge at 1060.
            pen.Twinkle(i * 0.618f % 1 * SkyWidth, (i * 0.291f % 1 * 1000) + 20, 8 + (i % 3 * 5), Palette.WarmWhite.WithAlpha(150));
        }

        var roofs = Palette.Night.WithAlpha(120);
        pen.Fill("M0 1294V1148L74 1084L148 1148V1198L210 1148L272 1198V1294Z", roofs);
        pen.Fill("M976 1294V1128L898 1060L820 1128V1188H784L728 1144L672 1188V1294Z", roofs);
        foreach (var (x, y) in new[] { (58, 1168), (194, 1218), (882, 1154), (714, 1210) })
        {
            pen.Fill(Shapes.Rect(x, y, 30, 38, 7), Palette.Gold.WithAlpha(210));
        }
    }) { Density = 1 };

    private static Drawing Disc(SKColor ring, SKColor floor, [CallerMemberName] string name = "") => new(180, 180, pen =>
    {
        pen.Body(Shapes.Oval(90, 90, 84), ring, outline: 6, depth: 9);
        pen.Body(Shapes.Oval(90, 90, 64), floor, outline: 5, depth: 7);
    }, name);

    /// <summary>
    /// Fills the full height of 40 with no line across the ends, so rods laid end to end join. The
    /// dark edge is (30 - 19) / 2 = 5.5 on each side.
    /// </summary>
    private static Drawing Rod(SKColor colour, [CallerMemberName] string name = "") => new(34, 40, pen =>
    {
        pen.Fill(Shapes.Rect(2, 0, 30, 40), Palette.Plum);
        pen.Fill(Shapes.Rect(7.5f, 0, 19, 40), colour);
    }, name);
}
