// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ArtifactFormula, and through its static members the table itself.</summary>
public sealed class ConfArtifactFormula : ConfTable<ConfArtifactFormula, int>, IKeyedRow<ConfArtifactFormula, int>
{
    public int sn;
    public int trainLevel;
    public string trainningIcon = "";
    public int relationId;
    public string trainningName = "";
    public string trainningDesc = "";
    public int researchResource;
    public int researchCost;
    public int researchCostTime;
    public int researchSkipCost;
    public int produce1Resource;
    public int produce1ResourceNum;
    public int produce2Resource;
    public int produce2ResourceNum;
    public int[] produceCostItem = [];
    public int[] produceCostItemNum = [];
    public int produceCostTime;
    public int produceSkipCost;
    public int getArtifact;

    public ConfArtifactFormula()
    {
    }

    public ConfArtifactFormula(
        int sn, int trainLevel, string trainningIcon, int relationId, string trainningName, string trainningDesc, int researchResource,
        int researchCost, int researchCostTime, int researchSkipCost, int produce1Resource, int produce1ResourceNum, int produce2Resource,
        int produce2ResourceNum, int[] produceCostItem, int[] produceCostItemNum, int produceCostTime, int produceSkipCost,
        int getArtifact)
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
        this.getArtifact = getArtifact;
    }

    public static int ColumnCount => 19;

    public static int KeyOf(ConfArtifactFormula row) => row.sn;

    public static ConfArtifactFormula Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
