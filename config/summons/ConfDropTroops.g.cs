// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table DropTroops, and through its static members the table itself.</summary>
public sealed class ConfDropTroops : ConfTable<ConfDropTroops, int>, IKeyedRow<ConfDropTroops, int>
{
    public int sn;
    public int typeId;
    public int troopId;
    public int weight;
    public int display;
    public int newTroop;

    public ConfDropTroops()
    {
    }

    public ConfDropTroops(
        int sn, int typeId, int troopId, int weight, int display, int newTroop)
    {
        this.sn = sn;
        this.typeId = typeId;
        this.troopId = troopId;
        this.weight = weight;
        this.display = display;
        this.newTroop = newTroop;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfDropTroops row) => row.sn;

    public static ConfDropTroops Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
