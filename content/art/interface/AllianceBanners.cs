/*
 * Draws the parts of an alliance's banner and two pairs of small marks for lists. Cloth and Sign
 * take the picture's name from the field they initialise, through CallerMemberName, so renaming a
 * field renames its picture. Lamp and Stripe are handed their names, which contain spaces and so
 * could not be field names. Cloth lays one of four patterns in a second colour over the main one.
 */
using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>Banners of alliances: the cloths, and the round signs that are laid on any of them.</summary>
[PictureSet("alliance")]
public static class AllianceBanners
{
    private const float Outline = 8, ClothScale = 1.5f;

    /// <summary>
    /// Drawn on the cloth's own grid, before scaling. The paths run past the cloth, which spans 16
    /// to 184 across and 14 to 236 down, so that no band stops short of its edge.
    /// </summary>
    private const string
        Chevrons = "M-10 60L100 120L210 60V100L100 160L-10 100ZM-10 140L100 200L210 140V180L100 240L-10 180Z",
        Halves = "M100 -10H210V250H100Z",
        Bars = "M-10 40H210V80H-10ZM-10 120H210V160H-10Z",
        Stripes = "M30 -10H66V250H30ZM134 -10H170V250H134Z";

    public static readonly Drawing
        ClothBlue = Cloth(Palette.Blue, Palette.Shade(Palette.Blue, 0.25f), Halves),
        ClothRed = Cloth(Palette.Red, Palette.Shade(Palette.Red, 0.25f), Chevrons),
        ClothGreen = Cloth(Palette.Green, Palette.Gold, Stripes),
        ClothOrange = Cloth(Palette.Orange, Palette.Cream, Bars),
        ClothViolet = Cloth(Palette.Violet, Palette.Light(Palette.Violet, 0.4f), Halves),
        ClothWater = Cloth(Palette.Water, Palette.Cream, Chevrons),
        ClothNight = Cloth(Palette.Night, Palette.Dusk, Stripes),
        ClothGold = Cloth(Palette.Gold, Palette.Orange, Bars);

    public static readonly Drawing
        SignNone = Sign(null), SignSun = Sign(Icons.Sun), SignMoon = Sign(Icons.Moon), SignBread = Sign(Icons.Food),
        SignFire = Sign(Icons.Fire), SignShield = Sign(Icons.Shield), SignHeart = Sign(Icons.Heart), SignStar = Sign(Icons.Star),
        SignCrown = Sign(Icons.Crown), SignLeaf = Sign(Icons.Leaf), SignWater = Sign(Icons.Water), SignHammer = Sign(Icons.Hammer),
        SignKey = Sign(Icons.Key), SignBell = Sign(Icons.Bell);

    public static readonly Icon[] Emblems = [Icons.Sun, Icons.Sword, Icons.Heart];

    /// <summary>The lamps beside a member's rank, under the names by which the client asks for them.</summary>
    public static readonly Drawing
        Online = Lamp(Palette.Green, "Ui_alliance war_frame_023"),
        Offline = Lamp(Palette.Stone, "Ui_alliance war_frame_022");

    /// <summary>The mark of a war's side at the edge of a row.</summary>
    public static readonly Drawing
        OurSide = Stripe(Palette.Blue, "Ui_alliance war_frame_014"),
        TheirSide = Stripe(Palette.Red, "Ui_alliance war_frame_015");

    /// <summary>
    /// The inner grid is 200 wide: scaled by 1.5 it takes 300, and 9 on each side make 318. The
    /// scale applies to lines as well, so an outline of 8 comes out 12 thick.
    /// </summary>
    private static Drawing Cloth(SKColor cloth, SKColor second, string pattern, [CallerMemberName] string name = "") =>
        new(318, 366, pen => pen.Place(9, 0, () =>
        {
            pen.Canvas.Scale(ClothScale);
            pen.Body(Shapes.Soft(8, "M16 14H184V186L100 236L16 186Z"), cloth, () =>
            {
                pen.Fill(pattern, second);
                pen.Line("M16 178L100 228L184 178", 12, Palette.Gold);
            }, outline: Outline, depth: 10);
            // After the cloth, so that the pole covers its upper edge.
            pen.Body(Shapes.Rope(17, "M8 14H192"), Palette.Wood, outline: Outline, depth: 4);
        }), name);

    /// <summary>
    /// Without an icon only the pale disc is drawn. An icon of 132 with 20 on each side makes 172,
    /// so it sits in the middle.
    /// </summary>
    private static Drawing Sign(Icon? icon, [CallerMemberName] string name = "") => new(172, 172, pen =>
    {
        pen.Dot(86, 86, 84, Palette.WarmWhite);
        icon?.Draw(pen.Canvas, 20, 20, 132);
    }, name);

    private static Drawing Stripe(SKColor colour, string name) =>
        new(24, 122, pen => pen.Body(Shapes.Rect(2, 2, 20, 118, 10), colour, outline: 4, depth: 3), name);

    private static Drawing Lamp(SKColor colour, string name) =>
        new(36, 36, pen => pen.Body(Shapes.Oval(18, 18, 13, 13), colour, outline: 4, depth: 3), name);
}
