// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceFlag, and through its static members the table itself.</summary>
public sealed class ConfAllianceFlag : ConfTable<ConfAllianceFlag, int>, IKeyedRow<ConfAllianceFlag, int>
{
    public int sn;
    public int type;
    [Picture("alliance", "item")] public string image = "";
    public int value;

    public ConfAllianceFlag()
    {
    }

    public ConfAllianceFlag(
        int sn, int type, string image, int value)
    {
        this.sn = sn;
        this.type = type;
        this.image = image;
        this.value = value;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfAllianceFlag row) => row.sn;

    public static ConfAllianceFlag Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
