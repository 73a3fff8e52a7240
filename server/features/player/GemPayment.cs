namespace Tessaroon.Server;

/// <summary>Gems in place of goods that are missing.</summary>
public static class GemPayment
{
    /// <summary>Takes what the player has, and gems for the rest. Gems buy no more than the stores could hold.</summary>
    public static void PayWithGems(this Player player, int resourceId, long cost)
    {
        var missing = Math.Max(0, cost - player.Amount(resourceId));
        Refusal.Unless(missing == 0 || cost <= player.Get<City>().Limit(resourceId), RefusalKeys.NotEnough);
        player.Pay(ResourceIds.Gems, GemsFor(resourceId, missing));
        player.Pay(resourceId, cost - missing);
    }

    /// <summary>Bread has prices of its own; everything else costs what iron does.</summary>
    public static long GemsFor(int resourceId, long amount)
    {
        PriceStep[] steps = resourceId == ResourceIds.Bread
            ? [.. GameRows.Shipped.Of<ConfFoodPrice>().Select(row => new PriceStep(row.resource, row.diamond))]
            : [.. GameRows.Shipped.Of<ConfIronPrice>().Select(row => new PriceStep(row.resource, row.diamond))];
        return Shortfall.Gems(amount, steps);
    }
}
