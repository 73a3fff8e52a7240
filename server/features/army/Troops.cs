namespace Tessaroon.Server;

/// <summary>The slice of a player's troops.</summary>
public sealed class Troops : GearStore
{
    internal override int Type => RewardTypes.Troop;

    /// <summary>The default troop of an element, which everybody has without owning it.</summary>
    public static Gear DefaultOf(int element) => new() { Id = element, Sn = element };

    internal override bool Knows(int sn) => GameRows.Shipped.Get<ConfTroops>(sn) is not null && !ElementIds.All.Contains(sn);

    internal override msg_base Update(IEnumerable<Gear> added, IEnumerable<Gear> changed, IEnumerable<int> gone)
    {
        return new SCTroopUpdate
        {
            add = [.. added.Select(gear => gear.AsTroop())], mod = [.. changed.Select(gear => gear.AsTroop())], del = [.. gone],
        };
    }
}
