// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ContractExp, and through its static members the table itself.</summary>
public sealed class ConfContractExp : ConfTable<ConfContractExp, int>, IKeyedRow<ConfContractExp, int>
{
    public int sn;
    public int isExpplus;
    [TextKey] public string name = "";
    [TextKey] public string dec = "";
    [Picture("item")] public string icon = "";
    public int star;
    [RefersTo(typeof(ConfRelation))] public int color;
    public int expNum;

    public ConfContractExp()
    {
    }

    public ConfContractExp(
        int sn, int isExpplus, string name, string dec, string icon, int star, int color, int expNum)
    {
        this.sn = sn;
        this.isExpplus = isExpplus;
        this.name = name;
        this.dec = dec;
        this.icon = icon;
        this.star = star;
        this.color = color;
        this.expNum = expNum;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfContractExp row) => row.sn;

    public static ConfContractExp Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
