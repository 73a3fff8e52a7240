// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ConvertBuilding, and through its static members the table itself.</summary>
public sealed class ConfConvertBuilding : ConfTable<ConfConvertBuilding, int>, IKeyedRow<ConfConvertBuilding, int>
{
    public int sn;
    [RefersTo(typeof(ConfBuildingClass))] public int buildingClass;
    public int buildingRank;
    public int convertNeedLevel;
    [RefersTo(typeof(ConfBuildingClass))] public int convertList;
    [RefersTo(typeof(ConfStrongholdLimit))] public int showNeedCastlLevel;
    [RefersTo(typeof(ConfGameResource))] public int convertResource;
    public int convertCost;
    public int convertTime;
    public int skipCost;
    public int convertNeedLevel2;
    [RefersTo(typeof(ConfGameResource))] public int convertResource2;
    public int convertCost2;
    public int convertTime2;
    public int skipCost2;

    public ConfConvertBuilding()
    {
    }

    public ConfConvertBuilding(
        int sn, int buildingClass, int buildingRank, int convertNeedLevel, int convertList, int showNeedCastlLevel, int convertResource,
        int convertCost, int convertTime, int skipCost, int convertNeedLevel2, int convertResource2, int convertCost2, int convertTime2,
        int skipCost2)
    {
        this.sn = sn;
        this.buildingClass = buildingClass;
        this.buildingRank = buildingRank;
        this.convertNeedLevel = convertNeedLevel;
        this.convertList = convertList;
        this.showNeedCastlLevel = showNeedCastlLevel;
        this.convertResource = convertResource;
        this.convertCost = convertCost;
        this.convertTime = convertTime;
        this.skipCost = skipCost;
        this.convertNeedLevel2 = convertNeedLevel2;
        this.convertResource2 = convertResource2;
        this.convertCost2 = convertCost2;
        this.convertTime2 = convertTime2;
        this.skipCost2 = skipCost2;
    }

    public static int ColumnCount => 15;

    public static int KeyOf(ConfConvertBuilding row) => row.sn;

    public static ConfConvertBuilding Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
