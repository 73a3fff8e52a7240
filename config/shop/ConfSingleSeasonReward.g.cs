// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table SingleSeasonReward, and through its static members the table itself.</summary>
public sealed class ConfSingleSeasonReward : ConfTable<ConfSingleSeasonReward, int>, IKeyedRow<ConfSingleSeasonReward, int>
{
    public int sn;
    public int rewardGroup;
    public string icon = "";
    public int score;
    public int dropId;
    public string tips = "";

    public ConfSingleSeasonReward()
    {
    }

    public ConfSingleSeasonReward(
        int sn, int rewardGroup, string icon, int score, int dropId, string tips)
    {
        this.sn = sn;
        this.rewardGroup = rewardGroup;
        this.icon = icon;
        this.score = score;
        this.dropId = dropId;
        this.tips = tips;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfSingleSeasonReward row) => row.sn;

    public static ConfSingleSeasonReward Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadString());
}
