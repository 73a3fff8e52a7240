// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table DropGroups, and through its static members the table itself.</summary>
public sealed class ConfDropGroups : ConfTable<ConfDropGroups, int>, IKeyedRow<ConfDropGroups, int>
{
    public int sn;
    public int groupId;
    public int typeId;
    public float rarity;
    public int weight;
    public int featureShow;
    public int weightFirst;
    public int specialWeight2;
    public int specialWeight;
    public int weight_4low;
    public int specialweight_4low;
    public int weight_4high;
    public int specialweight_4high;
    public int weight_5low;
    public int specialweight_5low;
    public int weight_5high;
    public int specialweight_5high;

    public ConfDropGroups()
    {
    }

    public ConfDropGroups(
        int sn, int groupId, int typeId, float rarity, int weight, int featureShow, int weightFirst, int specialWeight2, int specialWeight,
        int weight_4low, int specialweight_4low, int weight_4high, int specialweight_4high, int weight_5low, int specialweight_5low,
        int weight_5high, int specialweight_5high)
    {
        this.sn = sn;
        this.groupId = groupId;
        this.typeId = typeId;
        this.rarity = rarity;
        this.weight = weight;
        this.featureShow = featureShow;
        this.weightFirst = weightFirst;
        this.specialWeight2 = specialWeight2;
        this.specialWeight = specialWeight;
        this.weight_4low = weight_4low;
        this.specialweight_4low = specialweight_4low;
        this.weight_4high = weight_4high;
        this.specialweight_4high = specialweight_4high;
        this.weight_5low = weight_5low;
        this.specialweight_5low = specialweight_5low;
        this.weight_5high = weight_5high;
        this.specialweight_5high = specialweight_5high;
    }

    public static int ColumnCount => 17;

    public static int KeyOf(ConfDropGroups row) => row.sn;

    public static ConfDropGroups Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
