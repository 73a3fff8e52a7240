// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RechargePackage, and through its static members the table itself.</summary>
public sealed class ConfRechargePackage : ConfTable<ConfRechargePackage, int>, IKeyedRow<ConfRechargePackage, int>
{
    public int sn;
    public int type;
    public int type2;
    [TextKey] public string name = "";
    public string desc = "";
    [Picture("shop")] public string rechargeImage = "";
    public string bgImage = "";
    public string layout = "";
    public int priority;
    public int sellType;
    public string priceId = "";
    public string showPrice = "";
    public string showPriceRMB = "";
    public int coinNumber;
    public int showEffect;
    [TextKey] public string labelDesc = "";
    [Picture("shop")] public string labelColor = "";
    public int discount;
    public int limitType;
    public int limitNum;
    public int dropId;
    public int allianceGift;
    public string version = "";

    public ConfRechargePackage()
    {
    }

    public ConfRechargePackage(
        int sn, int type, int type2, string name, string desc, string rechargeImage, string bgImage, string layout, int priority,
        int sellType, string priceId, string showPrice, string showPriceRMB, int coinNumber, int showEffect, string labelDesc,
        string labelColor, int discount, int limitType, int limitNum, int dropId, int allianceGift, string version)
    {
        this.sn = sn;
        this.type = type;
        this.type2 = type2;
        this.name = name;
        this.desc = desc;
        this.rechargeImage = rechargeImage;
        this.bgImage = bgImage;
        this.layout = layout;
        this.priority = priority;
        this.sellType = sellType;
        this.priceId = priceId;
        this.showPrice = showPrice;
        this.showPriceRMB = showPriceRMB;
        this.coinNumber = coinNumber;
        this.showEffect = showEffect;
        this.labelDesc = labelDesc;
        this.labelColor = labelColor;
        this.discount = discount;
        this.limitType = limitType;
        this.limitNum = limitNum;
        this.dropId = dropId;
        this.allianceGift = allianceGift;
        this.version = version;
    }

    public static int ColumnCount => 23;

    public static int KeyOf(ConfRechargePackage row) => row.sn;

    public static ConfRechargePackage Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(),
        rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString());
}
