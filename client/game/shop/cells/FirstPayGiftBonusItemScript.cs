namespace Tessaroon.Client;

/// <summary>One of the things that come with a first payment, with its stars.</summary>
public sealed class FirstPayGiftBonusItemScript : ShopFeatureGiftBonusItemScript
{
    [Child("Rect_Stars")] private readonly Transform Rect_Stars = null!;

    protected override object?[] TipArguments => [PlayerModel.Instance.Max_PveEnergy];

    public override void SetData(int index, int sn)
    {
        base.SetData(index, sn);
        if (int.TryParse(ConfSell.Get(sn)?.itemDesc4.ElementAtOrDefault(index), out var stars)) SetItemStars(stars);
    }

    public void SetItemStars(int star) => RewardFace.ShowStars(Rect_Stars, star);
}
