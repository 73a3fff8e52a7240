// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Building, and through its static members the table itself.</summary>
public sealed class ConfBuilding : ConfTable<ConfBuilding, int>, IKeyedRow<ConfBuilding, int>
{
    public int sn;
    [TextKey] public string name = "";
    [RefersTo(typeof(ConfBuildingClass))] public int buildingClass;
    public int level;
    public int roomRoleld;
    [Picture("buildingicon")] public string buildingIcon = "";
    public string buildingEffect = "";
    public string buildingIcon_NewCastle = "";
    public string buildingEffect_NewCastle = "";
    public string buildingCapacityIcon1 = "";
    public string buildingCapacityIcon2 = "";
    public string buildingCapacityIcon3 = "";
    [RefersTo(typeof(ConfBuilding))] public int nextLevelSn;
    [RefersTo(typeof(ConfStrongholdLimit))] public int holdlLevel;
    [RefersTo(typeof(ConfGameResource))] public int upgradeResource;
    public int upgradeCost;
    public int upgradeTime;
    public int skipCost;
    [RefersTo(typeof(ConfGameResource))] public int producesResource1;
    public int resource1PerHour;
    [RefersTo(typeof(ConfGameResource))] public int producesResource2;
    public int resource2PerHour;
    [RefersTo(typeof(ConfGameResource))] public int storedResource1Type;
    public int maxStoredResource1;
    [RefersTo(typeof(ConfGameResource))] public int storedResource2Type;
    public int maxStoredResource2;
    public int maxMinWarParty;
    public int maxMinWarLevel;
    public int parallelTrans;
    public int zombieTime;

    public ConfBuilding()
    {
    }

    public ConfBuilding(
        int sn, string name, int buildingClass, int level, int roomRoleld, string buildingIcon, string buildingEffect,
        string buildingIcon_NewCastle, string buildingEffect_NewCastle, string buildingCapacityIcon1, string buildingCapacityIcon2,
        string buildingCapacityIcon3, int nextLevelSn, int holdlLevel, int upgradeResource, int upgradeCost, int upgradeTime, int skipCost,
        int producesResource1, int resource1PerHour, int producesResource2, int resource2PerHour, int storedResource1Type,
        int maxStoredResource1, int storedResource2Type, int maxStoredResource2, int maxMinWarParty, int maxMinWarLevel, int parallelTrans,
        int zombieTime)
    {
        this.sn = sn;
        this.name = name;
        this.buildingClass = buildingClass;
        this.level = level;
        this.roomRoleld = roomRoleld;
        this.buildingIcon = buildingIcon;
        this.buildingEffect = buildingEffect;
        this.buildingIcon_NewCastle = buildingIcon_NewCastle;
        this.buildingEffect_NewCastle = buildingEffect_NewCastle;
        this.buildingCapacityIcon1 = buildingCapacityIcon1;
        this.buildingCapacityIcon2 = buildingCapacityIcon2;
        this.buildingCapacityIcon3 = buildingCapacityIcon3;
        this.nextLevelSn = nextLevelSn;
        this.holdlLevel = holdlLevel;
        this.upgradeResource = upgradeResource;
        this.upgradeCost = upgradeCost;
        this.upgradeTime = upgradeTime;
        this.skipCost = skipCost;
        this.producesResource1 = producesResource1;
        this.resource1PerHour = resource1PerHour;
        this.producesResource2 = producesResource2;
        this.resource2PerHour = resource2PerHour;
        this.storedResource1Type = storedResource1Type;
        this.maxStoredResource1 = maxStoredResource1;
        this.storedResource2Type = storedResource2Type;
        this.maxStoredResource2 = maxStoredResource2;
        this.maxMinWarParty = maxMinWarParty;
        this.maxMinWarLevel = maxMinWarLevel;
        this.parallelTrans = parallelTrans;
        this.zombieTime = zombieTime;
    }

    public static int ColumnCount => 30;

    public static int KeyOf(ConfBuilding row) => row.sn;

    public static ConfBuilding Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
