namespace Tessaroon.Client;

/// <summary>One of the things in a special sale, which explains itself at a tap.</summary>
public class ShopFeatureGiftBonusItemScript : ShopCell
{
    private static readonly Vector2 TipOffset = new(0.2f, 0.8f);

    [Child("Amount")] private readonly Text numText = null!;
    [Child("Icon")] private readonly Image iconImg = null!;
    [Child(".")] private readonly GameButton gameButton = null!;
    private string title = "", desc = "";

    protected virtual object?[] TipArguments => [];

    /// <summary>Lists of the sale that have no entry at that index change nothing.</summary>
    /// <param name="sn">A row of <see cref="ConfSell"/>.</param>
    public virtual void SetData(int index, int sn)
    {
        if (ConfSell.Get(sn) is not { } sale) return;
        if (sale.itemDesc.ElementAtOrDefault(index) is { } count) numText.Value = GameText.Of("item_num_txt_x", count);
        if (sale.itemImage.ElementAtOrDefault(index)?.Split('/') is [var kind, var picture])
            iconImg.SetSprite(kind switch { "Token" => IconType.Token, "Item" => IconType.Item, _ => IconType.Shop }, picture);
        title = sale.itemDesc2.ElementAtOrDefault(index) ?? title;
        desc = sale.itemDesc3.ElementAtOrDefault(index) ?? desc;
    }

    public void OnClick() => RewardDetails.ShowWords(title, desc, Transform.WorldPosition + TipOffset, TipArguments);

    protected override void Connect() => gameButton.Clicked += OnClick;
}
