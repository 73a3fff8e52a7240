// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TalentClassRelation, and through its static members the table itself.</summary>
public sealed class ConfTalentClassRelation : ConfTable<ConfTalentClassRelation, int>, IKeyedRow<ConfTalentClassRelation, int>
{
    public int sn;
    [RefersTo(typeof(ConfClass))] public int heroClass;
    public int star;
    [RefersTo(typeof(ConfTalentGrid), "talentGridId")] public int talentGridId;
    public int maxPassiveSkillLevel;
    public float powerRate;

    public ConfTalentClassRelation()
    {
    }

    public ConfTalentClassRelation(
        int sn, int heroClass, int star, int talentGridId, int maxPassiveSkillLevel, float powerRate)
    {
        this.sn = sn;
        this.heroClass = heroClass;
        this.star = star;
        this.talentGridId = talentGridId;
        this.maxPassiveSkillLevel = maxPassiveSkillLevel;
        this.powerRate = powerRate;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfTalentClassRelation row) => row.sn;

    public static ConfTalentClassRelation Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat());
}
