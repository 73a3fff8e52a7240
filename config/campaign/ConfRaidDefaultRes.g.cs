// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table RaidDefaultRes, and through its static members the table itself.</summary>
public sealed class ConfRaidDefaultRes : ConfTable<ConfRaidDefaultRes, int>, IKeyedRow<ConfRaidDefaultRes, int>
{
    public int sn;
    public int defaultRes;
    public int tokenReward;
    public int tokenFreeReward;

    public ConfRaidDefaultRes()
    {
    }

    public ConfRaidDefaultRes(
        int sn, int defaultRes, int tokenReward, int tokenFreeReward)
    {
        this.sn = sn;
        this.defaultRes = defaultRes;
        this.tokenReward = tokenReward;
        this.tokenFreeReward = tokenFreeReward;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfRaidDefaultRes row) => row.sn;

    public static ConfRaidDefaultRes Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
