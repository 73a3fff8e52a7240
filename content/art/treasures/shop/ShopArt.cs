/*
 * Draws the shop's gem heaps, banner lights, tag and balloon, and lists icons from elsewhere that
 * the shop, battle pass and token sets need too. Heap and Light hold what their families share,
 * and the arrays supply only sizes and positions. The listing properties copy a drawing under
 * another name where a set asks for one, leaving the first drawing as it was.
 */
namespace Tessaroon.Art;

/// <summary>The shop's own pictures: heaps of gems, the light on its banners and the film balloon.</summary>
[PictureSet("shop")]
public static class ShopArt
{
    /// <summary>
    /// The outline lies 2 inside the picture, so Light rounds it by 2 less, 28, to keep both curves
    /// parallel.
    /// </summary>
    private const float Corner = 30;

    /// <summary>The more gems, the higher they lie; large amounts come in something to carry them.</summary>
    public static readonly Drawing[] Heaps =
    [
        Heap(1, null, (0, 0, 120)),
        Heap(2, null, (-38, 10, 96), (38, 14, 96)),
        Heap(3, null, (0, -28, 96), (-48, 26, 96), (48, 26, 96)),
        Heap(4, null, (-30, -30, 90), (36, -26, 90), (-62, 32, 90), (62, 34, 90), (0, 36, 100)),
        Heap(5, ItemIcons.Gifts[3]),
        Heap(6, Icons.ChestSilverOpen, (-70, 46, 62), (70, 44, 62), (2, 58, 62)),
        Heap(7, Icons.ChestGoldOpen, (-70, 46, 62), (70, 44, 62), (2, 58, 62)),
    ];

    /// <summary>Rays and outline for a rounded field of any colour.</summary>
    public static readonly Drawing[] Lights =
    [
        Light("LightBanner", 988, 250, 160, 130), Light("LightPass", 654, 388, 150, 230), Light("LightBasket", 988, 484, 170, 250),
        Light("LightOffer", 988, 682, 160, 250),
    ];

    public static readonly Drawing Tag = new(80, 58, 26, pen =>
        pen.Body(Shapes.Rect(2, 2, 76, 54, 20), Palette.Orange, outline: 4, depth: 5));

    /// <summary>
    /// The bounds are edges, not sizes, and 0 is the basket's underside. The hull reaches x 78 and
    /// y -230, so 6 remain all round for the outline; a larger hull needs wider bounds.
    /// </summary>
    public static readonly Drawing FilmBalloon = Drawing.Around(new(-84, -236, 84, 6), pen =>
    {
        pen.Line("M-30 -80L-20 -40M30 -80L20 -40", 4);
        var hull = "M0 -230C50 -230 78 -194 78 -156C78 -120 44 -98 30 -76H-30C-44 -98 -78 -120 -78 -156C-78 -194 -50 -230 0 -230Z";
        pen.Body(hull, Palette.Red, () =>
        {
            // The narrow red oval over the wide cream one leaves five stripes: red, cream, red,
            // cream, red.
            pen.Fill(Shapes.Oval(0, -153, 54, 82), Palette.Cream);
            pen.Fill(Shapes.Oval(0, -153, 22, 82), Palette.Red);
        }, depth: 10);
        pen.Shine(-44, -196, 13, 7);
        pen.Body(Shapes.Soft(8, "M-28 -42H28L22 0H-22Z"), Palette.Plank, () => pen.Seam("M-26 -28H26M-24 -14H24"));
    });

    [PictureSet("shop")]
    internal static IEnumerable<Drawing> Goods =>
        new[] { Icons.Gem, Icons.Hero, Icons.Troop, Icons.Vip, Icons.Star, Icons.Hammer, Icons.Crown }.Select(icon => icon.Drawing)
            .Append(Heaps[2] with { Name = "icon_resource_gem_002" });

    [PictureSet("battlepassicon")]
    internal static IEnumerable<Drawing> QuestIcons => new[]
    {
        Icons.Zombie, Icons.Food, Icons.Hammer, Icons.Energy, Icons.Sword, Icons.Supplies, Icons.City, Icons.Hero, Icons.Rise,
        Icons.HotIron, Icons.Flag, Icons.Scroll, Icons.Bag, Icons.Sun, Icons.Play,
    }.Select(icon => icon.Drawing);

    [PictureSet("token")]
    internal static IEnumerable<Drawing> Tokens =>
        [Icons.Flag.Drawing with { Name = "icon_token_pvp" }, Icons.Star.Drawing with { Name = "Ui_battlepass_frame_003" }];

    /// <summary>
    /// Gem positions are middles, measured from the centre of the heap: (-38, 10, 96) is drawn from
    /// (-86, -38). Gems come after the holder and in the order given, so the last one lies in
    /// front. A null holder is skipped, and without gems the holder stands alone.
    /// </summary>
    private static Drawing Heap(int size, Icon? holder, params (float X, float Y, float Size)[] gems) =>
        Drawing.Around(new(-120, -100, 120, 100), pen =>
        {
            pen.Rays(0, -2, 94, 12, Palette.Light(Palette.Violet, 0.72f));
            holder?.Draw(pen.Canvas, -82, -82, 164);
            foreach (var (x, y, wide) in gems) Icons.Gem.Draw(pen.Canvas, x - wide / 2, y - wide / 2, wide);
        }, $"Gems{size}");

    private static Drawing Light(string name, int width, int height, float x, float y) => new(width, height, pen =>
    {
        var frame = Shapes.Rect(2, 2, width - 4, height - 4, Corner - 2);
        // The 1400 exceeds the longest diagonal in use, about 1200 for 988 by 682, so the rays can
        // reach the far corners; Inside cuts them off at the frame.
        pen.Inside(frame, () => pen.Rays(x, y, 1400, 12, Palette.WarmWhite.WithAlpha(50), 15.5f));
        pen.Line(frame);
    }, name) { Density = 1 };
}
