namespace Tessaroon.Art;

/// <summary>All icons. A new one is a field in the file of its group.</summary>
[PictureSet("icons")]
public static partial class Icons
{
    /// <summary>What can be counted and paid with: resources and energies.</summary>
    [PictureSet("token")]
    public static IReadOnlyList<Icon> Tokens => [Gem, Food, Iron, People, Ore, Serum, Coin, Experience, Energy, Flag, Horn, Key];

    /// <summary>What the special skills of heroes are shown by.</summary>
    [PictureSet("heroskillicon")]
    public static IReadOnlyList<Icon> Skills =>
        [HotIron, Food, Rocket, Fire, Target, Shield, Hand, Leaf, Water, Hammer, Heart, Scroll, Battle, Sword, Moon, Potion, Sun, Bell];

    /// <summary>Guard, Craft, Scout, Care and Lore.</summary>
    [PictureSet("talent")]
    public static IReadOnlyList<Icon> Classes => [Shield, Hammer, Eye, Heart, Scroll];

    /// <summary>The signs of the elements, under their names.</summary>
    [PictureSet("herotypeicon")]
    public static IEnumerable<Drawing> Elements =>
        Enum.GetValues<Element>().Select(each => Of(each).Drawing with { Name = each.ToString() });

    public static Icon Of(Element element) => element switch
    {
        Element.Fire => Fire,
        Element.Water => Water,
        Element.Nature => Leaf,
        Element.Light => Sun,
        _ => Moon,
    };
}
