namespace Tessaroon.Client;

/// <summary>A pack that the store sells for money.</summary>
public sealed class ShopGemsItem
{
    public int sn, type, priority, sellType, coinNumber, discount, limitType, limitNum, dropId, allianceGift;

    /// <summary>Text keys. The name takes <see cref="coinNumber"/>.</summary>
    public string? name, desc, labelDesc;

    public string? rechargeImage, bgImage, layout, labelColor;

    /// <summary>The key of its <see cref="ConfRechargePrice"/>, and the price without a currency.</summary>
    public string? priceId, showPrice;

    /// <summary>Its name and ids in the stores.</summary>
    public string? iapName, iosProductId, googleProductId, productId;

    public string? currency = "US$", currenctCode = "USD";

    /// <summary>The price as the player reads it.</summary>
    public string? uiPrice;

    // For offers that show a hero. The packs of the store leave these empty.
    public int token, heroid, rechargeID, leftTime, heroScale, heroPos_X, heroPos_Y, smallImageScale, smallImagePos_X, smallImagePos_Y;
    public string? BgResName;

    public PackKind Kind => (PackKind)type;

    public string GoodsName => GameText.Of(name, NumHelper.ToNumberString(coinNumber));

    public static ShopGemsItem From(DRechargePackage pack) => new ShopGemsItem
    {
        sn = pack.sn, type = pack.type, name = pack.name, desc = pack.desc, rechargeImage = pack.rechargeImage, bgImage = pack.bgImage,
        layout = pack.layout, priority = pack.priority, sellType = pack.sellType, priceId = pack.priceId, showPrice = pack.showPrice,
        coinNumber = pack.coinNumber, labelDesc = pack.labelDesc, labelColor = pack.labelColor, discount = pack.discount,
        limitType = pack.limitType, limitNum = pack.limitNum, dropId = pack.dropId, allianceGift = pack.allianceGift,
    }.Priced();

    public static ShopGemsItem From(ConfRechargePackage row) => new ShopGemsItem
    {
        sn = row.sn, type = row.type, name = row.name, desc = row.desc, rechargeImage = row.rechargeImage, bgImage = row.bgImage,
        layout = row.layout, priority = row.priority, sellType = row.sellType, priceId = row.priceId, showPrice = row.showPrice,
        coinNumber = row.coinNumber, labelDesc = row.labelDesc, labelColor = row.labelColor, discount = row.discount,
        limitType = row.limitType, limitNum = row.limitNum, dropId = row.dropId, allianceGift = row.allianceGift,
    }.Priced();

    /// <summary>Null for a text that is no price.</summary>
    public static double? AmountOf(string? price) =>
        double.TryParse(
            price, System.Globalization.NumberStyles.AllowDecimalPoint, System.Globalization.CultureInfo.InvariantCulture, out var amount)
        && double.IsFinite(amount) ? amount : null;

    public override string ToString() => $"sn={sn},type = {type},showprice = {showPrice}";

    private ShopGemsItem Priced()
    {
        uiPrice = currency + showPrice;
        if (!int.TryParse(priceId, out var key) || ConfRechargePrice.Get(key) is not { } product) return this;
        iapName = product.iapName;
        productId = googleProductId = product.googleProductId;
        return this;
    }
}
