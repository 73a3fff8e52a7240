// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroPath, and through its static members the table itself.</summary>
public sealed class ConfHeroPath : ConfTable<ConfHeroPath, int>, IKeyedRow<ConfHeroPath, int>
{
    public int sn;
    public int playstartIndex;
    [RefersTo(typeof(ConfHeroPathPoint))] public int[] pointList = [];
    public float moveSpeed;

    public ConfHeroPath()
    {
    }

    public ConfHeroPath(
        int sn, int playstartIndex, int[] pointList, float moveSpeed)
    {
        this.sn = sn;
        this.playstartIndex = playstartIndex;
        this.pointList = pointList;
        this.moveSpeed = moveSpeed;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfHeroPath row) => row.sn;

    public static ConfHeroPath Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadFloat());
}
