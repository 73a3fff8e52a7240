namespace Tessaroon.Art;

/// <summary>The rings of the head picture, and the grounds and pins that everybody may wear beyond those of the elements.</summary>
internal static class AvatarArt
{
    public static IEnumerable<Drawing> Grounds =>
    [
        ShopArt.Ground("GroundWood", Palette.Wood), ShopArt.Ground("GroundOrange", Palette.Orange),
        ShopArt.Ground("GroundStone", Palette.Stone), ShopArt.Ground("GroundSlate", Palette.Slate),
    ];

    /// <summary>One for each ground, named after it. Every player begins with the first, which is plain.</summary>
    public static IEnumerable<Drawing> Rings =>
    [
        Ring("GroundFire", Palette.Gold, null),
        .. Enum.GetValues<Element>().Skip(1).Select(each => Ring($"Ground{each}", Palette.Of(each), Icons.Of(each))),
        Ring("GroundWood", Palette.Wood, Icons.Hammer), Ring("GroundOrange", Palette.Orange, Icons.Food),
        Ring("GroundStone", Palette.Stone, Icons.Shield), Ring("GroundSlate", Palette.Slate, Icons.Zombie),
        Ring("GroundVip", Palette.Gold, Icons.Crown), Ring("GroundToast", Palette.Pink, Icons.Heart),
    ];

    /// <summary>The last stands in for a pin whose picture is missing.</summary>
    public static IEnumerable<Drawing> Pins => new[]
    {
        Icons.Trophy, Icons.Heart, Icons.Star, Icons.Hammer, Icons.Food, Icons.Shield, Icons.Leaf, Icons.Moon, Icons.Zombie,
    }.Select(icon => icon.Drawing).Append(Icons.Smile.Drawing with { Name = "UI_expression_0" });

    private static Drawing Ring(string ground, SKColor colour, Icon? sign) => new(180, 180, pen =>
    {
        Theme.PaintRing(pen, colour);
        sign?.Draw(pen.Canvas, 65, -1, 50);
    }, $"{ground}Ring");
}
