namespace Tessaroon.Art;

/// <summary>The heroes of the city, four for each element.</summary>
public static class Heroes
{
    public static readonly Person[] All =
    [
        // Fire
        new("Brunna Ambert", "blacksmith", Element.Fire, 4)
        {
            Build = Build.Broad, Skin = Palette.Tan, Face = Faces.Square, Eyes = Eyes.Keen, Brows = Brows.Stern, EyeDye = Palette.Clover,
            Mouth = Mouths.Grin, Marks = [Marks.Soot], Hair = Hairs.Bun, HairDye = Palette.Ginger, Hat = Hats.Headband,
            Outfit = Outfits.Apron, Cloth = Palette.Water, Trim = Palette.Wood, Tool = Tools.Hammer,
        },
        new("Basko Tomm", "cook", Element.Fire, 2)
        {
            Build = Build.Stout, Face = Faces.Jowly, Eyes = Eyes.Happy, Nose = Noses.Big, Mouth = Mouths.Laugh, Beard = Beards.Curl,
            HairDye = Palette.Coal, Hat = Hats.Cook, Outfit = Outfits.Cook, Trim = Palette.Red, Tool = Tools.Pan,
        },
        new("Zizi Fenn", "firework maker", Element.Fire, 3)
        {
            Build = Build.Child, Skin = Palette.Rose, Eyes = Eyes.Wide, Brows = Brows.Raised, EyeDye = Palette.Dark, Mouth = Mouths.Gap,
            Marks = [Marks.Freckles], Hair = Hairs.Spiky, HairDye = Palette.Pink, Hat = Hats.Goggles, Outfit = Outfits.Overalls,
            Cloth = Palette.Dark, Trim = Palette.Gold, Tool = Weapons.Rocket, Portrait = Moves.Wave,
        },
        new("Odo Cinder", "welder", Element.Fire, 1)
        {
            Skin = Palette.Umber, Face = Faces.Long, Eyes = Eyes.Kind, Mouth = Mouths.Smirk, Beard = Beards.Fork, Nose = Noses.Broad,
            HairDye = Palette.Ash, Hat = Helmets.Welder, Outfit = Outfits.Jacket,
            Cloth = Palette.Slate, Trim = Palette.Red, Tool = Weapons.Torch,
        },
        // Water
        new("Joss Brackwater", "fisher", Element.Water, 3)
        {
            Build = Build.Stout, Face = Faces.Jowly, Eyes = Eyes.Kind, Brows = Brows.Bushy, Nose = Noses.Big, EyeDye = Palette.Denim,
            Mouth = Mouths.Smile, Beard = Beards.Full, HairDye = Palette.Snow, Hat = Hats.Souwester, Outfit = Outfits.Raincoat,
            Cloth = Palette.Gold, Tool = Weapons.Fish,
        },
        new("Mirel Tappe", "engineer", Element.Water, 4)
        {
            Build = Build.Slim, Skin = Palette.Umber, Face = Faces.Heart, Eyes = Eyes.Lashes, Mouth = Mouths.Grin, Extra = Extras.Earring,
            Hair = Hairs.Curly, HairDye = Palette.Coal, Hat = Hats.Goggles,
            Outfit = Outfits.Overalls, Cloth = Palette.Denim, Trim = Palette.Orange,
            Tool = Tools.Wrench,
        },
        new("Dorro Kest", "fire chief", Element.Water, 5)
        {
            Build = Build.Broad, Skin = Palette.Bronze, Face = Faces.Square, Eyes = Eyes.Keen, Brows = Brows.Stern, Nose = Noses.Broad,
            Mouth = Mouths.Stern, Beard = Beards.Walrus, HairDye = Palette.Chestnut, Hat = Helmets.Fire, Outfit = Costumes.FireCoat,
            Cloth = Palette.Navy, Trim = Palette.Red, Tool = Tools.Axe,
        },
        new("Pippa Sorbet", "ice-cream seller", Element.Water, 1)
        {
            Build = Build.Slim, Skin = Palette.Rose, Eyes = Eyes.Wink, EyeDye = Palette.Denim, Mouth = Mouths.Laugh, Hair = Hairs.Bob,
            HairDye = Palette.Water, Hat = Hats.Cornet, Outfit = Outfits.Striped,
            Cloth = Palette.Pink, Trim = Palette.Milk, Tool = Tools.Lolly,
            Portrait = Moves.Wave,
        },
        // Nature
        new("Lirren Vale", "archer", Element.Nature, 5)
        {
            Build = Build.Slim, Face = Faces.Heart, Eyes = Eyes.Keen, EyeDye = Palette.Clover, Mouth = Mouths.Smirk, Hair = Hairs.Braid,
            HairDye = Palette.Blond, Hat = Hats.Hood, Outfit = Outfits.Tunic,
            Cloth = Palette.Pine, Trim = Palette.Gold, Cape = Capes.Quiver,
            Tool = Weapons.Arrow, OffHand = Weapons.Bow, Attack = Moves.Shoot, Portrait = Moves.Aim,
        },
        new("Tarko Bruin", "beast tamer", Element.Nature, 4)
        {
            Build = Build.Broad, Skin = Palette.Tan, Face = Faces.Square, Eyes = Eyes.Open, Brows = Brows.Bushy, Nose = Noses.Big,
            Mouth = Mouths.Laugh, Marks = [Marks.Paint], Beard = Beards.Fork,
            HairDye = Palette.Coal, Hat = Hats.Bear, Outfit = Costumes.Fur,
            Cloth = Palette.DarkWood, Trim = Palette.Wood, Tool = Weapons.Bone,
        },
        new("Pia Ferngate", "scout", Element.Nature, 2)
        {
            Build = Build.Child, Skin = Palette.Bronze, Eyes = Eyes.Wide,
            Mouth = Mouths.Gap, Marks = [Marks.Freckles], Hair = Hairs.Pigtails,
            HairDye = Palette.Chestnut, Hat = Hats.Scout, Outfit = Outfits.Scout,
            Cloth = Palette.Clover, Trim = Palette.Orange, Trousers = Palette.Wood,
            Tool = Weapons.Slingshot, Cape = Capes.Pack, Portrait = Moves.Wave,
        },
        new("Maud Thistle", "gardener", Element.Nature, 1)
        {
            Build = Build.Stout, Skin = Palette.Rose, Eyes = Eyes.Kind, Brows = Brows.Thin, Extra = Extras.Glasses, Hair = Hairs.Bun,
            HairDye = Palette.Snow, Hat = Hats.Straw, Outfit = Outfits.Cardigan,
            Cloth = Palette.Pink, Trim = Palette.Clover, Tool = Tools.Fork,
        },
        // Light
        new("Aldo Brightwell", "knight", Element.Light, 5)
        {
            Build = Build.Broad, Skin = Palette.Peach, Face = Faces.Square, Eyes = Eyes.Open, EyeDye = Palette.Denim, Mouth = Mouths.Grin,
            HairDye = Palette.Blond, Hat = Helmets.Knight, Outfit = Costumes.Plate,
            Cloth = Palette.Denim, Trim = Palette.Red, Boots = Palette.Steel,
            Cape = Capes.Cape, Tool = Weapons.Sword, OffHand = Weapons.Shield, Portrait = Moves.Guard,
        },
        new("Senna Halm", "medic", Element.Light, 3)
        {
            Build = Build.Slim, Skin = Palette.Bronze, Eyes = Eyes.Lashes, Mouth = Mouths.Lips, Hair = Hairs.Bob, HairDye = Palette.Coal,
            Hat = Hats.Nurse, Outfit = Costumes.Doctor, Cloth = Palette.Water, Tool = Tools.Syringe,
        },
        new("Tomas Wick", "lamplighter", Element.Light, 2)
        {
            Skin = Palette.Rose, Face = Faces.Long, Eyes = Eyes.Open, Brows = Brows.Worried, Nose = Noses.Hook, EyeDye = Palette.Pine,
            Mouth = Mouths.Smile, Hair = Hairs.Short, HairDye = Palette.Ginger,
            Hat = Hats.Flat, Outfit = Outfits.Jacket, Cloth = Palette.Pine,
            Trim = Palette.Cream, Trousers = Palette.Wood, Tool = Tools.Lantern,
        },
        new("Rufus Peal", "town crier", Element.Light, 1)
        {
            Build = Build.Stout, Skin = Palette.Umber, Face = Faces.Jowly, Eyes = Eyes.Happy, Mouth = Mouths.Laugh, Nose = Noses.Broad,
            Hair = Hairs.Curly, HairDye = Palette.Snow, Hat = Hats.Tricorn,
            Outfit = Costumes.Tails, Cloth = Palette.Red, Trim = Palette.Cream,
            Tool = Tools.Bell, Portrait = Moves.Wave,
        },
        // Dark
        new("Quillon Moor", "professor", Element.Dark, 3)
        {
            Skin = Palette.Rose, Face = Faces.Long, Eyes = Eyes.Wide, Brows = Brows.Bushy, Nose = Noses.Hook, Mouth = Mouths.Grin,
            Extra = Extras.Glasses, Hair = Hairs.Storm, HairDye = Palette.Snow, Outfit = Costumes.Doctor, Cloth = Palette.Dark,
            Tool = Weapons.Flask,
        },
        new("Vesna Dusk", "night runner", Element.Dark, 4)
        {
            Build = Build.Slim, Face = Faces.Heart, Eyes = Eyes.Sly, EyeDye = Palette.Dark, Mouth = Mouths.Smirk, Marks = [Marks.Mask],
            HairDye = Palette.Orchid, Hat = Hats.Hood, Outfit = Costumes.Thief,
            Cloth = Palette.Twilight, Trim = Palette.Red, Tool = Weapons.Dagger,
        },
        new("Gorm Tallow", "gravedigger", Element.Dark, 2)
        {
            Build = Build.Normal, Skin = Palette.Pale, Face = Faces.Long, Eyes = Eyes.Sly, Nose = Noses.Hook, Mouth = Mouths.Stern,
            Beard = Beards.Chin, HairDye = Palette.Coal, Hat = Hats.Top,
            Outfit = Costumes.Tails, Cloth = Palette.Twilight, Trim = Palette.Dark,
            Tool = Tools.Shovel,
        },
        new("Morwen Sable", "witch", Element.Dark, 5)
        {
            Build = Build.Slim, Skin = Palette.Tan, Face = Faces.Heart, Eyes = Eyes.Lashes, EyeDye = Palette.Clover, Mouth = Mouths.Smirk,
            Hair = Hairs.Long, HairDye = Palette.Orchid, Hat = Hats.Witch,
            Outfit = Costumes.Robe, Cloth = Palette.Twilight, Trim = Palette.Orange,
            Tool = Weapons.Staff,
        },
    ];

    /// <param name="name">The first name.</param>
    public static Person Named(string name) => All.First(hero => hero.ShortName == name);
}
