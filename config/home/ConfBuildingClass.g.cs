// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table BuildingClass, and through its static members the table itself.</summary>
public sealed class ConfBuildingClass : ConfTable<ConfBuildingClass, int>, IKeyedRow<ConfBuildingClass, int>
{
    public int sn;
    [TextKey] public string name = "";
    public int canRemove;
    public int canUpgrade;
    public int buildingRank;
    public int showNeedCastlLevel;
    [TextKey] public string[] moreDesc = [];
    [TextKey] public string[] upgradeDesc = [];
    [TextKey] public string buildingDetails = "";
    [TextKey] public string buildDesc = "";
    public int build;
    public int close;

    public ConfBuildingClass()
    {
    }

    public ConfBuildingClass(
        int sn, string name, int canRemove, int canUpgrade, int buildingRank, int showNeedCastlLevel, string[] moreDesc,
        string[] upgradeDesc, string buildingDetails, string buildDesc, int build, int close)
    {
        this.sn = sn;
        this.name = name;
        this.canRemove = canRemove;
        this.canUpgrade = canUpgrade;
        this.buildingRank = buildingRank;
        this.showNeedCastlLevel = showNeedCastlLevel;
        this.moreDesc = moreDesc;
        this.upgradeDesc = upgradeDesc;
        this.buildingDetails = buildingDetails;
        this.buildDesc = buildDesc;
        this.build = build;
        this.close = close;
    }

    public static int ColumnCount => 12;

    public static int KeyOf(ConfBuildingClass row) => row.sn;

    public static ConfBuildingClass Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadStringArray(), rs.ReadStringArray(),
        rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt());
}
