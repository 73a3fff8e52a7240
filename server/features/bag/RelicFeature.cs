namespace Tessaroon.Server;

/// <summary>The one relic that is at work for a player: the client has it as a buff, from its use until its time is up.</summary>
internal sealed class RelicFeature : IFeature
{
    private const int BuffId = 1;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Record, PushBuffs);
        on.Timer<RunsOut>((player, _, _) => End(player));
    }

    /// <summary>It takes the place of the one that is at work.</summary>
    public static void Start(Player player, ConfItem item)
    {
        End(player);
        var relic = player.Get<Relic>();
        relic.Item = item.sn;
        relic.Since = player.Now;
        relic.Until = player.Now + (item.addNum * 1000L);
        player.Get<City>().Double(new([.. item.p1], relic.Until), player.Now);
        player.SetTimer(new RunsOut(), relic.Until);
        player.Push(new SCHumanBuffUpdate { add = { Describe(relic) } });
    }

    private static void End(Player player)
    {
        if (player.Get<Relic>() is { Item: not 0 } relic)
        {
            relic.Item = 0;
            player.CancelTimer(new RunsOut());
            player.Push(new SCHumanBuffUpdate { del = { BuffId } });
        }
    }

    private static void PushBuffs(Player player) =>
        player.Push(player.Get<Relic>() is { Item: not 0 } relic ? new SCHumanBuffInit { buffs = { Describe(relic) } } : new());

    private static DHumanBuff Describe(Relic relic) =>
        new() { id = BuffId, type = (int)HumanBuffType.Resources, sn = relic.Item, createTime = relic.Since, expireTime = relic.Until };

    private sealed record RunsOut;

    private sealed class Relic
    {
        public int Item { get; set; }
        public long Since { get; set; }
        public long Until { get; set; }
    }
}
