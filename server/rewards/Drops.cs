namespace Tessaroon.Server;

/// <summary>Rolls a row of <see cref="ConfNewDropTemplate"/>: its fixed rewards, and one draw from each of its groups.</summary>
public static class Drops
{
    private static readonly ILookup<int, ConfNewDropRewards> Sets = Rows.Of<ConfNewDropRewards>().ToLookup(row => row.rewardId);

    private static GameRows Rows => GameRows.Shipped;

    /// <summary>Gives nothing to anybody; that is <see cref="Rewards.Grant"/>.</summary>
    /// <exception cref="KeyNotFoundException">The drop or one of its groups has no row.</exception>
    public static List<Reward> Roll(int dropId, Random dice)
    {
        var drop = Rows.Get<ConfNewDropTemplate>(dropId) ?? throw new KeyNotFoundException($"There is no drop {dropId}.");
        List<Reward> rewards =
        [
            Reward.Resource(ResourceIds.Bread, drop.food),
            Reward.Resource(ResourceIds.Iron, drop.iron),
            Reward.Resource(ResourceIds.People, drop.trainee),
            Reward.Resource(ResourceIds.Experience, drop.exp),
            Reward.Resource(ResourceIds.Gems, drop.Gem),
            Reward.Resource(ResourceIds.Zest, drop.Gold),
            .. drop.rewardType.Select((type, index) => new Reward(type, drop.rewardId[index], drop.rewardCount[index])),
            .. drop.dropGroupId.Where(group => group != 0).SelectMany(group => DrawFromGroup(group, dice)),
        ];
        rewards.RemoveAll(reward => reward.Count == 0);
        return rewards;
    }

    private static IEnumerable<Reward> DrawFromGroup(int groupId, Random dice)
    {
        var group = Rows.Get<ConfNewDropGroups>(groupId) ?? throw new KeyNotFoundException($"There is no drop group {groupId}.");
        var percent = DropIds.PercentOf(groupId);
        return percent == 100 || dice.Next(100) < percent ? DrawFromSet(group.rewardId, dice) : [];
    }

    /// <summary>All rows of a set are equally likely. A group that is only a picture has none.</summary>
    private static IEnumerable<Reward> DrawFromSet(int setId, Random dice)
    {
        var rows = Sets[setId].ToList();
        if (rows.Count == 0) return [];

        var row = rows[dice.Next(rows.Count)];
        if (row.bonusType == RewardTypes.NestedSet) return DrawFromSet(row.bonusId, dice);

        // A least count of 0 only keeps a matter of chance out of the lists that promise rewards.
        var least = Math.Max(1, row.bonusCountMin);
        return [new(row.bonusType, row.bonusId, least + dice.Next(Math.Max(0, row.bonusCountMax - least) + 1))];
    }
}
