namespace Tessaroon.Client;

/// <summary>Begins a purchase for money by asking the server for an order.</summary>
public sealed class ShopNetManager : Singleton<ShopNetManager>
{
    private const int Platform = 1, ForMoney = 1;
    private const int OrderSent = 330001, PackChosen = 50101;

    /// <summary>There is one purchase id, so there is one purchase at a time.</summary>
    private static bool IsBusy =>
        WindowManager.IsActive(WindowType.Window_PurchaseLoading) || WindowManager.IsActive(WindowType.Window_SdkPayLoading);

    public void RequestRechargeOrder(int sn)
    {
        if (IsBanned() || IsBusy) return;
        Net.Send(GlobalConstants.IsEditor ? ForDeveloper(sn) : new CSRequestOrderId { platform = Platform, productSn = sn }, true);
        WindowManager.ShowWindow(WindowType.Window_PurchaseLoading);
        GlobalConstants.GloablPurchaseGUid = CommonUtil.CreateOrderNo();
        DataCollectionManager.Instance.LoadSdkPayData(OrderSent, GlobalConstants.GloablPurchaseGUid, $"{sn}");
    }

    /// <summary>For a special offer.</summary>
    [Uncalled]
    public void RequestRechargeOrder(ShopGemsItem shopItem)
    {
        if (IsBanned()) return;
        if (shopItem.sellType == ForMoney) RequestRechargeOrder(shopItem.sn);
        var analytics = DataCollectionManager.Instance;
        analytics.EnterPayDataCollection(PackChosen, shopItem.productId);
        analytics.SpecialSellBuyCollection(shopItem.sn);
        analytics.SpecialSellShowCollection(shopItem.sn, clickBuy: 1);
    }

    /// <summary>
    /// Asks a test server for the goods themselves, so that no store is needed. No build does so by itself: a patch switches it on with
    /// <c>GlobalConstants.IsEditor = true</c>.
    /// </summary>
    private static msg_base ForDeveloper(int sn) => new CSGmCmd { operateType = (int)GameMasterCommand.Pack, msgParams = { $"{sn}" } };

    private static bool IsBanned()
    {
        var bans = BanModel.Instance;
        if (!bans.IsBan((int)BanType.CHARGE)) return false;
        TipManager.Instance.ShowErrorTip(bans.GetBanReason((int)BanType.CHARGE), isKey: false);
        return true;
    }
}
