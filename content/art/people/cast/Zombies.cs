namespace Tessaroon.Art;

/// <summary>The night's visitors: they got up far too early and walk in their sleep. Nobody has the heart to wake them.</summary>
public static class Zombies
{
    public static readonly Person[] All =
    [
        Sleeper("Snuffle", "sleepwalker") with
        {
            Skin = Dye.Mint, Extra = Extras.Bubble, Hat = Hats.Nightcap, Outfit = Outfits.Pyjamas, Cloth = Dye.Blue, Trim = Dye.White,
        },
        Sleeper("Dimmer", "lamp thief") with
        {
            Build = Build.Slim, Skin = Dye.Grape, Face = Faces.Long, Eyes = Eyes.Drowsy, Hat = Helmets.Lampshade, Cloth = Dye.Pine,
            Trim = Dye.Orange,
        },
        Sleeper("Purr", "cat bed") with
        {
            Build = Build.Stout, Skin = Dye.Frost, Eyes = Eyes.Peeking, Hat = Hats.Cat, Outfit = Outfits.Overalls, Cloth = Dye.Violet,
            Trim = Dye.Cream,
        },
        Sleeper("Curla", "early riser") with
        {
            Build = Build.Stout, Skin = Dye.Mint, Mouth = Mouths.Drool, Hair = Hairs.Curlers, HairDye = Dye.Ginger,
            Outfit = Outfits.Dress, Cloth = Dye.Gold, Trim = Dye.White, Boots = Dye.Pink,
        },
        Sleeper("Nipper", "up past bedtime") with
        {
            Build = Build.Child, Skin = Dye.Grape, Eyes = Eyes.Peeking, Hair = Hairs.Tuft, Outfit = Outfits.Pyjamas, Cloth = Dye.Red,
            Trim = Dye.Gold, OffHand = Weapons.Teddy,
        },
        Sleeper("Patches", "ragbag") with
        {
            Build = Build.Broad, Skin = Dye.Frost, Face = Faces.Square, Eyes = Eyes.Drowsy, Mouth = Mouths.Drool, Hat = Hats.SleepMask,
            Hair = Hairs.Bald, Cloth = Dye.Bark, Trim = Dye.Pink,
        },
    ];

    public static readonly Person[] Bosses =
    [
        Sleeper("The Big Snore", "boss") with
        {
            Build = Build.Giant, Skin = Dye.Mint, Face = Faces.Jowly, Nose = Noses.Big, Extra = Extras.Bubble, Hat = Hats.Nightcap,
            Outfit = Outfits.Pyjamas, Cloth = Dye.Violet, Trim = Dye.Gold, Tool = Weapons.Pillow, Walk = Moves.Stomp,
        },
        Sleeper("Aunt Crumble", "boss") with
        {
            Build = Build.Giant, Skin = Dye.Frost, Face = Faces.Jowly, Eyes = Eyes.Peeking, Nose = Noses.Hook, Hair = Hairs.Curlers,
            HairDye = Dye.Ash, Outfit = Outfits.Apron, Cloth = Dye.Red, Trim = Dye.Cream, Tool = Weapons.RollingPin, Walk = Moves.Stomp,
        },
        Sleeper("King Yawn", "boss") with
        {
            Build = Build.Giant, Skin = Dye.Grape, Face = Faces.Square, Eyes = Eyes.Drowsy, Nose = Noses.Broad, Beard = Beards.Fork,
            HairDye = Dye.Snow, Hat = Helmets.Crown, Outfit = Costumes.Robe, Cloth = Dye.Red, Trim = Dye.Gold, Cape = Capes.Ragged,
            Tool = Weapons.Candle, Walk = Moves.Stomp,
        },
    ];

    private static Person Sleeper(string name, string trade) => new(name, trade)
    {
        Eyes = Eyes.Asleep, Brows = Brows.None, Mouth = Mouths.Groan, Marks = [Marks.Stitches], HairDye = Dye.Coal,
        Outfit = Costumes.Rags, Walk = Moves.Shamble,
    };
}
