namespace Tessaroon.Client;

/// <summary>One price on a button: green if the player can pay it, red if not.</summary>
public sealed class PriceTag : Component
{
    [Child("Icon")] public readonly Image Icon = null!;
    [Child("Text")] public readonly Text Amount = null!;

    /// <summary>The first price always shows, the others only if there is something to pay.</summary>
    public static void Show(PriceTag[] tags, IReadOnlyList<Price> prices)
    {
        foreach (var (index, tag) in tags.Index())
        {
            tag.SceneObject.Active = index < prices.Count && (index == 0 || prices[index].Amount > 0);
            if (tag.SceneObject.Active) tag.Show(prices[index]);
        }
    }

    private void Show(Price price)
    {
        Icon.SetSprite(IconType.Token, ConfGameResource.array.Find(row => row.resType == price.Token)?.resIcon);
        Amount.Value = NumHelper.ToNumberString(price.Amount);
        Amount.Colour = GrowthColours.OfPrice(price.Amount, price.Stock);
    }
}
