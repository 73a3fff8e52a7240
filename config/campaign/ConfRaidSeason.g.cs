// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RaidSeason, and through its static members the table itself.</summary>
public sealed class ConfRaidSeason : ConfTable<ConfRaidSeason, int>, IKeyedRow<ConfRaidSeason, int>
{
    public int sn;
    public int timeActivity;
    public int rankId;
    public string bgName = "";
    public int rewardIcon;
    public int rankOpen;

    public ConfRaidSeason()
    {
    }

    public ConfRaidSeason(
        int sn, int timeActivity, int rankId, string bgName, int rewardIcon, int rankOpen)
    {
        this.sn = sn;
        this.timeActivity = timeActivity;
        this.rankId = rankId;
        this.bgName = bgName;
        this.rewardIcon = rewardIcon;
        this.rankOpen = rankOpen;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfRaidSeason row) => row.sn;

    public static ConfRaidSeason Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt());
}
