using static Tessaroon.Rows.ArtifactIds;

namespace Tessaroon.Rows;

/// <summary>What a full war chest holds.</summary>
internal sealed class WarChestRows : RowSet
{
    private const int Artifacts = DropIds.WarChest + 1000;

    protected override void Write()
    {
        Add(new ConfNewDropTemplate { sn = DropIds.WarChest, Gem = 100, Gold = 20, dropGroupId = [Artifacts] });
        Add(new ConfNewDropGroups { sn = Artifacts, rewardId = Artifacts });

        // Chapter boxes bring too few of those with five stars to evolve one to its top.
        int[] prizes = [LuckyCat, StormKettle, Pillow, CrownedNightcap, MoonLantern, Weathercock];
        foreach (var (index, artifact) in prizes.Index())
        {
            Add(new ConfNewDropRewards(
                Artifacts + index + 1, Artifacts, RewardTypes.Artifact, artifact, bonusCountMin: 1, bonusCountMax: 1));
        }
    }
}
