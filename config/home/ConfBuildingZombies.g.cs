// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table BuildingZombies, and through its static members the table itself.</summary>
public sealed class ConfBuildingZombies : ConfTable<ConfBuildingZombies, int>, IKeyedRow<ConfBuildingZombies, int>
{
    public int sn;
    public int fightNumber;
    public int[] battlePos = [];
    public string monsterId = "";
    public float[] monsterSize = [];
    [RefersTo(typeof(ConfZombiesPosDic))] public int[] monsterRoute = [];
    [RefersTo(typeof(ConfLevelInfo))] public int levelId;

    public ConfBuildingZombies()
    {
    }

    public ConfBuildingZombies(
        int sn, int fightNumber, int[] battlePos, string monsterId, float[] monsterSize, int[] monsterRoute, int levelId)
    {
        this.sn = sn;
        this.fightNumber = fightNumber;
        this.battlePos = battlePos;
        this.monsterId = monsterId;
        this.monsterSize = monsterSize;
        this.monsterRoute = monsterRoute;
        this.levelId = levelId;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfBuildingZombies row) => row.sn;

    public static ConfBuildingZombies Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadString(), rs.ReadFloatArray(), rs.ReadIntArray(), rs.ReadInt());
}
