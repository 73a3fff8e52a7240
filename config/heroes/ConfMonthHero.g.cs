// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table MonthHero, and through its static members the table itself.</summary>
public sealed class ConfMonthHero : ConfTable<ConfMonthHero, int>, IKeyedRow<ConfMonthHero, int>
{
    public int sn;
    public int heroId;
    public string title = "";
    public string cardBg = "";
    public string cardFrameColor = "";
    public string describeColor = "";
    public string startTime = "";
    public string endTime = "";

    public ConfMonthHero()
    {
    }

    public ConfMonthHero(
        int sn, int heroId, string title, string cardBg, string cardFrameColor, string describeColor, string startTime, string endTime)
    {
        this.sn = sn;
        this.heroId = heroId;
        this.title = title;
        this.cardBg = cardBg;
        this.cardFrameColor = cardFrameColor;
        this.describeColor = describeColor;
        this.startTime = startTime;
        this.endTime = endTime;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfMonthHero row) => row.sn;

    public static ConfMonthHero Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
