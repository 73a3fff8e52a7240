// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table NewDropRewards, and through its static members the table itself.</summary>
public sealed class ConfNewDropRewards : ConfTable<ConfNewDropRewards, int>, IKeyedRow<ConfNewDropRewards, int>
{
    public int sn;
    public int rewardId;
    public int bonusType;
    public int bonusId;
    public int bonusCountMin;
    public int bonusCountMax;

    public ConfNewDropRewards()
    {
    }

    public ConfNewDropRewards(
        int sn, int rewardId, int bonusType, int bonusId, int bonusCountMin, int bonusCountMax)
    {
        this.sn = sn;
        this.rewardId = rewardId;
        this.bonusType = bonusType;
        this.bonusId = bonusId;
        this.bonusCountMin = bonusCountMin;
        this.bonusCountMax = bonusCountMax;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfNewDropRewards row) => row.sn;

    public static ConfNewDropRewards Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
