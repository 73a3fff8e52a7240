// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceRank, and through its static members the table itself.</summary>
public sealed class ConfAllianceRank : ConfTable<ConfAllianceRank, int>, IKeyedRow<ConfAllianceRank, int>
{
    public int sn;
    [TextKey] public string name = "";
    public int number;
    public long Permission;

    public ConfAllianceRank()
    {
    }

    public ConfAllianceRank(
        int sn, string name, int number, long Permission)
    {
        this.sn = sn;
        this.name = name;
        this.number = number;
        this.Permission = Permission;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfAllianceRank row) => row.sn;

    public static ConfAllianceRank Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadLong());
}
