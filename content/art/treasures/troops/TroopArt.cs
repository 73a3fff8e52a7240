/*
 * Turns people and machines into arrays of three drawings per kind. Squad wraps each leader in a
 * callback that also paints comrades, and passes the callbacks to Kind; riders and machines go to
 * Kind directly. Kind puts each callback inside a TroopBadge, with the tier taken from its
 * position, so the order of arguments sets the tier.
 */
namespace Tessaroon.Art;

/// <summary>Emblems of the troops, 200 by 200: five kinds, each in three tiers. A new kind is one more field.</summary>
[PictureSet("troopsicon")]
public static class TroopArt
{
    public static readonly Drawing[]
        Guards = Squad("Guards", Palette.Blue, TroopPeople.LidGuard, TroopPeople.Watch, TroopPeople.RoyalGuard),
        Archers = Squad("Archers", Palette.Green, TroopPeople.Slinger, TroopPeople.Hunter, TroopPeople.Marksman),
        Riders = Kind("Riders", Palette.Orange, Mounts.Donkey, Mounts.Boar, Mounts.Bear),
        Machines = Kind("Machines", Palette.Violet, Machinery.Catapult, Machinery.Cannon, Machinery.Tank),
        Healers = Squad("Healers", SKColor.Parse("#2FB9A8"), TroopPeople.Cook, TroopPeople.Nurse, TroopPeople.Saint);

    /// <summary>A leader, and with every tier one more comrade behind.</summary>
    private static Drawing[] Squad(string name, SKColor colour, params Person[] leaders) =>
        Kind(name, colour, [.. leaders.Select((leader, i) => (Action<Pen>)(pen =>
        {
            // The index starts at 0, so the third leader gets both comrades. They are painted
            // first and stay behind the leader.
            if (i > 1) TroopBadge.Figure(pen, Comrade(leader, Palette.Umber, Palette.Coal), 50, 160, 0.58f, behind: true);
            if (i > 0) TroopBadge.Figure(pen, Comrade(leader, Palette.Rose, Palette.Chestnut), 154, 164, 0.58f, behind: true);
            TroopBadge.Figure(pen, leader, 100 + i * 2, leader.Build == Build.Child ? 200 : 210 + i * 2, 0.8f - i * 0.03f);
        }))]);

    /// <summary>
    /// The index plus one serves as tier and name ending: the first guard becomes "Guards1".
    /// </summary>
    private static Drawing[] Kind(string name, SKColor colour, params Action<Pen>[] crews) =>
        [.. crews.Select((crew, i) => new Drawing(200, 200, pen => TroopBadge.Draw(pen, colour, i + 1, () => crew(pen)), name + (i + 1)))];

    /// <summary>
    /// Hat, outfit, cape, build and colours of cloth stay the leader's. The pose returns to idle
    /// because the hands are emptied.
    /// </summary>
    private static Person Comrade(Person leader, SKColor skin, SKColor hair) => leader with
    {
        Skin = skin, HairDye = hair, Eyes = Eyes.Open, Beard = null, Tool = null, OffHand = null, Portrait = Moves.Idle,
    };
}
