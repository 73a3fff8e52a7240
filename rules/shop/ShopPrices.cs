namespace Tessaroon.Rules;

/// <summary>What the shop and the season pass ask, and what they give for it.</summary>
public static class ShopPrices
{
    /// <summary>The <c>value</c> of bread or iron that fills the store; any other buys half of what is missing.</summary>
    public const int WholeStore = 100;

    public static long Refill(ConfShop goods, long owned, long most)
    {
        var missing = Math.Max(0, most - owned);
        return goods.value == WholeStore ? missing : missing / 2;
    }

    /// <summary>The product is a 32-bit float on purpose: as a double, 100 points at 0.07 would cost 8 gems.</summary>
    public static int PassLevel(int missingPoints, float gemsPerPoint) => (int)MathF.Ceiling(Math.Max(0, missingPoints) * gemsPerPoint);
}
