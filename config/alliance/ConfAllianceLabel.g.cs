// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceLabel, and through its static members the table itself.</summary>
public sealed class ConfAllianceLabel : ConfTable<ConfAllianceLabel, int>, IKeyedRow<ConfAllianceLabel, int>
{
    public int sn;
    [TextKey] public string labelName = "";
    public string bgColor1 = "";
    public string fontColor1 = "";
    public string fontSideColor1 = "";
    public string bgColor2 = "";
    public string fontColor2 = "";
    public string fontSideColor2 = "";

    public ConfAllianceLabel()
    {
    }

    public ConfAllianceLabel(
        int sn, string labelName, string bgColor1, string fontColor1, string fontSideColor1, string bgColor2, string fontColor2,
        string fontSideColor2)
    {
        this.sn = sn;
        this.labelName = labelName;
        this.bgColor1 = bgColor1;
        this.fontColor1 = fontColor1;
        this.fontSideColor1 = fontSideColor1;
        this.bgColor2 = bgColor2;
        this.fontColor2 = fontColor2;
        this.fontSideColor2 = fontSideColor2;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfAllianceLabel row) => row.sn;

    public static ConfAllianceLabel Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString());
}
