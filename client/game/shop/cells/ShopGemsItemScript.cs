namespace Tessaroon.Client;

/// <summary>A pack of gems with its price.</summary>
public sealed class ShopGemsItemScript : ShopCell
{
    private const int PackChosen = 50101;

    [Child("Icon")] private readonly Image icon = null!;
    [Child("Name")] private readonly Text name = null!;
    [Child("Pay")] private readonly GameButton payBtn = null!;
    [Child("Pay/Face/Text")] private readonly Text price = null!;
    [Child("Label")] private readonly Image titleImg = null!;
    [Child("Label/Text")] private readonly Text title = null!;
    [Child("Bonus")] private readonly SceneObject discountImg = null!;
    [Child("Bonus/Text")] private readonly Text discountText = null!;
    private ShopGemsItem? shopGemsItem;

    public void SetData(ShopGemsItem pack)
    {
        Show();
        shopGemsItem = pack;
        name.Value = pack.GoodsName;
        price.Value = pack.uiPrice ?? "";
        icon.SetSprite(IconType.Shop, pack.rechargeImage);
        titleImg.SceneObject.Active = !string.IsNullOrEmpty(pack.labelDesc);
        if (pack.labelDesc is { Length: > 0 } label)
        {
            title.Value = GameText.Of(label);
            titleImg.SetSprite(IconType.Shop, pack.labelColor);
        }

        discountImg.Active = pack.discount >= 1;
        discountText.Value = GameText.Of("shop_recharge_gems_more_001", pack.discount);
    }

    public void OnPayEvent()
    {
        if (shopGemsItem is not { } pack) return;
        ShopNetManager.Instance.RequestRechargeOrder(pack.sn);
        DataCollectionManager.Instance.EnterPayDataCollection(PackChosen, pack.productId);
    }

    protected override void Connect() => payBtn.Clicked += OnPayEvent;
}
