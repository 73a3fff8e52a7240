namespace Tessaroon.Rows;

/// <summary>The gift codes, each good once for every city.</summary>
public sealed class GiftCodes : RowSet
{
    private const int BreakfastDrop = 790_001, CoffeeDrop = 790_002;

    /// <summary>The drop of each code, which is written in capitals.</summary>
    public static IReadOnlyDictionary<string, int> Drops { get; } =
        new Dictionary<string, int> { ["BREAKFAST"] = BreakfastDrop, ["WAKEUP"] = CoffeeDrop };

    protected override void Write()
    {
        Add(new ConfNewDropTemplate { sn = BreakfastDrop, Gem = 20 }.With(RewardTypes.Item, ItemIds.ExpressTicket));
        Add(new ConfNewDropTemplate { sn = CoffeeDrop }.With(RewardTypes.Item, ItemIds.Coffee));
    }
}
