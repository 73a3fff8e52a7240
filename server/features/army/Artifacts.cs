/*
 * Fills in what GearStore leaves open, for artifacts: their reward type, a lookup that accepts
 * only keys with a ConfArtifacts row, and the update message built from AsArtifact, which includes
 * the rank.
 */
namespace Tessaroon.Server;

/// <summary>The slice of a player's artifacts.</summary>
public sealed class Artifacts : GearStore
{
    internal override int Type => RewardTypes.Artifact;

    internal override bool Knows(int sn) => GameRows.Shipped.Get<ConfArtifacts>(sn) is not null;

    internal override msg_base Update(IEnumerable<Gear> added, IEnumerable<Gear> changed, IEnumerable<int> gone)
    {
        return new SCEquipmentUpdate
        {
            add = [.. added.Select(gear => gear.AsArtifact())], mod = [.. changed.Select(gear => gear.AsArtifact())], del = [.. gone],
        };
    }
}
