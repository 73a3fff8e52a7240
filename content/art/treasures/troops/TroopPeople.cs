namespace Tessaroon.Art;

/// <summary>The leaders of the troops, by kind and tier. Their comrades wear the same and look different.</summary>
public static class TroopPeople
{
    public static readonly Person
        LidGuard = new("Lid guard", "guard")
        {
            Skin = Dye.Peach, Brows = Brows.Stern, Mouth = Mouths.Stern, Beard = Beards.Stubble, Hat = TroopGear.Saucepan, Outfit = Outfits.Apron,
            Cloth = Dye.Red, Trim = Dye.Cream, Tool = Tools.Fork,
        },
        Watch = new("Watch", "guard")
        {
            Build = Build.Broad, Skin = Dye.Copper, Eyes = Eyes.Keen, Brows = Brows.Bushy, Mouth = Mouths.Smirk, Beard = Beards.Walrus, HairDye = Dye.Coal,
            Hat = TroopGear.KettleHat, Outfit = Outfits.Jacket, Cloth = Dye.Red, Trim = Dye.Gold, Tool = TroopGear.Pike, OffHand = Weapons.Shield, Portrait = Moves.Guard,
        },
        RoyalGuard = new("Royal guard", "guard")
        {
            Build = Build.Broad, Skin = Dye.Tan, Eyes = Eyes.Keen, Brows = Brows.Stern, Mouth = Mouths.Smirk, Hat = Helmets.Knight, Outfit = Costumes.Plate,
            Cloth = Dye.Violet, Trim = Dye.Gold, Cape = Capes.Cape, Tool = Weapons.Sword, OffHand = Weapons.Shield, Portrait = Moves.Guard,
        },
        Slinger = new("Slinger", "archer")
        {
            Build = Build.Child, Skin = Dye.Tan, Eyes = Eyes.Wide, Mouth = Mouths.Gap, Marks = [Marks.Freckles], Hair = Hairs.Spiky, HairDye = Dye.Ginger,
            Hat = Hats.Headband, Outfit = Outfits.Striped, Cloth = Dye.Red, Trim = Dye.White, Tool = Weapons.Slingshot,
        },
        Hunter = new("Hunter", "archer")
        {
            Skin = Dye.Umber, Eyes = Eyes.Keen, Mouth = Mouths.Smirk, Hat = Hats.Hood, Outfit = Outfits.Tunic, Cloth = Dye.Orange, Trim = Dye.Cream,
            Cape = Capes.Quiver, Tool = Weapons.Arrow, OffHand = Weapons.Bow, Portrait = Moves.Aim,
        },
        Marksman = new("Marksman", "archer")
        {
            Skin = Dye.Rose, Face = Faces.Heart, Eyes = Eyes.Lashes, EyeDye = Dye.Blue, Mouth = Mouths.Smirk, Hair = Hairs.Long, HairDye = Dye.Straw,
            Hat = TroopGear.Plumed, Outfit = Outfits.Tunic, Cloth = Dye.Violet, Trim = Dye.Gold, Cape = Capes.Quiver, Tool = Weapons.Arrow,
            OffHand = Weapons.Bow, Portrait = Moves.Aim,
        },
        Cook = new("Soup cook", "healer")
        {
            Build = Build.Stout, Skin = Dye.Rose, Face = Faces.Jowly, Eyes = Eyes.Happy, Mouth = Mouths.Smile, HairDye = Dye.Snow, Hat = Hats.Scarf,
            Outfit = Outfits.Apron, Cloth = Dye.Orange, Trim = Dye.White, Tool = TroopGear.Ladle,
        },
        Nurse = new("Nurse", "healer")
        {
            Skin = Dye.Umber, Eyes = Eyes.Open, Mouth = Mouths.Grin, Hair = Hairs.Curly, HairDye = Dye.Coal, Hat = Hats.Nurse, Outfit = Costumes.Doctor,
            Cloth = Dye.Pink, Trim = Dye.Red, Tool = Tools.Syringe, Portrait = Moves.Wave,
        },
        Saint = new("Light bringer", "healer")
        {
            Skin = Dye.Copper, Face = Faces.Heart, Eyes = Eyes.Kind, Mouth = Mouths.Smile, HairDye = Dye.Coal, Hat = TroopGear.SunHood, Outfit = Costumes.Robe,
            Cloth = Dye.White, Trim = Dye.Gold, Tool = TroopGear.SunStaff,
        },
        Herder = new("Herder", "rider")
        {
            Build = Build.Slim, Skin = Dye.Copper, Eyes = Eyes.Wide, Mouth = Mouths.Laugh, Hat = Hats.Straw, Outfit = Outfits.Shirt, Cloth = Dye.Sea, Trim = Dye.Red,
            Tool = Tools.Broom,
        },
        Lancer = new("Lancer", "rider")
        {
            Skin = Dye.Peach, Eyes = Eyes.Keen, Mouth = Mouths.Grin, Beard = Beards.Curl, HairDye = Dye.Ginger, Hat = Helmets.Horned, Outfit = Costumes.Fur,
            Cloth = Dye.Bark, Trim = Dye.Steel, Tool = TroopGear.Pike,
        },
        Champion = new("Champion", "rider")
        {
            Skin = Dye.Umber, Eyes = Eyes.Keen, Mouth = Mouths.Smirk, Hat = Helmets.Knight, Outfit = Costumes.Plate, Cloth = Dye.Blue, Trim = Dye.Gold,
            Tool = Weapons.Sword,
        },
        Tinkerer = new("Tinkerer", "engineer")
        {
            Skin = Dye.Tan, Eyes = Eyes.Wide, Mouth = Mouths.Laugh, Hair = Hairs.Storm, HairDye = Dye.Ash, Hat = Hats.Goggles, Outfit = Outfits.Overalls,
            Cloth = Dye.Blue, Trim = Dye.Orange,
        };
}
