// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table BattleMap, and through its static members the table itself.</summary>
public sealed class ConfBattleMap : ConfTable<ConfBattleMap, int>, IKeyedRow<ConfBattleMap, int>
{
    public int sn;
    public string missionBg = "";
    public string groundMap = "";
    public string skyMap = "";
    public string skyColor = "";
    public string squareColor = "";

    public ConfBattleMap()
    {
    }

    public ConfBattleMap(
        int sn, string missionBg, string groundMap, string skyMap, string skyColor, string squareColor)
    {
        this.sn = sn;
        this.missionBg = missionBg;
        this.groundMap = groundMap;
        this.skyMap = skyMap;
        this.skyColor = skyColor;
        this.squareColor = squareColor;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfBattleMap row) => row.sn;

    public static ConfBattleMap Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
