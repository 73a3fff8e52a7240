// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table WithdrawalFee, and through its static members the table itself.</summary>
public sealed class ConfWithdrawalFee : ConfTable<ConfWithdrawalFee, int>, IKeyedRow<ConfWithdrawalFee, int>
{
    public int sn;
    public int minTime;
    public int maxTime;
    public int serumFee;

    public ConfWithdrawalFee()
    {
    }

    public ConfWithdrawalFee(
        int sn, int minTime, int maxTime, int serumFee)
    {
        this.sn = sn;
        this.minTime = minTime;
        this.maxTime = maxTime;
        this.serumFee = serumFee;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfWithdrawalFee row) => row.sn;

    public static ConfWithdrawalFee Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
