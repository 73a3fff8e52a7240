namespace Tessaroon.Art;

/// <summary>The heroes of the city, four for each element.</summary>
public static class Heroes
{
    public static readonly Person[] All =
    [
        // Fire
        new("Brunna Ambert", "blacksmith", Element.Fire, 4)
        {
            Build = Build.Broad, Skin = Dye.Tan, Face = Faces.Square, Eyes = Eyes.Keen, Brows = Brows.Stern, EyeDye = Dye.Leaf,
            Mouth = Mouths.Grin, Marks = [Marks.Soot], Hair = Hairs.Bun, HairDye = Dye.Ginger, Hat = Hats.Headband,
            Outfit = Outfits.Apron, Cloth = Dye.Sea, Trim = Dye.Leather, Tool = Tools.Hammer,
        },
        new("Basko Tomm", "cook", Element.Fire, 2)
        {
            Build = Build.Stout, Face = Faces.Jowly, Eyes = Eyes.Happy, Nose = Noses.Big, Mouth = Mouths.Laugh, Beard = Beards.Curl,
            HairDye = Dye.Coal, Hat = Hats.Cook, Outfit = Outfits.Cook, Trim = Dye.Red, Tool = Tools.Pan,
        },
        new("Zizi Fenn", "firework maker", Element.Fire, 3)
        {
            Build = Build.Child, Skin = Dye.Rose, Eyes = Eyes.Wide, Brows = Brows.Raised, EyeDye = Dye.Violet, Mouth = Mouths.Gap,
            Marks = [Marks.Freckles], Hair = Hairs.Spiky, HairDye = Dye.Pink, Hat = Hats.Goggles, Outfit = Outfits.Overalls,
            Cloth = Dye.Violet, Trim = Dye.Gold, Tool = Weapons.Rocket, Portrait = Moves.Wave,
        },
        new("Odo Cinder", "welder", Element.Fire, 1)
        {
            Skin = Dye.Umber, Face = Faces.Long, Eyes = Eyes.Kind, Mouth = Mouths.Smirk, Beard = Beards.Fork, Nose = Noses.Broad,
            HairDye = Dye.Ash, Hat = Helmets.Welder, Outfit = Outfits.Jacket, Cloth = Dye.Slate, Trim = Dye.Red, Tool = Weapons.Torch,
        },
        // Water
        new("Joss Brackwater", "fisher", Element.Water, 3)
        {
            Build = Build.Stout, Face = Faces.Jowly, Eyes = Eyes.Kind, Brows = Brows.Bushy, Nose = Noses.Big, EyeDye = Dye.Blue,
            Mouth = Mouths.Smile, Beard = Beards.Full, HairDye = Dye.Snow, Hat = Hats.Souwester, Outfit = Outfits.Raincoat,
            Cloth = Dye.Gold, Tool = Weapons.Fish,
        },
        new("Mirel Tappe", "engineer", Element.Water, 4)
        {
            Build = Build.Slim, Skin = Dye.Umber, Face = Faces.Heart, Eyes = Eyes.Lashes, Mouth = Mouths.Grin, Extra = Extras.Earring,
            Hair = Hairs.Curly, HairDye = Dye.Coal, Hat = Hats.Goggles, Outfit = Outfits.Overalls, Cloth = Dye.Blue, Trim = Dye.Orange,
            Tool = Tools.Wrench,
        },
        new("Dorro Kest", "fire chief", Element.Water, 5)
        {
            Build = Build.Broad, Skin = Dye.Copper, Face = Faces.Square, Eyes = Eyes.Keen, Brows = Brows.Stern, Nose = Noses.Broad,
            Mouth = Mouths.Stern, Beard = Beards.Walrus, HairDye = Dye.Chestnut, Hat = Helmets.Fire, Outfit = Costumes.FireCoat,
            Cloth = Dye.Navy, Trim = Dye.Red, Tool = Tools.Axe,
        },
        new("Pippa Sorbet", "ice-cream seller", Element.Water, 1)
        {
            Build = Build.Slim, Skin = Dye.Rose, Eyes = Eyes.Wink, EyeDye = Dye.Blue, Mouth = Mouths.Laugh, Hair = Hairs.Bob,
            HairDye = Dye.Sea, Hat = Hats.Cornet, Outfit = Outfits.Striped, Cloth = Dye.Pink, Trim = Dye.White, Tool = Tools.Lolly,
            Portrait = Moves.Wave,
        },
        // Nature
        new("Lirren Vale", "archer", Element.Nature, 5)
        {
            Build = Build.Slim, Face = Faces.Heart, Eyes = Eyes.Keen, EyeDye = Dye.Leaf, Mouth = Mouths.Smirk, Hair = Hairs.Braid,
            HairDye = Dye.Straw, Hat = Hats.Hood, Outfit = Outfits.Tunic, Cloth = Dye.Pine, Trim = Dye.Gold, Cape = Capes.Quiver,
            Tool = Weapons.Arrow, OffHand = Weapons.Bow, Attack = Moves.Shoot, Portrait = Moves.Aim,
        },
        new("Tarko Bruin", "beast tamer", Element.Nature, 4)
        {
            Build = Build.Broad, Skin = Dye.Tan, Face = Faces.Square, Eyes = Eyes.Open, Brows = Brows.Bushy, Nose = Noses.Big,
            Mouth = Mouths.Laugh, Marks = [Marks.Paint], Beard = Beards.Fork, HairDye = Dye.Coal, Hat = Hats.Bear, Outfit = Costumes.Fur,
            Cloth = Dye.Bark, Trim = Dye.Leather, Tool = Weapons.Bone,
        },
        new("Pia Ferngate", "scout", Element.Nature, 2)
        {
            Build = Build.Child, Skin = Dye.Copper, Eyes = Eyes.Wide, Mouth = Mouths.Gap, Marks = [Marks.Freckles], Hair = Hairs.Pigtails,
            HairDye = Dye.Chestnut, Hat = Hats.Scout, Outfit = Outfits.Scout, Cloth = Dye.Leaf, Trim = Dye.Orange, Trousers = Dye.Leather,
            Tool = Weapons.Slingshot, Cape = Capes.Pack, Portrait = Moves.Wave,
        },
        new("Maud Thistle", "gardener", Element.Nature, 1)
        {
            Build = Build.Stout, Skin = Dye.Rose, Eyes = Eyes.Kind, Brows = Brows.Thin, Extra = Extras.Glasses, Hair = Hairs.Bun,
            HairDye = Dye.Snow, Hat = Hats.Straw, Outfit = Outfits.Cardigan, Cloth = Dye.Pink, Trim = Dye.Leaf, Tool = Tools.Fork,
        },
        // Light
        new("Aldo Brightwell", "knight", Element.Light, 5)
        {
            Build = Build.Broad, Skin = Dye.Peach, Face = Faces.Square, Eyes = Eyes.Open, EyeDye = Dye.Blue, Mouth = Mouths.Grin,
            HairDye = Dye.Straw, Hat = Helmets.Knight, Outfit = Costumes.Plate, Cloth = Dye.Blue, Trim = Dye.Red, Boots = Dye.Steel,
            Cape = Capes.Cape, Tool = Weapons.Sword, OffHand = Weapons.Shield, Portrait = Moves.Guard,
        },
        new("Senna Halm", "medic", Element.Light, 3)
        {
            Build = Build.Slim, Skin = Dye.Copper, Eyes = Eyes.Lashes, Mouth = Mouths.Lips, Hair = Hairs.Bob, HairDye = Dye.Coal,
            Hat = Hats.Nurse, Outfit = Costumes.Doctor, Cloth = Dye.Sea, Tool = Tools.Syringe,
        },
        new("Tomas Wick", "lamplighter", Element.Light, 2)
        {
            Skin = Dye.Rose, Face = Faces.Long, Eyes = Eyes.Open, Brows = Brows.Worried, Nose = Noses.Hook, EyeDye = Dye.Pine,
            Mouth = Mouths.Smile, Hair = Hairs.Short, HairDye = Dye.Ginger, Hat = Hats.Flat, Outfit = Outfits.Jacket, Cloth = Dye.Pine,
            Trim = Dye.Cream, Trousers = Dye.Leather, Tool = Tools.Lantern,
        },
        new("Rufus Peal", "town crier", Element.Light, 1)
        {
            Build = Build.Stout, Skin = Dye.Umber, Face = Faces.Jowly, Eyes = Eyes.Happy, Mouth = Mouths.Laugh, Nose = Noses.Broad,
            Hair = Hairs.Curly, HairDye = Dye.Snow, Hat = Hats.Tricorn, Outfit = Costumes.Tails, Cloth = Dye.Red, Trim = Dye.Cream,
            Tool = Tools.Bell, Portrait = Moves.Wave,
        },
        // Dark
        new("Quillon Moor", "professor", Element.Dark, 3)
        {
            Skin = Dye.Rose, Face = Faces.Long, Eyes = Eyes.Wide, Brows = Brows.Bushy, Nose = Noses.Hook, Mouth = Mouths.Grin,
            Extra = Extras.Glasses, Hair = Hairs.Storm, HairDye = Dye.Snow, Outfit = Costumes.Doctor, Cloth = Dye.Violet,
            Tool = Weapons.Flask,
        },
        new("Vesna Dusk", "night runner", Element.Dark, 4)
        {
            Build = Build.Slim, Face = Faces.Heart, Eyes = Eyes.Sly, EyeDye = Dye.Violet, Mouth = Mouths.Smirk, Marks = [Marks.Mask],
            HairDye = Dye.Plumhair, Hat = Hats.Hood, Outfit = Costumes.Thief, Cloth = Dye.Night, Trim = Dye.Red, Tool = Weapons.Dagger,
        },
        new("Gorm Tallow", "gravedigger", Element.Dark, 2)
        {
            Build = Build.Normal, Skin = Dye.Pale, Face = Faces.Long, Eyes = Eyes.Sly, Nose = Noses.Hook, Mouth = Mouths.Stern,
            Beard = Beards.Chin, HairDye = Dye.Coal, Hat = Hats.Top, Outfit = Costumes.Tails, Cloth = Dye.Night, Trim = Dye.Violet,
            Tool = Tools.Shovel,
        },
        new("Morwen Sable", "witch", Element.Dark, 5)
        {
            Build = Build.Slim, Skin = Dye.Tan, Face = Faces.Heart, Eyes = Eyes.Lashes, EyeDye = Dye.Leaf, Mouth = Mouths.Smirk,
            Hair = Hairs.Long, HairDye = Dye.Plumhair, Hat = Hats.Witch, Outfit = Costumes.Robe, Cloth = Dye.Night, Trim = Dye.Orange,
            Tool = Weapons.Staff,
        },
    ];
}
