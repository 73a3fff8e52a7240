// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table FoodPrice, and through its static members the table itself.</summary>
public sealed class ConfFoodPrice : ConfTable<ConfFoodPrice, int>, IKeyedRow<ConfFoodPrice, int>
{
    public int sn;
    public int diamond;
    public int resource;

    public ConfFoodPrice()
    {
    }

    public ConfFoodPrice(
        int sn, int diamond, int resource)
    {
        this.sn = sn;
        this.diamond = diamond;
        this.resource = resource;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfFoodPrice row) => row.sn;

    public static ConfFoodPrice Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
