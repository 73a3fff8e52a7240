// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RechargePrice, and through its static members the table itself.</summary>
public sealed class ConfRechargePrice : ConfTable<ConfRechargePrice, int>, IKeyedRow<ConfRechargePrice, int>
{
    public int sn;
    public string iapName = "";
    public string googleProductId = "";
    public string iosAppleId = "";

    public ConfRechargePrice()
    {
    }

    public ConfRechargePrice(
        int sn, string iapName, string googleProductId, string iosAppleId)
    {
        this.sn = sn;
        this.iapName = iapName;
        this.googleProductId = googleProductId;
        this.iosAppleId = iosAppleId;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfRechargePrice row) => row.sn;

    public static ConfRechargePrice Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
