// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ContractBack, and through its static members the table itself.</summary>
public sealed class ConfContractBack : ConfTable<ConfContractBack, int>, IKeyedRow<ConfContractBack, int>
{
    public int sn;
    public int type;
    public string icon = "";
    public string back = "";
    [Picture("nftherobg", "nftheroframe")] public string smallicon = "";
    public int[] weight = [];

    public ConfContractBack()
    {
    }

    public ConfContractBack(
        int sn, int type, string icon, string back, string smallicon, int[] weight)
    {
        this.sn = sn;
        this.type = type;
        this.icon = icon;
        this.back = back;
        this.smallicon = smallicon;
        this.weight = weight;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfContractBack row) => row.sn;

    public static ConfContractBack Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadIntArray());
}
