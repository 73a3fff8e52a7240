/*
 * Holds the people of the troop badges as shared Person values, with no drawing code of its own.
 * TroopArt passes the guards, archers and healers to its squads in order of tier, Mounts seats
 * Herder, Lancer and Champion on animals, and Machinery puts Tinkerer behind both the cannon and
 * the tank. TroopBadge.Figure then draws each person in the pose that Portrait gives at time 0. A
 * change to one entry therefore reaches every picture that uses it, and Tinkerer's reaches two.
 */
namespace Tessaroon.Art;

/// <summary>The leaders of the troops, by kind and tier. Their comrades wear the same and look different.</summary>
public static class TroopPeople
{
    /// <summary>
    /// Properties that an entry leaves out keep the defaults of Person. Pose and gear belong
    /// together: both shield bearers use Moves.Guard, and both bow carriers hold the arrow as Tool,
    /// the bow as OffHand and use Moves.Aim, so swap them as a set. For squad leaders, Hat, Outfit,
    /// Cape, Cloth, Trim and Build also shape the comrades, while skin, hair colour, eyes, beard,
    /// gear and pose are replaced there. Build.Child has a further effect: it puts Slinger's feet
    /// at 200 instead of 210 in the badge. Trim colours the Pike's pennant and parts of several
    /// hats, besides its use here.
    /// </summary>
    public static readonly Person
        LidGuard = new("Lid guard", "guard")
        {
            Skin = Palette.Peach, Brows = Brows.Stern, Mouth = Mouths.Stern,
            Beard = Beards.Stubble, Hat = TroopGear.Saucepan, Outfit = Outfits.Apron,
            Cloth = Palette.Red, Trim = Palette.Cream, Tool = Tools.Fork,
        },
        Watch = new("Watch", "guard")
        {
            Build = Build.Broad, Skin = Palette.Bronze, Eyes = Eyes.Keen, Brows = Brows.Bushy,
            Mouth = Mouths.Smirk, Beard = Beards.Walrus, HairDye = Palette.Coal,
            Hat = TroopGear.KettleHat, Outfit = Outfits.Jacket, Cloth = Palette.Red,
            Trim = Palette.Gold, Tool = TroopGear.Pike, OffHand = Weapons.Shield, Portrait = Moves.Guard,
        },
        RoyalGuard = new("Royal guard", "guard")
        {
            Build = Build.Broad, Skin = Palette.Tan, Eyes = Eyes.Keen, Brows = Brows.Stern,
            Mouth = Mouths.Smirk, Hat = Helmets.Knight, Outfit = Costumes.Plate,
            Cloth = Palette.Dark, Trim = Palette.Gold, Cape = Capes.Cape,
            Tool = Weapons.Sword, OffHand = Weapons.Shield, Portrait = Moves.Guard,
        },
        Slinger = new("Slinger", "archer")
        {
            Build = Build.Child, Skin = Palette.Tan, Eyes = Eyes.Wide, Mouth = Mouths.Gap,
            Marks = [Marks.Freckles], Hair = Hairs.Spiky, HairDye = Palette.Ginger,
            Hat = Hats.Headband, Outfit = Outfits.Striped, Cloth = Palette.Red, Trim = Palette.Milk, Tool = Weapons.Slingshot,
        },
        Hunter = new("Hunter", "archer")
        {
            Skin = Palette.Umber, Eyes = Eyes.Keen, Mouth = Mouths.Smirk, Hat = Hats.Hood,
            Outfit = Outfits.Tunic, Cloth = Palette.Orange, Trim = Palette.Cream,
            Cape = Capes.Quiver, Tool = Weapons.Arrow, OffHand = Weapons.Bow, Portrait = Moves.Aim,
        },
        Marksman = new("Marksman", "archer")
        {
            Skin = Palette.Rose, Face = Faces.Heart, Eyes = Eyes.Lashes, EyeDye = Palette.Denim,
            Mouth = Mouths.Smirk, Hair = Hairs.Long, HairDye = Palette.Blond,
            Hat = TroopGear.Plumed, Outfit = Outfits.Tunic, Cloth = Palette.Dark,
            Trim = Palette.Gold, Cape = Capes.Quiver, Tool = Weapons.Arrow,
            OffHand = Weapons.Bow, Portrait = Moves.Aim,
        },
        Cook = new("Soup cook", "healer")
        {
            Build = Build.Stout, Skin = Palette.Rose, Face = Faces.Jowly, Eyes = Eyes.Happy,
            Mouth = Mouths.Smile, HairDye = Palette.Snow, Hat = Hats.Scarf,
            Outfit = Outfits.Apron, Cloth = Palette.Orange, Trim = Palette.Milk, Tool = TroopGear.Ladle,
        },
        Nurse = new("Nurse", "healer")
        {
            Skin = Palette.Umber, Eyes = Eyes.Open, Mouth = Mouths.Grin, Hair = Hairs.Curly,
            HairDye = Palette.Coal, Hat = Hats.Nurse, Outfit = Costumes.Doctor,
            Cloth = Palette.Pink, Trim = Palette.Red, Tool = Tools.Syringe, Portrait = Moves.Wave,
        },
        Saint = new("Light bringer", "healer")
        {
            Skin = Palette.Bronze, Face = Faces.Heart, Eyes = Eyes.Kind, Mouth = Mouths.Smile,
            HairDye = Palette.Coal, Hat = TroopGear.SunHood, Outfit = Costumes.Robe,
            Cloth = Palette.Milk, Trim = Palette.Gold, Tool = TroopGear.SunStaff,
        },
        Herder = new("Herder", "rider")
        {
            Build = Build.Slim, Skin = Palette.Bronze, Eyes = Eyes.Wide, Mouth = Mouths.Laugh,
            Hat = Hats.Straw, Outfit = Outfits.Shirt, Cloth = Palette.Water, Trim = Palette.Red,
            Tool = Tools.Broom,
        },
        Lancer = new("Lancer", "rider")
        {
            Skin = Palette.Peach, Eyes = Eyes.Keen, Mouth = Mouths.Grin, Beard = Beards.Curl,
            HairDye = Palette.Ginger, Hat = Helmets.Horned, Outfit = Costumes.Fur,
            Cloth = Palette.DarkWood, Trim = Palette.Steel, Tool = TroopGear.Pike,
        },
        Champion = new("Champion", "rider")
        {
            Skin = Palette.Umber, Eyes = Eyes.Keen, Mouth = Mouths.Smirk, Hat = Helmets.Knight,
            Outfit = Costumes.Plate, Cloth = Palette.Denim, Trim = Palette.Gold,
            Tool = Weapons.Sword,
        },
        Tinkerer = new("Tinkerer", "engineer")
        {
            Skin = Palette.Tan, Eyes = Eyes.Wide, Mouth = Mouths.Laugh, Hair = Hairs.Storm,
            HairDye = Palette.Ash, Hat = Hats.Goggles, Outfit = Outfits.Overalls,
            Cloth = Palette.Denim, Trim = Palette.Orange,
        };
}
