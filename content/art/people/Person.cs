namespace Tessaroon.Art;

/// <summary>Everything that makes one character: a few choices from the kit. Whatever is left out has a plain default.</summary>
public sealed record Person(string Name, string Trade, Element Element = Element.Light, int Quality = 1)
{
    public Build Build { get; init; } = Build.Normal;

    public SKColor Skin { get; init; } = Palette.Peach;
    public SKColor HairDye { get; init; } = Palette.Chestnut;
    public SKColor EyeDye { get; init; } = Palette.DarkWood;
    public SKColor Cloth { get; init; } = Palette.Denim;
    public SKColor Trim { get; init; } = Palette.Cream;
    public SKColor Trousers { get; init; } = Palette.Slate;
    public SKColor Boots { get; init; } = Palette.DarkWood;

    public string Face { get; init; } = Faces.Round;
    public Action<PeoplePen> Eyes { get; init; } = Art.Eyes.Open;
    public Action<PeoplePen> Brows { get; init; } = Art.Brows.Calm;
    public Action<PeoplePen> Nose { get; init; } = Noses.Button;
    public Action<PeoplePen> Mouth { get; init; } = Mouths.Smile;
    public Action<PeoplePen>? Beard { get; init; }
    public Action<PeoplePen>[] Marks { get; init; } = [];
    public Action<PeoplePen>? Extra { get; init; }
    public Piece Hair { get; init; } = Hairs.Short;
    public Piece? Hat { get; init; }

    public Outfit Outfit { get; init; } = Outfits.Shirt;
    public Piece? Cape { get; init; }
    public Action<PeoplePen>? Tool { get; init; }
    public Action<PeoplePen>? OffHand { get; init; }

    /// <summary>How the person poses for the card.</summary>
    public Move Portrait { get; init; } = Moves.Proud;
    public Move Attack { get; init; } = Moves.Swing;
    public Move Walk { get; init; } = Moves.Walk;

    /// <summary>Names the person's pictures: a hero's first name, anybody else's whole name without blanks.</summary>
    public string ShortName => Heroes.All.Any(hero => hero.Name == Name) ? Name.Split(' ')[0] : Name.Replace(" ", "");
}
