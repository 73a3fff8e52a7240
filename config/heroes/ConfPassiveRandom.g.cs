// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table PassiveRandom, and through its static members the table itself.</summary>
public sealed class ConfPassiveRandom : ConfTable<ConfPassiveRandom, int>, IKeyedRow<ConfPassiveRandom, int>
{
    [RefersTo(typeof(ConfSkill))] public int sn;
    public int bornType;
    public int maxLevel;
    public int[] star = [];
    public int[] weight = [];
    public int[] color = [];
    public float[] colorWeight = [];
    public int[] specialSkill = [];
    public float[] specialSkillWeight = [];
    public int[] type = [];
    public float[] typeWeight = [];
    public int[] doubleType = [];
    public float[] doubleTypeWeight = [];
    public int bornBarrierSwitch;

    public ConfPassiveRandom()
    {
    }

    public ConfPassiveRandom(
        int sn, int bornType, int maxLevel, int[] star, int[] weight, int[] color, float[] colorWeight, int[] specialSkill,
        float[] specialSkillWeight, int[] type, float[] typeWeight, int[] doubleType, float[] doubleTypeWeight, int bornBarrierSwitch)
    {
        this.sn = sn;
        this.bornType = bornType;
        this.maxLevel = maxLevel;
        this.star = star;
        this.weight = weight;
        this.color = color;
        this.colorWeight = colorWeight;
        this.specialSkill = specialSkill;
        this.specialSkillWeight = specialSkillWeight;
        this.type = type;
        this.typeWeight = typeWeight;
        this.doubleType = doubleType;
        this.doubleTypeWeight = doubleTypeWeight;
        this.bornBarrierSwitch = bornBarrierSwitch;
    }

    public static int ColumnCount => 14;

    public static int KeyOf(ConfPassiveRandom row) => row.sn;

    public static ConfPassiveRandom Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadFloatArray(),
        rs.ReadIntArray(), rs.ReadFloatArray(), rs.ReadIntArray(), rs.ReadFloatArray(), rs.ReadIntArray(), rs.ReadFloatArray(),
        rs.ReadInt());
}
