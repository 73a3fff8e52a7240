namespace Tessaroon.Art;

/// <summary>All icons. A new one is a field in the file of its group.</summary>
public static partial class Icons
{
    /// <summary>What can be counted and paid with: resources and energies.</summary>
    public static IReadOnlyList<Icon> Tokens => [Gem, Food, Iron, People, Ore, Serum, Coin, Experience, Energy, Flag, Horn, Key];

    public static Icon Of(Element element) => element switch
    {
        Element.Fire => Fire,
        Element.Water => Water,
        Element.Nature => Leaf,
        Element.Light => Sun,
        _ => Moon,
    };
}
