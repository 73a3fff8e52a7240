// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RaidSeasonRank, and through its static members the table itself.</summary>
public sealed class ConfRaidSeasonRank : ConfTable<ConfRaidSeasonRank, int>, IKeyedRow<ConfRaidSeasonRank, int>
{
    public int sn;
    public int rewardGroup;
    public int rankMax;
    public int rankMin;
    public int dropId;

    public ConfRaidSeasonRank()
    {
    }

    public ConfRaidSeasonRank(
        int sn, int rewardGroup, int rankMax, int rankMin, int dropId)
    {
        this.sn = sn;
        this.rewardGroup = rewardGroup;
        this.rankMax = rankMax;
        this.rankMin = rankMin;
        this.dropId = dropId;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfRaidSeasonRank row) => row.sn;

    public static ConfRaidSeasonRank Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
