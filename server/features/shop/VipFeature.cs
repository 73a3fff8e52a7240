namespace Tessaroon.Server;

/// <summary>Days as a VIP: the second builder for as long as they last, and the plane's gifts once in each of them.</summary>
internal sealed class VipFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Human((player, human) =>
        {
            var membership = player.Get<Membership>();
            human.vipExpireTime = membership.Expiry;
            human.lastVipRewardTime = membership.LastReward;
            human.vipSn = membership.Pack;
        });
        on.Request<CSObtainVipDailyReward>(
            (player, _) => GiveDailyReward(player), refused: _ => new SCObtainVipDailyReward { result = false });
        on.Command("vip", "TIME", "adds time as a VIP", (player, words) => Extend(player, ShopIds.VipMonth, words.Time()));
    }

    public static bool CanAdd(Player player, int pack) =>
        TimeOf(player).CanAdd(DaysOf(pack), GameRows.Shipped.ValueOf(GameConstants.VIP_MAX_TIME));

    public static void Add(Player player, int pack) => Extend(player, pack, TimeSpan.FromDays(DaysOf(pack)));

    private static int DaysOf(int pack) => GameRows.Shipped.Get<ConfVIP>(pack)!.days;

    private static VipTime TimeOf(Player player) =>
        new(player.Now / 1000, player.Get<Membership>().Expiry / 1000, GameRows.Shipped.ValueOf(GameConstants.VIP_GET_REWARD_TIME));

    private static void Extend(Player player, int pack, TimeSpan time)
    {
        var membership = player.Get<Membership>();

        // Whole seconds, as the client counts. The first period has begun a second ago, so its gifts can be taken at once.
        membership.Expiry = Math.Max(membership.Expiry, ((player.Now / 1000) - 1) * 1000) + (long)time.TotalMilliseconds;
        membership.Pack = pack;
        player.Update.vipExpireTime = membership.Expiry;
        player.Update.vipSn = pack;

        var city = player.Get<City>();
        city.SecondBuilderUntil = Math.Max(city.SecondBuilderUntil, membership.Expiry);
        Builders.ReportAll(player);
        player.Grant([new(RewardTypes.Avatar, ShopIds.VipBackground)], RewardSource.Shop);
    }

    private static void GiveDailyReward(Player player)
    {
        var membership = player.Get<Membership>();
        Refusal.Unless(TimeOf(player).HasReward(membership.LastReward / 1000));
        player.Update.lastVipRewardTime = membership.LastReward = player.Now;
        player.Push(new SCObtainVipDailyReward { result = true, dropInfo = player.GrantDrop(ShopIds.VipDailyDrop, RewardSource.Shop) });
    }

    private sealed class Membership
    {
        public long Expiry { get; set; }

        public long LastReward { get; set; }

        public int Pack { get; set; }
    }
}
