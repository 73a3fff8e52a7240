namespace Tessaroon.Art;

/// <summary>People of the city, to fill the streets.</summary>
public static class Citizens
{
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

    /// <summary>One of thousands of passers-by; the same number is always the same person.</summary>
    public static Person Passer(int number)
    {
        var dice = new Random(number);
        T Any<T>(params T[] choices) => choices[dice.Next(choices.Length)];

        return new("Passer-by", "citizen")
        {
            Build = Any(Build.Child, Build.Slim, Build.Normal, Build.Normal, Build.Stout, Build.Broad),
            Skin = Any(Palette.Rose, Palette.Peach, Palette.Tan, Palette.Bronze, Palette.Umber),
            Face = Any(Faces.Round, Faces.Square, Faces.Heart, Faces.Long, Faces.Jowly),
            Eyes = Any(Eyes.Open, Eyes.Wide, Eyes.Kind, Eyes.Happy, Eyes.Lashes),
            Nose = Any(Noses.Button, Noses.Button, Noses.Big, Noses.Broad),
            Mouth = Any(Mouths.Smile, Mouths.Grin, Mouths.Smirk, Mouths.Whistle),
            Hair = Any(Hairs.Short, Hairs.Quiff, Hairs.Curly, Hairs.Bun, Hairs.Bob, Hairs.Long, Hairs.Braid, Hairs.Pigtails),
            HairDye = Any(Palette.Coal, Palette.Coal, Palette.Chestnut, Palette.Chestnut, Palette.Ginger, Palette.Blond, Palette.Ash),
            Hat = Any(null, null, null, Hats.Flat, Hats.Straw, Hats.Scarf, Hats.Headband),
            Outfit = Any(Outfits.Shirt, Outfits.Striped, Outfits.Jacket,
                Outfits.Overalls, Outfits.Cardigan, Outfits.Dress, Outfits.Raincoat),
            Cloth = Any(Palette.Red, Palette.Water, Palette.Clover, Palette.Dark, Palette.Denim, Palette.Orange),
            Trim = Any(Palette.Cream, Palette.Gold, Palette.Milk),
            Trousers = Any(Palette.Slate, Palette.Navy, Palette.Wood),
            OffHand = Any(null, null, Tools.Bag, Tools.Book),
        };
    }
}
