using static Tessaroon.Rows.ArtifactIds;

namespace Tessaroon.Rows;

/// <summary>What a hunt brings by its grade. Guests and runes come on top, by the constant that the reward window reads.</summary>
internal sealed class TitanRewardRows : RowSet
{
    private const int Gear = 661_000;

    /// <summary>By their stars, from one on.</summary>
    private static readonly int[][] Artifacts =
    [
        [OldBoot, Umbrella], [Spyglass, Compass], [LuckyCat, StormKettle, Pillow],
        [EmberHammer, ClockworkHeart, Acorn, TideHorn, SleeperMask, AlarmBell],
    ];

    protected override void Write()
    {
        foreach (var (index, artifacts) in Artifacts.Index()) GearOf(index + 1, artifacts);
        for (var grade = 1; grade <= TitanIds.MostStars; grade++)
        {
            Add(new ConfNewDropTemplate
            {
                sn = DropIds.Titan(grade),
                Gem = 10 * grade,
                food = 300 * grade,
                iron = 300 * grade,
                Gold = grade > 1 ? 2 * grade : 0,
                dropGroupId = [GroupOf((grade / 3) + 1)],
            });
        }
    }

    private static int GroupOf(int stars) => Gear + (stars * 100);

    /// <summary>One troop or artifact of so many stars.</summary>
    private void GearOf(int stars, int[] artifacts)
    {
        var group = GroupOf(stars);
        Add(new ConfNewDropGroups { sn = group, rewardId = group });
        List<(int Type, int Id)> gear = [.. artifacts.Select(artifact => (RewardTypes.Artifact, artifact))];
        if (stars <= TroopIds.MostStars) gear.AddRange(ElementIds.All.Select(element => (RewardTypes.Troop, TroopIds.Of(element, stars))));
        foreach (var (index, (type, id)) in gear.Index())
        {
            Add(new ConfNewDropRewards(group + index + 1, group, type, id, bonusCountMin: 1, bonusCountMax: 1));
        }
    }
}
