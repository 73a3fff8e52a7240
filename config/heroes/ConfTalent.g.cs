// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Talent, and through its static members the table itself.</summary>
public sealed class ConfTalent : ConfTable<ConfTalent, int>, IKeyedRow<ConfTalent, int>
{
    public int sn;
    [TextKey] public string name = "";
    [TextKey] public string description = "";
    [TextKey] public string description2 = "";
    [Picture("talent", "public")] public string icon = "";
    [RefersTo(typeof(ConfSkill))] public int passiveSkillId;
    public int passiveSkillLevel;
    public int statType;
    public int statValue;
    public int power;

    public ConfTalent()
    {
    }

    public ConfTalent(
        int sn, string name, string description, string description2, string icon, int passiveSkillId, int passiveSkillLevel, int statType,
        int statValue, int power)
    {
        this.sn = sn;
        this.name = name;
        this.description = description;
        this.description2 = description2;
        this.icon = icon;
        this.passiveSkillId = passiveSkillId;
        this.passiveSkillLevel = passiveSkillLevel;
        this.statType = statType;
        this.statValue = statValue;
        this.power = power;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfTalent row) => row.sn;

    public static ConfTalent Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt());
}
