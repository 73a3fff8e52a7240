// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ArtifactSkill, and through its static members the table itself.</summary>
public sealed class ConfArtifactSkill : ConfTable<ConfArtifactSkill, int>, IKeyedRow<ConfArtifactSkill, int>
{
    public int sn;
    public string skillDesc = "";
    public string buffIcon = "";
    [TextKey] public string buffDes = "";
    public int skillValue;
    public int specialSkillAddLevel;
    [RefersTo(typeof(ConfRelation))] public int elementalDamage;
    public int elementalDamageValue;
    public int skillDamageValue;
    public int attackDameageValue;
    public int magicRecoveryValue;
    public int critValue;
    public int treatmentValue;
    public int critDamage;
    [RefersTo(typeof(ConfSkill))] public int skillPer;
    [RefersTo(typeof(ConfSkill))] public int skillResist;
    [RefersTo(typeof(ConfSkill))] public int skillTalent;
    public string skillTalentEffect = "";

    public ConfArtifactSkill()
    {
    }

    public ConfArtifactSkill(
        int sn, string skillDesc, string buffIcon, string buffDes, int skillValue, int specialSkillAddLevel, int elementalDamage,
        int elementalDamageValue, int skillDamageValue, int attackDameageValue, int magicRecoveryValue, int critValue, int treatmentValue,
        int critDamage, int skillPer, int skillResist, int skillTalent, string skillTalentEffect)
    {
        this.sn = sn;
        this.skillDesc = skillDesc;
        this.buffIcon = buffIcon;
        this.buffDes = buffDes;
        this.skillValue = skillValue;
        this.specialSkillAddLevel = specialSkillAddLevel;
        this.elementalDamage = elementalDamage;
        this.elementalDamageValue = elementalDamageValue;
        this.skillDamageValue = skillDamageValue;
        this.attackDameageValue = attackDameageValue;
        this.magicRecoveryValue = magicRecoveryValue;
        this.critValue = critValue;
        this.treatmentValue = treatmentValue;
        this.critDamage = critDamage;
        this.skillPer = skillPer;
        this.skillResist = skillResist;
        this.skillTalent = skillTalent;
        this.skillTalentEffect = skillTalentEffect;
    }

    public static int ColumnCount => 18;

    public static int KeyOf(ConfArtifactSkill row) => row.sn;

    public static ConfArtifactSkill Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadString());
}
