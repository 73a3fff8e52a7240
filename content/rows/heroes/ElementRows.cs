/*
 * Writes a translated name and one ConfRelation row per element. Write hands the ids and colours
 * to Element, which takes picture names from Art and the strike percentages from PercentAgainst.
 * Element ids have to run from 1 to 5 in the order of ArtNames, since Art finds a name by
 * position.
 */
using static Tessaroon.Rows.ElementIds;

namespace Tessaroon.Rows;

/// <summary>The five elements: their colours and pictures, and who beats whom.</summary>
internal sealed class ElementRows : RowSet
{
    /// <summary>
    /// Fire, Nature and Water form a ring, while Dark and Light beat each other. An element without
    /// an entry here makes PercentAgainst throw, as it looks up both sides.
    /// </summary>
    private static readonly Dictionary<int, int> Beats =
        new() { [Fire] = Nature, [Nature] = Water, [Water] = Fire, [Dark] = Light, [Light] = Dark };

    /// <summary>
    /// Indexed by element id minus one, so a new order here gives elements the wrong pictures.
    /// </summary>
    private static readonly string[] ArtNames = ["Fire", "Nature", "Water", "Dark", "Light"];

    /// <summary>The element's name within the names of pictures.</summary>
    public static string Art(int element) => ArtNames[element - 1];

    public static string NameKey(int element) => $"relation_{element}_name";

    protected override void Write()
    {
        Element(Fire, ("Fire", "Feuer"), colour: "#F2613F", light: "#F8AA8A", deep: "#B64C3B");
        Element(Nature, ("Nature", "Natur"), colour: "#6BBF3F", light: "#B5D98A", deep: "#588E3B");
        Element(Water, ("Water", "Wasser"), colour: "#3FA7F0", light: "#9FCDE3", deep: "#397DB6");
        Element(Dark, ("Dark", "Nacht"), colour: "#8A56D6", light: "#C4A4D6", deep: "#6E44A4");
        Element(Light, ("Light", "Licht"), colour: "#F7C63A", light: "#FBDC88", deep: "#BA9237");
    }

    /// <summary>
    /// Fire strikes Nature with 130, Nature strikes Fire with 80, and Fire against Dark or against
    /// Fire stays at 100.
    /// </summary>
    private static float PercentAgainst(int striker, int target)
    {
        // This test comes first because Dark and Light beat each other: both strike with 130, and
        // neither falls through to 80.
        if (Beats[striker] == target) return 130;
        return Beats[target] == striker ? 80 : 100;
    }

    private void Element(int sn, Words name, string colour, string light, string deep)
    {
        Text(NameKey(sn), name);
        var sign = Art(sn);
        var ground = $"Ground{Art(sn)}";
        var frame = $"Frame{Art(sn)}";
        // The percentages in relationData follow the order of ElementIds.All, so an entry's
        // position tells which target it is for.
        Add(new ConfRelation
        {
            sn = sn,
            relationData = [.. All.Select(target => PercentAgainst(sn, target))],
            cardIElement = sign,
            heroCardRelation = sign,
            avatarBg = ground,
            troopAvatarBg = ground,
            monsterAvatarBg = ground,
            artifactBgImage = ground,
            cardFrameImage = frame,
            troopFrameImage = frame,
            artifactFrameImage = frame,
            bagTroopsFrame = frame,
            cardFrameColor = colour,
            troopFrameColor = colour,
            talentTabBgColorActive = colour,
            cardTextLight = light,
            artifactGlowColor = light,
            cardBgColor = deep,
            cardTextDeep = deep,
            talentTabBgColor = deep,
            heroCardTeamCostBgColor = deep,
        });
    }
}
