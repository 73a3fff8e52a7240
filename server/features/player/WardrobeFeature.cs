/*
 * Keeps each decoration that a player earns with the time it came, and sends the whole list after
 * a gain and at login.
 */
namespace Tessaroon.Server;

/// <summary>Decorations of the head picture as rewards. One that the player has already brings nothing.</summary>
internal sealed class WardrobeFeature : IFeature
{
    public void Register(Registry on)
    {
        on.LimitedReward(RewardTypes.Avatar, (player, reward, _) => Give(player, reward));
        on.Login(LoginStage.Rest, Report);
    }

    private static int Give(Player player, Reward reward)
    {
        // TryAdd leaves the first time in place when the decoration is owned already; the 0 says
        // that nothing was received.
        if (!player.Get<Wardrobe>().Owned.TryAdd(reward.Id, player.Now)) return 0;

        Report(player);
        return 1;
    }

    private static void Report(Player player)
    {
        var record = new DHumanRecord();
        record.buyAvatar.AddRange(
            player.Get<Wardrobe>().Owned.Select(each => new DBuyAvatar { avatarSn = each.Key, ownTime = each.Value }));
        // An empty wardrobe sends nothing.
        if (record.buyAvatar.Count > 0) player.Push(new SCHumanRecordUpdate { humanRecord = record });
    }
}
