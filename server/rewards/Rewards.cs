namespace Tessaroon.Server;

/// <summary>The one way from a reward to the player. What it returns is what arrived, ready for the list of an answer.</summary>
public static class Rewards
{
    /// <summary>Equal things are given and listed together. What found no room in a store is not listed.</summary>
    public static List<DBonus> Grant(this Player player, IEnumerable<Reward> rewards, RewardSource source)
    {
        var arrived = new List<Reward>();
        foreach (var same in rewards.Where(reward => reward.Count != 0).GroupBy(reward => (reward.Type, reward.Id)).ToList())
        {
            var reward = same.First() with { Count = same.Sum(each => each.Count) };
            var give = player.Change.World.Registry.RewardKinds.GetValueOrDefault(reward.Type)
                ?? throw new KeyNotFoundException($"No feature gives rewards of type {reward.Type}.");
            Refusal.Unless(reward.Count > 0);
            if (give(player, reward, source) is > 0 and var count) arrived.Add(reward with { Count = count });
        }

        if (arrived.Count > 0) player.Did(new Rewarded(source, arrived));

        return arrived.ConvertAll(reward => reward.Describe());
    }

    /// <summary>For the result of a fight: what found no room in a store is listed too, with the amount 0.</summary>
    public static List<DBonus> GrantLoot(this Player player, IReadOnlyCollection<Reward> rewards, RewardSource source)
    {
        var arrived = player.Grant(rewards, source);
        var lost = rewards.Where(reward =>
            reward.Count > 0 && !arrived.Exists(each => (each.type, each.amountType) == (reward.Type, reward.Id)));
        return [.. arrived, .. lost.Select(reward => (reward with { Count = 0 }).Describe()).DistinctBy(each => (each.type, each.amountType))];
    }

    /// <summary>Rolls a drop so many times and grants it all.</summary>
    public static List<DBonus> GrantDrop(this Player player, int dropId, RewardSource source, int times = 1) =>
        player.Grant(Enumerable.Range(0, times).SelectMany(_ => Drops.Roll(dropId, player.Dice)), source);
}
