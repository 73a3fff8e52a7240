namespace Tessaroon.Art;

/// <summary>The grounds and pins of the head picture that everybody may wear, beyond those of the elements.</summary>
internal static class AvatarArt
{
    public static IEnumerable<Drawing> Grounds =>
    [
        ShopArt.Ground("GroundWood", Palette.Wood), ShopArt.Ground("GroundOrange", Palette.Orange),
        ShopArt.Ground("GroundStone", Palette.Stone), ShopArt.Ground("GroundSlate", Palette.Slate),
    ];

    /// <summary>The last stands in for a pin whose picture is missing.</summary>
    public static IEnumerable<Drawing> Pins => new[]
    {
        Icons.Trophy, Icons.Heart, Icons.Star, Icons.Hammer, Icons.Food, Icons.Shield, Icons.Leaf, Icons.Moon, Icons.Zombie,
    }.Select(icon => icon.Drawing).Append(Icons.Smile.Drawing with { Name = "UI_expression_0" });
}
