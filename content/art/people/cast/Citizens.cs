namespace Tessaroon.Art;

/// <summary>People of the city, to fill the streets.</summary>
public static class Citizens
{
    public static readonly Person[] All =
    [
        new("Nela", "baker")
        {
            Build = Build.Stout, Skin = Dye.Rose, Eyes = Eyes.Happy, Hat = Hats.Scarf, HairDye = Dye.Ginger, Outfit = Outfits.Cardigan,
            Cloth = Dye.Red, Trim = Dye.Sea, OffHand = Tools.Bag,
        },
        new("Ubo", "postman")
        {
            Skin = Dye.Umber, Beard = Beards.Walrus, HairDye = Dye.Coal, Hat = Hats.Flat, Outfit = Outfits.Jacket, Cloth = Dye.Blue,
            Trim = Dye.Gold, Trousers = Dye.Navy, Cape = Capes.Pack,
        },
        new("Tilli", "child with a balloon")
        {
            Build = Build.Child, Skin = Dye.Copper, Eyes = Eyes.Wide, Mouth = Mouths.Gap, Hair = Hairs.Pigtails, HairDye = Dye.Coal,
            Outfit = Outfits.Dress, Cloth = Dye.Gold, Trim = Dye.Red, Tool = Tools.Balloon,
        },
        new("Grete", "sweeper")
        {
            Build = Build.Slim, Hair = Hairs.Bun, HairDye = Dye.Ash, Extra = Extras.Glasses, Outfit = Outfits.Overalls, Cloth = Dye.Pine,
            Trim = Dye.Cream, Tool = Tools.Broom,
        },
        new("Henk", "builder")
        {
            Build = Build.Broad, Skin = Dye.Tan, Beard = Beards.Stubble, Hat = Helmets.Fire, Outfit = Outfits.Striped, Cloth = Dye.Orange,
            Trim = Dye.Gold, Tool = Tools.Hammer,
        },
        new("Lia", "student")
        {
            Build = Build.Slim, Skin = Dye.Tan, Hair = Hairs.Bob, HairDye = Dye.Plumhair, Outfit = Outfits.Raincoat, Cloth = Dye.Red,
            Trim = Dye.Gold, OffHand = Tools.Book,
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
            Skin = Any(Dye.Rose, Dye.Peach, Dye.Tan, Dye.Copper, Dye.Umber),
            Face = Any(Faces.Round, Faces.Square, Faces.Heart, Faces.Long, Faces.Jowly),
            Eyes = Any(Eyes.Open, Eyes.Wide, Eyes.Kind, Eyes.Happy, Eyes.Lashes),
            Nose = Any(Noses.Button, Noses.Button, Noses.Big, Noses.Broad),
            Mouth = Any(Mouths.Smile, Mouths.Grin, Mouths.Smirk, Mouths.Whistle),
            Hair = Any(Hairs.Short, Hairs.Quiff, Hairs.Curly, Hairs.Bun, Hairs.Bob, Hairs.Long, Hairs.Braid, Hairs.Pigtails),
            HairDye = Any(Dye.Coal, Dye.Coal, Dye.Chestnut, Dye.Chestnut, Dye.Ginger, Dye.Straw, Dye.Ash),
            Hat = Any(null, null, null, Hats.Flat, Hats.Straw, Hats.Scarf, Hats.Headband),
            Outfit = Any(Outfits.Shirt, Outfits.Striped, Outfits.Jacket, Outfits.Overalls, Outfits.Cardigan, Outfits.Dress, Outfits.Raincoat),
            Cloth = Any(Dye.Red, Dye.Sea, Dye.Leaf, Dye.Violet, Dye.Blue, Dye.Orange),
            Trim = Any(Dye.Cream, Dye.Gold, Dye.White),
            Trousers = Any(Dye.Slate, Dye.Navy, Dye.Leather),
            OffHand = Any(null, null, Tools.Bag, Tools.Book),
        };
    }
}
