using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// Payments and prices. The server grants the goods by itself, so a success here only ends the wait.
public sealed partial class SDKManager
{
    private const int PaymentStarted = 330003;

    public void SDKPay(string productSn, string productId, string orderId, string goodsName, double amount, string currency, string uid)
    {
        if (IsHidden)
        {
            TipManager.Instance.ShowErrorTip("shop_recharge_not_open");
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_SdkPayLoading);
        var markMsg = Json.Write(new JsonObject { ["humanId"] = $"{Player.ID}", ["orderId"] = orderId, ["productSn"] = productSn });
        DataCollectionManager.Instance.LoadSdkPayData(PaymentStarted, GlobalConstants.GloablPurchaseGUid);
        Native.SDKPay(new(Player.Uid ?? "", productId, goodsName, markMsg, amount, ShopModel.Instance.payCallbackUrl ?? "", currency, uid));
    }

    public void OnPurchaseSuccess(string message) => WindowManager.HideWindow(WindowType.Window_SdkPayLoading);

    public void OnPurchaseFail(string json)
    {
        WindowManager.HideWindow(WindowType.Window_SdkPayLoading);
        WindowManager.ShowWindow(WindowType.Window_RechargeError);
    }

    public void OnPurchaseCancel(string message) => OnPurchaseFail(message);

    public string GetAndroidGoodsPriceList() => Native.SDKGetAndroidProductInfo();

    /// <summary>The help desk's article on payments.</summary>
    public void ShowSingleFaq() => Native.SDKShowSingleFaq(Role, GameConstants.COMMON_HELP_ID.Value);
}
