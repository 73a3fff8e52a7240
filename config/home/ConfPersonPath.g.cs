// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table PersonPath, and through its static members the table itself.</summary>
public sealed class ConfPersonPath : ConfTable<ConfPersonPath, int>, IKeyedRow<ConfPersonPath, int>
{
    public int sn;
    public string personBody = "";
    public int personType;
    public int playstartIndex;
    [RefersTo(typeof(ConfPathPoint))] public int[] pointList = [];
    public int strongholdLv;
    public int disappearLv;
    public float personSize;
    public float moveSpeed;
    public int[] switchTime = [];
    public int[] idleTime = [];

    public ConfPersonPath()
    {
    }

    public ConfPersonPath(
        int sn, string personBody, int personType, int playstartIndex, int[] pointList, int strongholdLv, int disappearLv,
        float personSize, float moveSpeed, int[] switchTime, int[] idleTime)
    {
        this.sn = sn;
        this.personBody = personBody;
        this.personType = personType;
        this.playstartIndex = playstartIndex;
        this.pointList = pointList;
        this.strongholdLv = strongholdLv;
        this.disappearLv = disappearLv;
        this.personSize = personSize;
        this.moveSpeed = moveSpeed;
        this.switchTime = switchTime;
        this.idleTime = idleTime;
    }

    public static int ColumnCount => 11;

    public static int KeyOf(ConfPersonPath row) => row.sn;

    public static ConfPersonPath Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadIntArray(), rs.ReadIntArray());
}
