// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceWarSkill, and through its static members the table itself.</summary>
public sealed class ConfAllianceWarSkill : ConfTable<ConfAllianceWarSkill, int>, IKeyedRow<ConfAllianceWarSkill, int>
{
    public int sn;
    [Picture("alliance")] public string skillImage = "";
    [TextKey] public string ruleDesc = "";
    public string ruleDesc2 = "";

    public ConfAllianceWarSkill()
    {
    }

    public ConfAllianceWarSkill(
        int sn, string skillImage, string ruleDesc, string ruleDesc2)
    {
        this.sn = sn;
        this.skillImage = skillImage;
        this.ruleDesc = ruleDesc;
        this.ruleDesc2 = ruleDesc2;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfAllianceWarSkill row) => row.sn;

    public static ConfAllianceWarSkill Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
