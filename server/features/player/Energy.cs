namespace Tessaroon.Server;

/// <summary>A resource that comes back by itself, one unit in each interval, until it is full.</summary>
internal sealed record Energy(int ResourceId, long Interval, Func<Player, int> Most, Action<DHuman, long> ShowSince)
{
    public static IReadOnlyList<Energy> All { get; } =
    [
        new(ResourceIds.Energy, RefillTimes.Energy, MostForLevel, (human, time) => human.addPveEnergyTime = time),
        new(ResourceIds.RaidFlags, RefillTimes.RaidFlag, MostBy(GameConstants.INIT_TOKEN_PVP_PRE),
            (human, time) => human.addRaidEnergyTime = time),
        new(ResourceIds.TitanHorns, RefillTimes.TitanHorn, MostBy(GameConstants.INIT_TOKEN_ALLIANCE_BOSS_PRE),
            (human, time) => human.addBossEnergyTime = time),
    ];

    public static Energy? Of(int resourceId) => All.FirstOrDefault(energy => energy.ResourceId == resourceId);

    /// <summary>Keeps the timer running exactly while something is missing.</summary>
    public void StartOrStop(Player player, long since)
    {
        var refilling = player.Get<Wallet>().RefillingSince;
        if (player.Amount(ResourceId) >= Most(player))
        {
            refilling.Remove(ResourceId);
            player.CancelTimer(new Refill(ResourceId));
        }
        else if (refilling.TryAdd(ResourceId, since))
        {
            ShowSince(player.Update, since);
            player.SetTimer(new Refill(ResourceId), since + Interval);
        }
    }

    public void CatchUp(Player player, long due)
    {
        if (player.IsInTutorial())
        {
            // The client is ahead of the server there, whose smaller amount would set it back. The tutorial's end fills it up anyway.
            player.Get<Wallet>().RefillingSince.Remove(ResourceId);
            return;
        }

        var further = (player.Now - due) / Interval;
        player.Give(ResourceId, Math.Min(1 + further, Math.Max(0, Most(player) - player.Amount(ResourceId))));
        player.Get<Wallet>().RefillingSince.Remove(ResourceId);
        StartOrStop(player, due + (further * Interval));
    }

    public void Describe(Player player, DHuman human) =>
        ShowSince(human, player.Get<Wallet>().RefillingSince.GetValueOrDefault(ResourceId, player.Now));

    private static int MostForLevel(Player player) => GameRows.Shipped.Get<ConfHuman>(player.Get<Profile>().Level)!.pveEnergy;

    private static Func<Player, int> MostBy(Constant<int> constant) => _ => GameRows.Shipped.ValueOf(constant);

    public sealed record Refill(int ResourceId);
}
