// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TrainningFormula, and through its static members the table itself.</summary>
public sealed class ConfTrainningFormula : ConfTable<ConfTrainningFormula, int>, IKeyedRow<ConfTrainningFormula, int>
{
    public int sn;
    public int trainLevel;
    [Picture("trainicon")] public string trainningIcon = "";
    public int relationId;
    [TextKey] public string trainningName = "";
    [TextKey] public string trainningDesc = "";
    [RefersTo(typeof(ConfGameResource))] public int researchResource;
    public int researchCost;
    public int researchCostTime;
    public int researchSkipCost;
    [RefersTo(typeof(ConfGameResource))] public int produce1Resource;
    public int produce1ResourceNum;
    [RefersTo(typeof(ConfGameResource))] public int produce2Resource;
    public int produce2ResourceNum;
    [RefersTo(typeof(ConfItem))] public int[] produceCostItem = [];
    public int[] produceCostItemNum = [];
    public int produceCostTime;
    public int produceSkipCost;
    public int getHero;
    public int[] starWeught = [];
    public int dropGroup;

    public ConfTrainningFormula()
    {
    }

    public ConfTrainningFormula(
        int sn, int trainLevel, string trainningIcon, int relationId, string trainningName, string trainningDesc, int researchResource,
        int researchCost, int researchCostTime, int researchSkipCost, int produce1Resource, int produce1ResourceNum, int produce2Resource,
        int produce2ResourceNum, int[] produceCostItem, int[] produceCostItemNum, int produceCostTime, int produceSkipCost, int getHero,
        int[] starWeught, int dropGroup)
    {
        this.sn = sn;
        this.trainLevel = trainLevel;
        this.trainningIcon = trainningIcon;
        this.relationId = relationId;
        this.trainningName = trainningName;
        this.trainningDesc = trainningDesc;
        this.researchResource = researchResource;
        this.researchCost = researchCost;
        this.researchCostTime = researchCostTime;
        this.researchSkipCost = researchSkipCost;
        this.produce1Resource = produce1Resource;
        this.produce1ResourceNum = produce1ResourceNum;
        this.produce2Resource = produce2Resource;
        this.produce2ResourceNum = produce2ResourceNum;
        this.produceCostItem = produceCostItem;
        this.produceCostItemNum = produceCostItemNum;
        this.produceCostTime = produceCostTime;
        this.produceSkipCost = produceSkipCost;
        this.getHero = getHero;
        this.starWeught = starWeught;
        this.dropGroup = dropGroup;
    }

    public static int ColumnCount => 21;

    public static int KeyOf(ConfTrainningFormula row) => row.sn;

    public static ConfTrainningFormula Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt());
}
