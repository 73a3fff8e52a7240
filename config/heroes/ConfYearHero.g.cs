// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table YearHero, and through its static members the table itself.</summary>
public sealed class ConfYearHero : ConfTable<ConfYearHero, int>, IKeyedRow<ConfYearHero, int>
{
    public int sn;
    public int heroId;
    public string title = "";
    public string cardBg = "";
    public string describeColor = "";
    public string topDesc = "";
    public string startTime = "";
    public string endTime = "";

    public ConfYearHero()
    {
    }

    public ConfYearHero(
        int sn, int heroId, string title, string cardBg, string describeColor, string topDesc, string startTime, string endTime)
    {
        this.sn = sn;
        this.heroId = heroId;
        this.title = title;
        this.cardBg = cardBg;
        this.describeColor = describeColor;
        this.topDesc = topDesc;
        this.startTime = startTime;
        this.endTime = endTime;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfYearHero row) => row.sn;

    public static ConfYearHero Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
