/*
 * Reports payments, visits to the shop, recharges, special sales, gift bags and video ads. A
 * method first looks up its rows and sends nothing if one is missing; then it gathers pairs of
 * name and value, which ShopPayload turns into JSON. BuyerFields adds the player's state to
 * recharges and gift bags, and SaleFields adds the pack to special sales. The caller's sn is the
 * event id, except for special sales and gift bags, which have a fixed id and use sn for the
 * article.
 */
using System.Text.Json.Nodes;

namespace Tessaroon.Client;

// The events of the shop, its purchases and the films.
public sealed partial class DataCollectionManager
{
    private const int SaleShown = 200000, GiftBagBought = 220000;

    public void LoadSdkPayData(
        int sn, string guid, string productSn = "", string status = "", string failCode = "", string thirdTransid = "",
        string? errorMsg = null)
    {
        if (ConfSdkPayData.Get(sn) is not { } row) return;
        // The parameters change their meaning with sn: under 330004, productSn is sent as code and
        // status as platformTransid. A null errorMsg stays in the payload as a JSON null. Another
        // id that has a row is sent with an empty payload.
        var payload = ShopPayload(sn switch
        {
            330001 => [("payId", guid), ("productSn", productSn)],
            330002 => [("payId", guid), ("status", status)],
            330003 => [("payId", guid)],
            330004 =>
            [
                ("payId", guid), ("code", productSn), ("platformTransid", status), ("failCode", failCode), ("thirdTransid", thirdTransid),
                ("subErrorCode", errorMsg),
            ],
            _ => [],
        });
        Log.Info($"LoadSdkPayData======{payload}");
        SDKManager.Instance.SendEvent(row.key, sn, row.type, payload);
    }

    public void EnterPayDataCollection(int sn, string? id = "", string? iapName = "")
    {
        if (ConfEnterPayData.Get(sn) is not { } row) return;
        // Only 50501 uses iapName: id "7" and iapName "x" give {"vipSn":"7","IAP":"x"}.
        var payload = ShopPayload(sn switch
        {
            50101 => [("clickRechargeId", id)],
            50201 => [("clickShopId", id)],
            50301 => [("clickItemId", id)],
            50401 => [("giftBagId", id)],
            50501 => [("vipSn", id), ("IAP", iapName)],
            _ => [],
        });
        Log.Info($"付费入口统计上报sn:{sn} {payload}");
        SDKManager.Instance.SendEvent(row.key, sn, row.type, payload);
    }

    public void RechargeCollection(int sn, int rechargeDiamond) => RecordRecharge(sn, "rechargeDiamond", rechargeDiamond);

    public void RechargeVipCollection(int sn, int vipSn) => RecordRecharge(sn, "vipSn", vipSn);

    public void SpecialSellShowCollection(
        int sn, int push = 0, int clickIcon = 0, int clickClose = 0, int clickBuy = 0, int sellComplete = 0)
    {
        // The first row gives the event its key and type, the others describe the sale sn. All
        // three must exist, so a half-filled event is never sent.
        if (ConfSpecialSellShow.Get(SaleShown) is not { } row || SaleFields(sn) is not { } sale || ConfSell.Get(sn) is not { } look) return;
        SDKManager.Instance.SendEvent(row.key, SaleShown, row.type, ShopPayload(
        [
            .. sale, ("layout", look.layout), ("push", $"{push}"), ("iconName", look.mainIcon), ("clickIcon", $"{clickIcon}"),
            ("clickClose", $"{clickClose}"), ("clickBuy", $"{clickBuy}"), ("sellComplete", $"{sellComplete}"),
        ]));
    }

    public void GiftBagBuyCollection(int sn)
    {
        // Here sn is the gift bag, not the event, and goes into the payload as giftId.
        if (ConfGiftBagBuy.Get(GiftBagBought) is not { } row || ConfGiftBag.Get(sn) is not { } bag) return;
        SDKManager.Instance.SendEvent(row.key, GiftBagBought, row.type, ShopPayload(
            [("giftType", bag.dataGiftType), ("giftName", bag.dataGiftName), ("giftId", $"{sn}"), .. BuyerFields(), TimeOnline()]));
    }

    /// <param name="res">Is not sent.</param>
    public void LoadFbAdCollection(int sn, string res)
    {
        if (ConfVideoAd.Get(sn) is { } row) SDKManager.Instance.SendEvent(row.key, sn, row.type, "");
    }

    private static void RecordRecharge(int sn, string name, int value)
    {
        if (ConfRechargeData.Get(sn) is { } row)
            SDKManager.Instance.SendEvent(row.key, sn, row.type, ShopPayload([.. BuyerFields(), (name, $"{value}")]));
    }

    /// <summary>
    /// Null means that the sale has no row or the shop has no pack for it, and makes the caller
    /// send nothing.
    /// </summary>
    private static (string, JsonNode?)[]? SaleFields(int sn) =>
        ConfSell.Get(sn) is { } sale && ShopModel.Instance.GetShopGemsItem(sn) is { } pack
        ? [("giftType", sale.dataSellType), ("giftName", sale.dataSellName), ("iap", pack.productId)]
        : null;

    /// <summary>
    /// Read at the moment of the call, so primitiveDiamond includes a purchase if its gems have
    /// already been credited.
    /// </summary>
    private static (string, JsonNode?)[] BuyerFields()
    {
        var player = PlayerModel.Instance;
        return
        [
            ("playerLevel", $"{player.Level}"), ("castleLevel", $"{HomeModel.Instance.StrongholdLevel}"),
            ("pveRemainingEnergy", $"{player.PveEnergy}"), ("pvpRemainingEnergy", $"{player.RaidEnergy}"),
            ("normalMissionId", $"{WorldMapModel.Instance.CurChapterId}"), ("primitiveDiamond", $"{player.Gem}"),
        ];
    }

    private static (string, JsonNode?) TimeOnline() => ("landTime", PlayerInfoModel.Instance.GetOnLineTime());

    /// <summary>
    /// The fields keep their order. A name may occur only once, because JsonObject throws on a
    /// duplicate; keep this in mind when adding to BuyerFields.
    /// </summary>
    private static string ShopPayload((string Name, JsonNode? Value)[] fields) =>
        fields.Length == 0 ? "" : Json.Write(new JsonObject(fields.Select(each => KeyValuePair.Create(each.Name, each.Value))));
}
