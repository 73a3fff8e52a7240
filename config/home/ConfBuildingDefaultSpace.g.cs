// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table BuildingDefaultSpace, and through its static members the table itself.</summary>
public sealed class ConfBuildingDefaultSpace : ConfTable<ConfBuildingDefaultSpace, int>, IKeyedRow<ConfBuildingDefaultSpace, int>
{
    public int sn;
    public int spaceType;
    [RefersTo(typeof(ConfBuildingZombies))] public int areaId;
    public int areaId_NewCastle;

    public ConfBuildingDefaultSpace()
    {
    }

    public ConfBuildingDefaultSpace(
        int sn, int spaceType, int areaId, int areaId_NewCastle)
    {
        this.sn = sn;
        this.spaceType = spaceType;
        this.areaId = areaId;
        this.areaId_NewCastle = areaId_NewCastle;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfBuildingDefaultSpace row) => row.sn;

    public static ConfBuildingDefaultSpace Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
