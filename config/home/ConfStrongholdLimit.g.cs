// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table StrongholdLimit, and through its static members the table itself.</summary>
public sealed class ConfStrongholdLimit : ConfTable<ConfStrongholdLimit, int>, IKeyedRow<ConfStrongholdLimit, int>
{
    public int sn;
    public int[] openNum = [];
    [RefersTo(typeof(ConfBuildingZombies))] public int openArea;
    public int[] residentAI = [];

    public ConfStrongholdLimit()
    {
    }

    public ConfStrongholdLimit(
        int sn, int[] openNum, int openArea, int[] residentAI)
    {
        this.sn = sn;
        this.openNum = openNum;
        this.openArea = openArea;
        this.residentAI = residentAI;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfStrongholdLimit row) => row.sn;

    public static ConfStrongholdLimit Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray());
}
