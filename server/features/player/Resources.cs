namespace Tessaroon.Server;

/// <summary>Paying and giving what <see cref="ResourceIds"/> names. The client hears of it in the player update of the change.</summary>
public static class Resources
{
    private static readonly Dictionary<int, Counter> Counters = new()
    {
        [ResourceIds.Gems] = new("gems", (human, amount) => human.diamond = amount),
        [ResourceIds.Bread] = new("bread", (human, amount) => human.food = amount),
        [ResourceIds.Iron] = new("iron", (human, amount) => human.iron = amount),
        [ResourceIds.People] = new("people", (human, amount) => human.recruit = amount),
        [ResourceIds.Ore] = new("ore", (human, amount) => human.ore = amount),
        [ResourceIds.Zest] = new("zest", (human, amount) => human.serum = amount),
        [ResourceIds.Energy] = new("energy", (human, amount) => human.pveEnergy = int.CreateSaturating(amount)),
        [ResourceIds.RaidFlags] = new("flags", (human, amount) => human.raidEnergy = int.CreateSaturating(amount)),
        [ResourceIds.TitanHorns] = new("horns", (human, amount) => human.bossEnergy = int.CreateSaturating(amount)),
        [ResourceIds.TowerKeys] = new("keys", (human, amount) => human.babelEnergy = int.CreateSaturating(amount)),
        [ResourceIds.Experience] = new("experience", (human, amount) => human.exp = int.CreateSaturating(amount)),
    };

    internal static IEnumerable<string> Names => Counters.Values.Select(counter => counter.Name);

    public static long Amount(this Player player, int resourceId) => player.Get<Wallet>().Amounts.GetValueOrDefault(resourceId);

    /// <exception cref="Refusal">The player has less, or the amount is negative.</exception>
    public static void Pay(this Player player, int resourceId, long amount)
    {
        player.Stake(resourceId, amount);
        if (amount > 0) player.Did(new ResourceSpent(resourceId, amount));
    }

    /// <summary>Takes an amount that may come back. The caller tells <see cref="ResourceSpent"/> when it knows how much stays.</summary>
    /// <inheritdoc cref="Pay"/>
    public static void Stake(this Player player, int resourceId, long amount)
    {
        Refusal.Unless(amount >= 0);
        Refusal.Unless(amount <= player.Amount(resourceId), RefusalKeys.NotEnough);
        Set(player, resourceId, player.Amount(resourceId) - amount);
    }

    /// <summary>Knows nothing of how much the stores hold. Experience brings the levels that it is good for.</summary>
    /// <exception cref="Refusal">The amount is negative or beyond counting.</exception>
    public static void Give(this Player player, int resourceId, long amount)
    {
        Refusal.Unless(amount >= 0 && amount <= long.MaxValue - player.Amount(resourceId));
        Set(player, resourceId, player.Amount(resourceId) + amount);
        if (resourceId == ResourceIds.Experience) RiseInLevel(player);

        if (amount > 0) player.Did(new ResourceGained(resourceId, amount));
    }

    /// <summary>Sets what a new player begins with. It is no gain, so it earns no key of the tarot.</summary>
    internal static void Endow(this Player player, int resourceId, long amount) => Set(player, resourceId, amount);

    internal static int? IdOf(string name) =>
        Counters.Where(each => each.Value.Name == name).Select(each => (int?)each.Key).FirstOrDefault();

    internal static void Describe(Player player, DHuman human)
    {
        foreach (var (id, counter) in Counters)
        {
            counter.Show(human, player.Amount(id));
        }
    }

    private static void Set(Player player, int resourceId, long amount)
    {
        Refusal.Unless(Counters.TryGetValue(resourceId, out var counter));
        player.Get<Wallet>().Amounts[resourceId] = amount;
        counter.Show(player.Update, amount);
        Energy.Of(resourceId)?.StartOrStop(player, player.Now);
    }

    private static void RiseInLevel(Player player)
    {
        var profile = player.Get<Profile>();
        while (GameRows.Shipped.Get<ConfHuman>(profile.Level) is { } level && player.Amount(ResourceIds.Experience) >= level.exp
            && GameRows.Shipped.Get<ConfHuman>(level.sn + 1) is { } next)
        {
            Set(player, ResourceIds.Experience, player.Amount(ResourceIds.Experience) - level.exp);
            player.Update.level = profile.Level = next.sn;
            player.Give(ResourceIds.Energy, next.sendPveEnergy);
            player.Give(ResourceIds.Gems, next.sendGem);
            player.Did(new LevelReached(next.sn));
        }
    }

    private sealed record Counter(string Name, Action<DHuman, long> Show);
}
