using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// The test store. Paying means sending a report to the server: only if the server takes it has the player paid.
internal sealed partial class StandInActivity
{
    private const int ReportAttempts = 3, Declined = 402;
    private const float ReportSeconds = 5;

    private static bool refusesNext;

    [DebugAction("Refuse the next payment")]
    private static void RefuseNext() => refusesNext = true;

    /// <summary>A store writes prices as the player's language does.</summary>
    private static string PriceOf(double amount)
    {
        var parts = amount.ToString("0.00", CultureInfo.InvariantCulture).Split('.');
        return GameText.Of("platform_price", parts[0], parts[1]);
    }

    /// <summary>Null for a call that is not the store's.</summary>
    private string? CallStore(string method, object?[] arguments)
    {
        switch (method, arguments)
        {
            case ("SDKGetProductInfo", []):
                return Json.Write(new JsonArray([.. ConfRechargePackage.array.Select(ProductOf).OfType<JsonNode>()]));
            case ("SDKPay", [_, string, string goods, string marks, double amount, string address, string currency, _]):
                TestStorePage.Show(
                    goods, currency == "USD" ? PriceOf(amount) : $"{amount:0.00} {currency}",
                    paid: () => Charge(address, marks, amount),
                    failed: () => Answer("OnPurchaseFail", Failure(Broken)),
                    cancelled: () => Answer("OnPurchaseCancel", ""));
                return "";
            default:
                return null;
        }
    }

    private static JsonObject? ProductOf(ConfRechargePackage pack) =>
        ShopGemsItem.From(pack).productId is { } id && ShopGemsItem.AmountOf(pack.showPrice) is { } amount
        ? new() { ["mSku"] = id, ["mPriceUI"] = PriceOf(amount), ["mAmout"] = pack.showPrice, ["mPriceCurrencyCode"] = "USD" }
        : null;

    private void Charge(string address, string marks, double amount)
    {
        if (refusesNext) Answer("OnPurchaseFail", Failure(Declined));
        else ReportPayment(address, marks, amount, ReportAttempts);
        refusesNext = false;
    }

    /// <summary>A report without an answer is sent again, which the server takes as the same payment.</summary>
    private void ReportPayment(string address, string marks, double amount, int attempts)
    {
        if (!Http.TryParseAddress(address, out _) || Json.Parse(marks) is not JsonObject report)
        {
            Answer("OnPurchaseFail", Failure(Broken));
            return;
        }

        report["amount"] = amount;
        report["signature"] = StoreSignature.Of(StoreSignature.KeyOf(entered ?? ""), $"{report["orderId"]}");
        var request =
            new HttpRequest(address) { Method = "POST", Body = Encoding.UTF8.GetBytes(Json.Write(report)), TotalTimeout = ReportSeconds };
        Http.Send(this, request, call =>
        {
            if (call.Succeeded) Answer("OnPurchaseSuccess", "");
            else if (call.Status == 0 && attempts > 1) ReportPayment(address, marks, amount, attempts - 1);
            else if (call.Status != 0) Answer("OnPurchaseFail", Failure(call.Status));
            else LeaveOpen();
        });
    }

    /// <summary>The server may have taken the report, or still take it. So this is no failure, and a success only ends the wait.</summary>
    private void LeaveOpen()
    {
        Answer("OnPurchaseSuccess", "");
        PlatformSheet.Show("platform_till_open");
    }
}
