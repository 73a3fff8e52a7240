// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Shop, and through its static members the table itself.</summary>
public sealed class ConfShop : ConfTable<ConfShop, int>, IKeyedRow<ConfShop, int>
{
    public int sn;
    public int pagIndex;
    public string typeName = "";
    public int typeId;
    public int value;
    [Picture("token", "item", "shop")] public string shopImage = "";
    [TextKey] public string shopName = "";
    [TextKey] public string shopDesc = "";
    public int price;
    public int signType;
    public float signImage;
    public string timeTxt = "";
    public int sell;

    public ConfShop()
    {
    }

    public ConfShop(
        int sn, int pagIndex, string typeName, int typeId, int value, string shopImage, string shopName, string shopDesc, int price,
        int signType, float signImage, string timeTxt, int sell)
    {
        this.sn = sn;
        this.pagIndex = pagIndex;
        this.typeName = typeName;
        this.typeId = typeId;
        this.value = value;
        this.shopImage = shopImage;
        this.shopName = shopName;
        this.shopDesc = shopDesc;
        this.price = price;
        this.signType = signType;
        this.signImage = signImage;
        this.timeTxt = timeTxt;
        this.sell = sell;
    }

    public static int ColumnCount => 13;

    public static int KeyOf(ConfShop row) => row.sn;

    public static ConfShop Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(), rs.ReadString(), rs.ReadInt());
}
