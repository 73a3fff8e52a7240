// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TournamentActive, and through its static members the table itself.</summary>
public sealed class ConfTournamentActive : ConfTable<ConfTournamentActive, int>, IKeyedRow<ConfTournamentActive, int>
{
    public int sn;
    public string skillName = "";
    public string skillRule = "";
    public string skillIcon = "";
    public string skillDesc = "";
    public int heroRestrictions;
    public string startTime = "";
    public string endTime = "";
    public string tipsTitle = "";
    public string tipsSkill = "";
    public string frameColor = "";
    public string[] charColor = [];

    public ConfTournamentActive()
    {
    }

    public ConfTournamentActive(
        int sn, string skillName, string skillRule, string skillIcon, string skillDesc, int heroRestrictions, string startTime,
        string endTime, string tipsTitle, string tipsSkill, string frameColor, string[] charColor)
    {
        this.sn = sn;
        this.skillName = skillName;
        this.skillRule = skillRule;
        this.skillIcon = skillIcon;
        this.skillDesc = skillDesc;
        this.heroRestrictions = heroRestrictions;
        this.startTime = startTime;
        this.endTime = endTime;
        this.tipsTitle = tipsTitle;
        this.tipsSkill = tipsSkill;
        this.frameColor = frameColor;
        this.charColor = charColor;
    }

    public static int ColumnCount => 12;

    public static int KeyOf(ConfTournamentActive row) => row.sn;

    public static ConfTournamentActive Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray());
}
