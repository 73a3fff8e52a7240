// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table MFvalue, and through its static members the table itself.</summary>
public sealed class ConfMFvalue : ConfTable<ConfMFvalue, int>, IKeyedRow<ConfMFvalue, int>
{
    public int sn;
    public int mfValueMin;
    public int mfValueMax;
    public int zombiesWeightBonus;
    public int nftWeightBonus;
    public int tokenNumBonus;
    public int serumValue;

    public ConfMFvalue()
    {
    }

    public ConfMFvalue(
        int sn, int mfValueMin, int mfValueMax, int zombiesWeightBonus, int nftWeightBonus, int tokenNumBonus, int serumValue)
    {
        this.sn = sn;
        this.mfValueMin = mfValueMin;
        this.mfValueMax = mfValueMax;
        this.zombiesWeightBonus = zombiesWeightBonus;
        this.nftWeightBonus = nftWeightBonus;
        this.tokenNumBonus = tokenNumBonus;
        this.serumValue = serumValue;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfMFvalue row) => row.sn;

    public static ConfMFvalue Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
