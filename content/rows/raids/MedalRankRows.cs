/*
 * Builds the ranks and what their boxes hold. Rank numbers its own calls, so the order of the
 * lines in Write is the order of the ranks. Each rank points to a box, each box to a troop group
 * and the artifact group, and Group writes those at the end of Write. The links are plain numbers,
 * worked out from the same constants on both sides.
 */
namespace Tessaroon.Rows;

/// <summary>The ten ranks that medals lead through, each with its emblem and with the box that won raids fill.</summary>
internal sealed class MedalRankRows : RowSet
{
    /// <summary>
    /// TroopGroup(3) is 621300. Stars have to stay below 10, because 10 would give 622000, the
    /// number of the artifacts.
    /// </summary>
    private const int Boxes = 620_000, TroopGroups = 621_000, PlainArtifacts = 622_000;
    private static readonly string[] Chests = ["ChestWood", "ChestSilver", "ChestGold"];

    /// <summary>
    /// Counts the calls of Rank and is not reset, so Write can run just once for each instance.
    /// </summary>
    private int rank;

    protected override void Write()
    {
        Rank(medals: 0, gems: 5, troopStars: 1, ("Sleepyhead", "Schlafmütze"));
        Rank(medals: 100, gems: 5, troopStars: 1, ("Tiptoer", "Leisetreter"));
        Rank(medals: 250, gems: 8, troopStars: 1, ("Crumb Thief", "Krümeldieb"));
        Rank(medals: 450, gems: 8, troopStars: 1, ("Magpie", "Elster"));
        Rank(medals: 700, gems: 10, troopStars: 2, ("Pantry Fox", "Kammerfuchs"));
        Rank(medals: 1000, gems: 10, troopStars: 2, ("Night Owl", "Nachteule"));
        Rank(medals: 1400, gems: 12, troopStars: 2, ("Early Bird", "Früher Vogel"));
        Rank(medals: 1900, gems: 15, troopStars: 2, ("Rooster", "Gockel"));
        Rank(medals: 2500, gems: 18, troopStars: 3, ("Alarm Bell", "Sturmglocke"));
        Rank(medals: 3200, gems: 20, troopStars: 3, ("Morning Star", "Morgenstern"));

        // Has to reach the highest troopStars used above, or a box would point to a group that
        // does not exist.
        for (var stars = 1; stars <= TroopIds.MostStars; stars++)
        {
            Group(TroopGroup(stars), RewardTypes.Troop, [.. ElementIds.All.Select(element => TroopIds.Of(element, stars))]);
        }

        Group(PlainArtifacts, RewardTypes.Artifact, [ArtifactIds.OldBoot, ArtifactIds.Umbrella]);
    }

    private static int TroopGroup(int stars) => TroopGroups + (stars * 100);

    /// <summary>
    /// troopStars must be 1 to 3, since it also picks from the three Chests.
    /// </summary>
    private void Rank(int medals, int gems, int troopStars, Words name)
    {
        rank++;
        Add(new ConfNewDropTemplate { sn = Boxes + rank, Gem = gems, dropGroupId = [TroopGroup(troopStars), PlainArtifacts] });
        // Two ranks share a battlefield: ranks 1 and 2 get 1, ranks 9 and 10 get 5.
        Add(new ConfRaidRank
        {
            sn = rank,
            nameColor = Text($"raidrank_{rank}_name", name),
            icon = $"Medal{rank}",
            min = medals,
            rewardId = Boxes + rank,
            battlefield = (rank + 1) / 2,
            boxImage = Chests[troopStars - 1],
            boxEffect = troopStars == TroopIds.MostStars ? 1 : 0,
        });
    }

    private void Group(int sn, int rewardType, int[] ids)
    {
        Add(new ConfNewDropGroups { sn = sn, rewardId = sn });
        foreach (var (index, id) in ids.Index())
        {
            // Rewards are numbered on from their group: the first one in 621100 is 621101.
            Add(new ConfNewDropRewards(sn + index + 1, sn, rewardType, id, bonusCountMin: 1, bonusCountMax: 1));
        }
    }
}
