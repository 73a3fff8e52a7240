// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RechargeType, and through its static members the table itself.</summary>
public sealed class ConfRechargeType : ConfTable<ConfRechargeType, int>, IKeyedRow<ConfRechargeType, int>
{
    public int sn;
    public int dollar;
    public string googleProductId = "";
    public string iosAppleId = "";

    public ConfRechargeType()
    {
    }

    public ConfRechargeType(
        int sn, int dollar, string googleProductId, string iosAppleId)
    {
        this.sn = sn;
        this.dollar = dollar;
        this.googleProductId = googleProductId;
        this.iosAppleId = iosAppleId;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfRechargeType row) => row.sn;

    public static ConfRechargeType Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString());
}
