namespace Tessaroon.Client;

// Purchases for money: the answer to an order, and the three kinds of grant.
public sealed partial class ShopModel
{
    /// <summary>The event that says that packs or their prices have changed.</summary>
    public const string PacksChanged = "ShopModel_PacksChanged";

    private const int OrderAnswered = 330002, GemsBought = 100000, VipBought = 100001;
    private const int NewcomerGiftWindow = 2501;

    private static DataCollectionManager Analytics => DataCollectionManager.Instance;

    public void SCRequestOrderId(SCRequestOrderId message)
    {
        WindowManager.HideWindow(WindowType.Window_PurchaseLoading);
        var guid = GlobalConstants.GloablPurchaseGUid;
        if (message.ret == 0 && GetShopGemsItem(message.productSn) is { } pack && ShopGemsItem.AmountOf(pack.showPrice) is { } amount)
        {
            SDKManager.Instance.SDKPay(
                $"{pack.sn}", pack.productId ?? "", message.orderId ?? "", pack.GoodsName, amount, pack.currenctCode ?? "", guid);
            Analytics.LoadSdkPayData(OrderAnswered, guid, status: "success");
            return;
        }

        var reason = (OrderRefusal)message.ret switch
        {
            OrderRefusal.NotOnSale => "sell_error_001",
            OrderRefusal.LimitReached => "sell_error_002",
            OrderRefusal.Closed => "shop_recharge_not_open",
            OrderRefusal.SoldOut or OrderRefusal.SoldOutToo => "sell_error_003",
            _ => null,
        };
        TipManager.Instance.ShowErrorTip(reason ?? ShopDialogs.NotNow);
        Analytics.LoadSdkPayData(OrderAnswered, guid, status: reason is null ? "failed" : GameText.Of(reason));
    }

    /// <summary>The gems are shown also if the list does not know their pack: they have been paid for.</summary>
    public void SCRechargeSuccess(SCRechargeSuccess message)
    {
        if (GetShopGemsItem(message.productSn) is { } pack)
        {
            Analytics.RechargeCollection(GemsBought, message.diamond);
            ReportPayment(pack, pack.GoodsName, message.transId);
            if (message.diamond > 0) SDKManager.Instance.CurrencyChange(message.diamond, pack.GoodsName);
        }

        gemQueue.Enqueue(message.diamond);
        if (WindowManager.IsOpen(WindowType.Window_Shop)) Window_GetDiamondScript.ShowIfOwed();
        else MessageQueueManager.Instance.AddMessage(MessageQueueType.BuyGemSuccess, false);
    }

    public void SCRechargeSuccessVipAndGift(SCRechargeSuccessVipAndGift message)
    {
        var pack = GetShopGemsItem(message.productSn);
        if (pack is not null)
            ReportPayment(pack, pack.Kind == PackKind.CustomGift ? GameText.Of("custom_gift_name") : pack.GoodsName, message.transId);

        switch (pack?.Kind)
        {
            case PackKind.Vip:
                Analytics.RechargeVipCollection(VipBought, pack.sn);
                return;
            case PackKind.SeasonPass:
                SoundManager.Instance.PlaySound(ShopDialogs.BoughtSound);
                Window_TwiceNotarizeScript.Tell(pack.GoodsName, GameText.Of("ui_battlepass_bought"));
                return;
            case PackKind.NewcomerSale or PackKind.Sale or PackKind.EventSale or PackKind.CustomGift:
                Analytics.SpecialSellShowCollection(pack.sn, sellComplete: 1);
                if (pack.Kind != PackKind.CustomGift) WindowManager.HideWindow(NewcomerGiftWindow);
                break;
        }

        RewardPopUp.Show(message.dropInfo);
    }

    public void OnSCRechargeSuccessBuildingQueue(SCRechargeSuccessBuildingQueue message)
    {
        Events.Notify(ApplicationCMD.RechargeSuccessBuildingQueue);
        TipManager.Instance.Dialog(
            GameText.Of("biolab_cost_make_sure_title"), GameText.Of("putchase_completed_txt"),
            GameText.Of(ShopDialogs.Ok), TipManager.Instance.HideDialog, isClose: false);
    }

    private static void ReportPayment(ShopGemsItem pack, string goodsName, string? transId) =>
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_PAY, pack.showPrice ?? "", pack.currenctCode ?? "", goodsName, transId ?? "");
}
