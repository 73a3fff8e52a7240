namespace Tessaroon.Art;

/// <summary>What players may wear on their head picture: grounds beyond those of the elements, a ring for each ground, and pins.</summary>
internal static class AvatarArt
{
    private static readonly (string Name, SKColor Colour, Icon Sign)[] MoreGrounds =
    [
        ("GroundVip", Palette.Gold, Icons.Crown), ("GroundToast", Palette.Pink, Icons.Heart), ("GroundWood", Palette.Wood, Icons.Hammer),
        ("GroundOrange", Palette.Orange, Icons.Food), ("GroundStone", Palette.Stone, Icons.Shield),
        ("GroundSlate", Palette.Slate, Icons.Zombie),
    ];

    private static readonly Icon PinToast = new(pen =>
    {
        pen.Body("M24 44C6 36 14 12 36 12H64C86 12 94 36 76 44V80Q76 88 68 88H32Q24 88 24 80Z", Palette.Plank, () =>
            pen.Fill("M33 39C20 34 24 21 38 21H62C76 21 80 34 67 39V79H33Z", Palette.Cream));
        pen.Body(Shapes.Rect(39, 40, 22, 20, 5).Turn(12), Palette.Gold, outline: 3, depth: 3);
    });

    [PictureSet("headbgicon")]
    public static IEnumerable<Drawing> Grounds => MoreGrounds.Select(each => Ground(each.Name, each.Colour));

    /// <summary>One for each ground, named after it. Every player begins with the first, which is plain.</summary>
    [PictureSet("headbgicon")]
    public static IEnumerable<Drawing> Rings =>
    [
        Ring("GroundFire", Palette.Gold, null),
        .. Enum.GetValues<Element>().Skip(1).Select(each => Ring($"Ground{each}", Palette.Of(each), Icons.Of(each))),
        .. MoreGrounds.Select(each => Ring(each.Name, each.Colour, each.Sign)),
    ];

    /// <summary>The smile stands in for a pin whose picture is missing.</summary>
    [PictureSet("headpinicon")]
    public static IEnumerable<Drawing> Pins =>
    [
        .. new[]
        {
            Icons.Trophy, Icons.Heart, Icons.Star, Icons.Hammer, Icons.Food, Icons.Shield, Icons.Leaf, Icons.Moon, Icons.Zombie, PinToast,
        }.Select(icon => icon.Drawing),
        Icons.Smile.Drawing with { Name = "UI_expression_0" },
    ];

    private static Drawing Ground(string name, SKColor colour) =>
        new(Portrait.Size, Portrait.Size, pen => pen.Inside(Portrait.Window, () =>
        {
            pen.Sunburst(Portrait.Size / 2f, Portrait.Size * 0.6f, colour);
            pen.Twinkle(34, 40, 15);
            pen.Twinkle(148, 34, 11);
            pen.Twinkle(152, 118, 13);
        }), name);

    private static Drawing Ring(string ground, SKColor colour, Icon? sign) => new(Portrait.Size, Portrait.Size, pen =>
    {
        Theme.PaintRing(pen, colour);
        sign?.Draw(pen.Canvas, 65, -1, 50);
    }, $"{ground}Ring");
}
