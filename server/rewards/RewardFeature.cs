namespace Tessaroon.Server;

/// <summary>Resources and items as rewards, and the console's way to a reward window.</summary>
internal sealed class RewardFeature : IFeature
{
    /// <summary>The player has seen these rewards before taking them, so they arrive whole, also above what a store holds.</summary>
    private static readonly RewardSource[] Promised =
    [
        RewardSource.Mission, RewardSource.ChapterBox, RewardSource.SignIn, RewardSource.Letter, RewardSource.Pass, RewardSource.Shop,
        RewardSource.GiftCode, RewardSource.Invitation, RewardSource.FirstWin, RewardSource.Titan,
    ];

    public void Register(Registry on)
    {
        on.LimitedReward(RewardTypes.Resource, GiveResource);
        on.Reward(RewardTypes.Item, (player, reward) => player.GiveItem(reward.Id, reward.Count));
        on.Command("reward", "DROP", "rolls a drop, such as 200101, and shows what came", Reward);
    }

    private static int GiveResource(Player player, Reward reward, RewardSource source)
    {
        var room = player.Get<City>().Limit(reward.Id) - player.Amount(reward.Id);
        var amount = Promised.Contains(source) ? reward.Count : (int)Math.Clamp(room, 0, reward.Count);
        player.Give(reward.Id, amount);
        return amount;
    }

    private static void Reward(Player player, Arguments words)
    {
        var drop = GameRows.Shipped.Get<ConfNewDropTemplate>(words.Number<int>()) ?? throw new FormatException("There is no such drop.");

        // The answer to a gift code is one that the client shows without having asked.
        player.Push(new SCUseGiftCode { errorCode = 0, rewards = player.GrantDrop(drop.sn, RewardSource.Console) });
    }
}
