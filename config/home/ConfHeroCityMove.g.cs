// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroCityMove, and through its static members the table itself.</summary>
public sealed class ConfHeroCityMove : ConfTable<ConfHeroCityMove, int>, IKeyedRow<ConfHeroCityMove, int>
{
    public int sn;
    public string[] heroId = [];
    public float[] heroSize = [];
    public int[] heroFace = [];
    [RefersTo(typeof(ConfHeroPath))] public int[] routePosDic = [];
    public int[] battlePos = [];
    [RefersTo(typeof(ConfLevelInfo))] public int levelId;

    public ConfHeroCityMove()
    {
    }

    public ConfHeroCityMove(
        int sn, string[] heroId, float[] heroSize, int[] heroFace, int[] routePosDic, int[] battlePos, int levelId)
    {
        this.sn = sn;
        this.heroId = heroId;
        this.heroSize = heroSize;
        this.heroFace = heroFace;
        this.routePosDic = routePosDic;
        this.battlePos = battlePos;
        this.levelId = levelId;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfHeroCityMove row) => row.sn;

    public static ConfHeroCityMove Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadStringArray(), rs.ReadFloatArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt());
}
