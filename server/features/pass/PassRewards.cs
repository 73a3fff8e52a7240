namespace Tessaroon.Server;

/// <summary>What each level of a season holds.</summary>
internal static class PassRewards
{
    public const int MilestoneEvery = 10;

    public static Reward Free(int level) => level switch
    {
        _ when level % MilestoneEvery == 0 => Reward.Item(ItemIds.Handbook(level / MilestoneEvery), 10),
        _ when level % 3 == 1 => Reward.Item(ItemIds.ExpressTicket, 3),
        _ when level % 3 == 2 => Reward.Resource(ResourceIds.Gems, 20),
        _ => Reward.Item(ItemIds.Rune((((level / 3) - 1) % 5) + 1), 2),
    };

    public static Reward Paid(int level, IReadOnlySet<int> keepsakes) => level switch
    {
        10 when !keepsakes.Contains(ShopIds.SeasonBackground) => new(RewardTypes.Avatar, ShopIds.SeasonBackground),
        20 when !keepsakes.Contains(ShopIds.SeasonPin) => new(RewardTypes.Avatar, ShopIds.SeasonPin),
        Season.Levels => Reward.Resource(ResourceIds.Gems, 100),
        _ => Free(level) with { Count = 2 * Free(level).Count },
    };
}
