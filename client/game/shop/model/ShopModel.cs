using System.Text.Json.Nodes;

namespace Tessaroon.Client;

/// <summary>What the shop offers, and what the player has bought.</summary>
public sealed partial class ShopModel : Singleton<ShopModel>, ISessionState
{
    private const int NotInTheShop = 1;

    /// <summary>Where the store reports a payment.</summary>
    public string? payCallbackUrl;

    /// <summary>Sorted by priority.</summary>
    public List<ShopGemsItem> shopGemsItems = [];

    /// <summary>Gems that have been granted and are still to be shown.</summary>
    public readonly Queue<int> gemQueue = [];

    public ShopModel()
    {
        // The order window closes the VIP window, so the model has to confirm the purchase.
        Events.Listen<bool>(ApplicationCMD.VIPBUYSUCCESS, ConfirmVip, this);
        Events.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, AskStoreForPrices, this);
    }

    private static PlayerModel Player => PlayerModel.Instance;

    private static NotificationManager Events => NotificationManager.Instance;

    /// <summary>An empty list stands for the packs of the table.</summary>
    public void SCRechargePackageList(SCRechargePackageList message)
    {
        payCallbackUrl = message.payCallbackUrl;
        var packs = message.packageList.Count > 0
            ? message.packageList.Select(ShopGemsItem.From)
            : ConfRechargePackage.array.Where(row => row.type2 != NotInTheShop).Select(ShopGemsItem.From);
        shopGemsItems = [.. packs.Where(HasPrice).OrderBy(pack => pack.priority)];
        AskStoreForPrices();
    }

    public ShopGemsItem? GetShopGemsItem(int sn) => shopGemsItems.Find(pack => pack.sn == sn);

    /// <summary>The packs that hold gems and nothing else.</summary>
    public List<ShopGemsItem> GetShopGemsItems() => shopGemsItems.FindAll(pack => pack is
    {
        coinNumber: > 0,
        Kind: not (PackKind.Vip or PackKind.NewcomerSale or PackKind.Sale or PackKind.EventSale or PackKind.CustomGift),
    });

    /// <summary>The store's price of a pack, else that of its row.</summary>
    public string PriceOf(int sn) => GetShopGemsItem(sn)?.uiPrice ?? $"${ConfRechargePackage.Get(sn)?.showPrice}";

    /// <summary>A pack that the list lacks, or names in an entry that cannot be read, keeps its price.</summary>
    public void TakeStorePrices(string? priceList)
    {
        var products = string.IsNullOrEmpty(priceList) ? [] : Json.Parse(priceList) as JsonArray;
        if (products is null) Log.Error("The store's price list is no JSON array");
        foreach (var product in products ?? []) TakeStorePrice(product);
        Events.Notify(PacksChanged);
    }

    public void OnSessionEnded()
    {
        payCallbackUrl = null;
        shopGemsItems = [];
        gemQueue.Clear();
        shopSn = 0;
    }

    private static bool HasPrice(ShopGemsItem pack)
    {
        var isSound = int.TryParse(pack.priceId, out _) && ShopGemsItem.AmountOf(pack.showPrice) is not null;
        if (!isSound) Log.Error("A pack without a price is left out", pack);
        return isSound;
    }

    private void AskStoreForPrices()
    {
        if (shopGemsItems.Count > 0) TakeStorePrices(SDKManager.Instance.GetAndroidGoodsPriceList());
    }

    private void TakeStorePrice(JsonNode? product)
    {
        var amount = Json.Text(product, "mAmout");
        if (Json.Text(product, "mSku") is not { } id || Json.Text(product, "mPriceUI") is not { } label
            || Json.Text(product, "mPriceCurrencyCode") is not { } currency || ShopGemsItem.AmountOf(amount) is null)
        {
            Log.Error("An entry of the store's price list is left out", product);
            return;
        }

        foreach (var pack in shopGemsItems.Where(pack => pack.productId == id))
        {
            pack.currenctCode = currency;
            pack.uiPrice = label;
            pack.showPrice = amount;
        }
    }
}
