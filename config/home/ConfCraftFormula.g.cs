// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table CraftFormula, and through its static members the table itself.</summary>
public sealed class ConfCraftFormula : ConfTable<ConfCraftFormula, int>, IKeyedRow<ConfCraftFormula, int>
{
    public int sn;
    [RefersTo(typeof(ConfBuildingClass))] public int buildingClass;
    public int craftLevel;
    [RefersTo(typeof(ConfItem))] public int craftItem;
    public string name = "";
    [TextKey] public string craftDesc = "";
    [RefersTo(typeof(ConfGameResource))] public int researchResource;
    public int researchCost;
    public int researchCostTime;
    public int researchSkipCost;
    [RefersTo(typeof(ConfGameResource))] public int produceResource;
    public int produceResourceNum;
    [RefersTo(typeof(ConfGameResource))] public int produceResource2;
    public int produceResourceNum2;
    [RefersTo(typeof(ConfItem))] public int[] produceCostItem = [];
    public int[] produceCostItemNum = [];
    public int produceCostTime;
    public int produceSkipCost;
    [TextKey] public string tipsTitle = "";
    [TextKey] public string tipsDesc = "";
    public int transType;
    public int getItem;
    public int shardID;
    public int shardNum;
    public int ExtraCost;
    public int extraShardNum;

    public ConfCraftFormula()
    {
    }

    public ConfCraftFormula(
        int sn, int buildingClass, int craftLevel, int craftItem, string name, string craftDesc, int researchResource, int researchCost,
        int researchCostTime, int researchSkipCost, int produceResource, int produceResourceNum, int produceResource2,
        int produceResourceNum2, int[] produceCostItem, int[] produceCostItemNum, int produceCostTime, int produceSkipCost,
        string tipsTitle, string tipsDesc, int transType, int getItem, int shardID, int shardNum, int ExtraCost, int extraShardNum)
    {
        this.sn = sn;
        this.buildingClass = buildingClass;
        this.craftLevel = craftLevel;
        this.craftItem = craftItem;
        this.name = name;
        this.craftDesc = craftDesc;
        this.researchResource = researchResource;
        this.researchCost = researchCost;
        this.researchCostTime = researchCostTime;
        this.researchSkipCost = researchSkipCost;
        this.produceResource = produceResource;
        this.produceResourceNum = produceResourceNum;
        this.produceResource2 = produceResource2;
        this.produceResourceNum2 = produceResourceNum2;
        this.produceCostItem = produceCostItem;
        this.produceCostItemNum = produceCostItemNum;
        this.produceCostTime = produceCostTime;
        this.produceSkipCost = produceSkipCost;
        this.tipsTitle = tipsTitle;
        this.tipsDesc = tipsDesc;
        this.transType = transType;
        this.getItem = getItem;
        this.shardID = shardID;
        this.shardNum = shardNum;
        this.ExtraCost = ExtraCost;
        this.extraShardNum = extraShardNum;
    }

    public static int ColumnCount => 26;

    public static int KeyOf(ConfCraftFormula row) => row.sn;

    public static ConfCraftFormula Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
