namespace Tessaroon.Art;

/// <summary>The zombies, who walk in their sleep.</summary>
public static class Zombies
{
    public static readonly Person[] All =
    [
        Sleeper("Snuffle", "sleepwalker") with
        {
            Skin = Palette.Sage, Extra = Extras.Bubble, Hat = Hats.Nightcap,
            Outfit = Outfits.Pyjamas, Cloth = Palette.Denim, Trim = Palette.Milk,
        },
        Sleeper("Dimmer", "lamp thief") with
        {
            Build = Build.Slim, Skin = Palette.Grape, Face = Faces.Long, Eyes = Eyes.Drowsy, Hat = Helmets.Lampshade, Cloth = Palette.Pine,
            Trim = Palette.Orange,
        },
        Sleeper("Purr", "cat bed") with
        {
            Build = Build.Stout, Skin = Palette.Frost, Eyes = Eyes.Peeking, Hat = Hats.Cat, Outfit = Outfits.Overalls, Cloth = Palette.Dark,
            Trim = Palette.Cream,
        },
        Sleeper("Curla", "early riser") with
        {
            Build = Build.Stout, Skin = Palette.Sage, Mouth = Mouths.Drool, Hair = Hairs.Curlers, HairDye = Palette.Ginger,
            Outfit = Outfits.Dress, Cloth = Palette.Gold, Trim = Palette.Milk, Boots = Palette.Pink,
        },
        Sleeper("Nipper", "up past bedtime") with
        {
            Build = Build.Child, Skin = Palette.Grape, Eyes = Eyes.Peeking,
            Hair = Hairs.Tuft, Outfit = Outfits.Pyjamas, Cloth = Palette.Red,
            Trim = Palette.Gold, OffHand = Weapons.Teddy,
        },
        Sleeper("Patches", "ragbag") with
        {
            Build = Build.Broad, Skin = Palette.Frost, Face = Faces.Square, Eyes = Eyes.Drowsy, Mouth = Mouths.Drool, Hat = Hats.SleepMask,
            Hair = Hairs.Bald, Cloth = Palette.DarkWood, Trim = Palette.Pink,
        },
    ];

    public static readonly Person[] Bosses =
    [
        Sleeper("The Big Snore", "boss") with
        {
            Build = Build.Giant, Skin = Palette.Sage, Face = Faces.Jowly, Nose = Noses.Big, Extra = Extras.Bubble, Hat = Hats.Nightcap,
            Outfit = Outfits.Pyjamas, Cloth = Palette.Dark, Trim = Palette.Gold, Tool = Weapons.Pillow, Walk = Moves.Stomp,
        },
        Sleeper("Aunt Crumble", "boss") with
        {
            Build = Build.Giant, Skin = Palette.Frost, Face = Faces.Jowly, Eyes = Eyes.Peeking, Nose = Noses.Hook, Hair = Hairs.Curlers,
            HairDye = Palette.Ash, Outfit = Outfits.Apron, Cloth = Palette.Red,
            Trim = Palette.Cream, Tool = Weapons.RollingPin, Walk = Moves.Stomp,
        },
        Sleeper("King Yawn", "boss") with
        {
            Build = Build.Giant, Skin = Palette.Grape, Face = Faces.Square, Eyes = Eyes.Drowsy, Nose = Noses.Broad, Beard = Beards.Fork,
            HairDye = Palette.Snow, Hat = Helmets.Crown, Outfit = Costumes.Robe,
            Cloth = Palette.Red, Trim = Palette.Gold, Cape = Capes.Ragged,
            Tool = Weapons.Candle, Walk = Moves.Stomp,
        },
    ];

    private static Person Sleeper(string name, string trade) => new(name, trade)
    {
        Eyes = Eyes.Asleep, Brows = Brows.None, Mouth = Mouths.Groan, Marks = [Marks.Stitches], HairDye = Palette.Coal,
        Outfit = Costumes.Rags, Walk = Moves.Shamble,
    };
}
