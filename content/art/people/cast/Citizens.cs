namespace Tessaroon.Art;

/// <summary>People of the city, to fill the streets.</summary>
public static class Citizens
{
    /// <summary>The player's face until another is chosen: just out of bed, and before everybody else.</summary>
    public static readonly Person EarlyBird = new("Early Bird", "first awake")
    {
        Skin = Palette.Tan, Eyes = Eyes.Open, Brows = Brows.Raised, Mouth = Mouths.Grin, EyeDye = Palette.Clover,
        Hair = Hairs.Spiky, HairDye = Palette.Chestnut, Hat = Hats.SleepMask,
        Outfit = Outfits.Pyjamas, Cloth = Palette.Water, Trim = Palette.Milk,
    };

    public static readonly Person[] All =
    [
        new("Nela", "baker")
        {
            Build = Build.Stout, Skin = Palette.Rose, Eyes = Eyes.Happy,
            Hat = Hats.Scarf, HairDye = Palette.Ginger, Outfit = Outfits.Cardigan,
            Cloth = Palette.Red, Trim = Palette.Water, OffHand = Tools.Bag,
        },
        new("Ubo", "postman")
        {
            Skin = Palette.Umber, Beard = Beards.Walrus, HairDye = Palette.Coal,
            Hat = Hats.Flat, Outfit = Outfits.Jacket, Cloth = Palette.Denim,
            Trim = Palette.Gold, Trousers = Palette.Navy, Cape = Capes.Pack,
        },
        new("Tilli", "child with a balloon")
        {
            Build = Build.Child, Skin = Palette.Bronze, Eyes = Eyes.Wide, Mouth = Mouths.Gap, Hair = Hairs.Pigtails, HairDye = Palette.Coal,
            Outfit = Outfits.Dress, Cloth = Palette.Gold, Trim = Palette.Red, Tool = Tools.Balloon,
        },
        new("Grete", "sweeper")
        {
            Build = Build.Slim, Hair = Hairs.Bun, HairDye = Palette.Ash,
            Extra = Extras.Glasses, Outfit = Outfits.Overalls, Cloth = Palette.Pine,
            Trim = Palette.Cream, Tool = Tools.Broom,
        },
        new("Henk", "builder")
        {
            Build = Build.Broad, Skin = Palette.Tan, Beard = Beards.Stubble,
            Hat = Helmets.Fire, Outfit = Outfits.Striped, Cloth = Palette.Orange,
            Trim = Palette.Gold, Tool = Tools.Hammer,
        },
        new("Lia", "student")
        {
            Build = Build.Slim, Skin = Palette.Tan, Hair = Hairs.Bob,
            HairDye = Palette.Orchid, Outfit = Outfits.Raincoat, Cloth = Palette.Red,
            Trim = Palette.Gold, OffHand = Tools.Book,
        },
    ];
}
