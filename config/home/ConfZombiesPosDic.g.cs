// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ZombiesPosDic, and through its static members the table itself.</summary>
public sealed class ConfZombiesPosDic : ConfTable<ConfZombiesPosDic, int>, IKeyedRow<ConfZombiesPosDic, int>
{
    public int sn;
    public int playstartIndex;
    [RefersTo(typeof(ConfZombiesPos))] public int[] pointList = [];
    public int strongholdLv;
    public float moveSpeed;

    public ConfZombiesPosDic()
    {
    }

    public ConfZombiesPosDic(
        int sn, int playstartIndex, int[] pointList, int strongholdLv, float moveSpeed)
    {
        this.sn = sn;
        this.playstartIndex = playstartIndex;
        this.pointList = pointList;
        this.strongholdLv = strongholdLv;
        this.moveSpeed = moveSpeed;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfZombiesPosDic row) => row.sn;

    public static ConfZombiesPosDic Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadFloat());
}
