// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceJurisdiction, and through its static members the table itself.</summary>
public sealed class ConfAllianceJurisdiction : ConfTable<ConfAllianceJurisdiction, string>, IKeyedRow<ConfAllianceJurisdiction, string>
{
    public string sn = "";
    public int PermissionID;
    [TextKey] public string name = "";
    public int bgColor;

    public ConfAllianceJurisdiction()
    {
    }

    public ConfAllianceJurisdiction(
        string sn, int PermissionID, string name, int bgColor)
    {
        this.sn = sn;
        this.PermissionID = PermissionID;
        this.name = name;
        this.bgColor = bgColor;
    }

    public static int ColumnCount => 4;

    public static string KeyOf(ConfAllianceJurisdiction row) => row.sn;

    public static ConfAllianceJurisdiction Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
