namespace Tessaroon.Client;

/// <summary>One way to become a VIP: so many days, what they bring, and their price.</summary>
public sealed class ShopBuyVipItemScript : ShopCell
{
    private const int OfferChosen = 50501;

    [Child("Image_BG")] public readonly Image Ground = null!;
    [Child("Text_Title")] private readonly Text Text_Title = null!;
    [Child("ListView_Awards")] private readonly RecyclingList ListView_Awards = null!;
    [Child("Rect_Model")] private readonly FigureHolder Rect_Model = null!;
    [Child("Text_Model")] private readonly Text Text_Model = null!;
    [Child("Total/Icon")] private readonly Image Image_BuyIcon = null!;
    [Child("Total/Text")] private readonly Text Text_BuyNum = null!;
    [Child("GameButton_Get")] private readonly GameButton GameButton_Get = null!;
    [Child("GameButton_Get/Face/Text")] private readonly Text Text_Price = null!;
    private ConfVIP m_ConfVIP = new();

    private static ShopModel Shop => ShopModel.Instance;

    public void SetData(ConfVIP offer)
    {
        Show();
        m_ConfVIP = offer;
        ListView_Awards.Show<(string Image, string Words), ShopVipAwardItemScript>(
            [.. offer.image.Zip(offer.rewardDesc)], (row, award, _) => row.SetData(award.Image, award.Words));
        Text_Title.Value = $"{offer.days} {GameText.Of("vip_shop_title_txt")}";
        Image_BuyIcon.SetSprite(IconType.Shop, offer.diamondIcon);
        Text_BuyNum.Value =
            $"{GameText.Of(offer.desc1, NumHelper.ToNumberString(offer.totalDiamond))} {GameText.Of(offer.desc2)}";
        Text_Price.Value = Shop.PriceOf(offer.sn);
        Text_Model.Value = GameText.Of(offer.petName);
        Rect_Model.Show(offer.petBody);
    }

    public void OnGetClick()
    {
        if (Shop.GetShopGemsItem(m_ConfVIP.sn) is not { } pack)
        {
            TipManager.Instance.ShowErrorTip("shop_recharge_not_open");
            return;
        }

        if (Shop.CanAddVipDays(m_ConfVIP.days))
        {
            ShopNetManager.Instance.RequestRechargeOrder(pack.sn);
        }
        else
        {
            Window_TwiceNotarizeScript.Tell(
                GameText.Of("vip_limit_reached_title_001"), GameText.Of("vip_limit_reached_desc_001", Shop.VipMaxDays));
        }
        DataCollectionManager.Instance.EnterPayDataCollection(OfferChosen, $"{pack.sn}", pack.iapName);
    }

    protected override void Connect() => GameButton_Get.Clicked += OnGetClick;
}
