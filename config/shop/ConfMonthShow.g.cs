// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table MonthShow, and through its static members the table itself.</summary>
public sealed class ConfMonthShow : ConfTable<ConfMonthShow, int>, IKeyedRow<ConfMonthShow, int>
{
    public int sn;
    public string buttonBg = "";
    public string iconBg = "";
    public string name = "";
    public string nameColor1 = "";
    public string nameColor2 = "";
    public string nameColor3 = "";
    public string backColor = "";
    public int storyStart;
    public int storyEnd;

    public ConfMonthShow()
    {
    }

    public ConfMonthShow(
        int sn, string buttonBg, string iconBg, string name, string nameColor1, string nameColor2, string nameColor3, string backColor,
        int storyStart, int storyEnd)
    {
        this.sn = sn;
        this.buttonBg = buttonBg;
        this.iconBg = iconBg;
        this.name = name;
        this.nameColor1 = nameColor1;
        this.nameColor2 = nameColor2;
        this.nameColor3 = nameColor3;
        this.backColor = backColor;
        this.storyStart = storyStart;
        this.storyEnd = storyEnd;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfMonthShow row) => row.sn;

    public static ConfMonthShow Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadInt(), rs.ReadInt());
}
