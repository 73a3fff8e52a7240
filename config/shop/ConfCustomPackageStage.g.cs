// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table CustomPackageStage, and through its static members the table itself.</summary>
public sealed class ConfCustomPackageStage : ConfTable<ConfCustomPackageStage, int>, IKeyedRow<ConfCustomPackageStage, int>
{
    public int sn;
    public int type;
    public int limitNum;
    public int priority;
    public int selectNum;
    public int firstDrop;
    public int[] otherItemPool1 = [];
    public int[] otherItemPool2 = [];
    public int[] otherItemPool3 = [];
    public int xDayPay;
    public int preSn;
    public int sellSn;

    public ConfCustomPackageStage()
    {
    }

    public ConfCustomPackageStage(
        int sn, int type, int limitNum, int priority, int selectNum, int firstDrop, int[] otherItemPool1, int[] otherItemPool2,
        int[] otherItemPool3, int xDayPay, int preSn, int sellSn)
    {
        this.sn = sn;
        this.type = type;
        this.limitNum = limitNum;
        this.priority = priority;
        this.selectNum = selectNum;
        this.firstDrop = firstDrop;
        this.otherItemPool1 = otherItemPool1;
        this.otherItemPool2 = otherItemPool2;
        this.otherItemPool3 = otherItemPool3;
        this.xDayPay = xDayPay;
        this.preSn = preSn;
        this.sellSn = sellSn;
    }

    public static int ColumnCount => 12;

    public static int KeyOf(ConfCustomPackageStage row) => row.sn;

    public static ConfCustomPackageStage Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
