namespace Tessaroon.Server;

/// <summary>One building of a city. Times are Unix milliseconds.</summary>
internal sealed class Building
{
    public const int PutAside = 0;

    private const long Hour = TimeSpan.MillisecondsPerHour;

    public int Id { get; set; }

    public int Plot { get; set; }

    public int RowSn { get; set; }

    public Job? Job { get; set; }

    /// <summary>What waits to be collected, by resource.</summary>
    public Dictionary<int, Stock> Stocks { get; set; } = [];

    /// <summary>When the player last took something.</summary>
    public long Collected { get; set; }

    public Doubling? Doubling { get; set; }

    /// <summary>For the watchtower: how many lookouts of the campaign help it.</summary>
    public int Lookouts { get; set; }

    public Leader? Leader { get; set; }

    /// <summary>Until then the hero in charge cannot be relieved, because his class is running.</summary>
    public long HoldsHeroUntil { get; set; }

    /// <summary>Null until a forge, a lodge or a camp gets its first work.</summary>
    public Workshop? Workshop { get; set; }

    internal long HeroId => Leader?.HeroId ?? 0;

    internal bool Stands => Plot != PutAside;

    /// <summary>An empty row if the tables no longer have it.</summary>
    internal ConfBuilding Row => GameRows.Shipped.Get<ConfBuilding>(RowSn) ?? new() { sn = RowSn };

    internal bool IsWatchtower => Row.buildingClass == BuildingIds.Watchtower;

    internal Production[] Products =>
    [
        .. new[] { Production.First(Row).With(Leader?.Function), Production.Second(Row) }
            .Where(product => product.PerHour > 0)
            .Select(product => product.With(GameRows.Shipped.Get<ConfOutpostsAdd>(Lookouts))),
    ];

    /// <summary>Whether a stock had room left when it was last counted.</summary>
    internal bool HadRoom => Products.Any(product => StockOf(product.Resource) < product.Capacity);

    public int StockOf(int resource) => Stocks.GetValueOrDefault(resource)?.Amount ?? 0;

    public bool IsFullAt(long now) => Products.All(product => Grown(product, now).Amount >= product.Capacity);

    /// <summary>Counts what has been made until now. Do so before the row changes, since the rate changes with it.</summary>
    public void Produce(long now)
    {
        // After a computer's sleep, a report can come before the end of a work that is long over. The time since then is the new level's.
        var end = Math.Min(now, Job?.Due ?? now);
        foreach (var product in Products) Stocks[product.Resource] = Grown(product, end);
    }

    /// <summary>The time before this counts for nothing: it was a site then, or put aside.</summary>
    public void StartProducing(long now)
    {
        foreach (var product in Products) Stocks[product.Resource] = new(StockOf(product.Resource), now);
    }

    public void Take(int resource, int amount) => Stocks[resource] = Stocks[resource] with { Amount = StockOf(resource) - amount };

    private Stock Grown(Production product, long now)
    {
        var stock = Stocks.GetValueOrDefault(product.Resource) ?? new(0, now);
        if (Doubling is { } doubling && stock.Since < doubling.Until)
        {
            stock = Grown(stock, product.DoubledFor(doubling.Resources), Math.Min(now, doubling.Until));
        }

        return Grown(stock, product, now);
    }

    private static Stock Grown(Stock stock, Production product, long now)
    {
        var (before, since) = stock;
        var amount = product.After(before, (now - since) / 1000);

        // Only the time of whole units is used up, so that frequent counting loses nothing.
        return new(amount, amount >= product.Capacity ? now : since + ((amount - before) * Hour + product.PerHour - 1) / product.PerHour);
    }

    /// <summary>An amount, and the time from which the next unit is being made.</summary>
    internal sealed record Stock(int Amount, long Since);
}
