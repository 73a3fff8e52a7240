// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table IronPrice, and through its static members the table itself.</summary>
public sealed class ConfIronPrice : ConfTable<ConfIronPrice, int>, IKeyedRow<ConfIronPrice, int>
{
    public int sn;
    public int diamond;
    public int resource;

    public ConfIronPrice()
    {
    }

    public ConfIronPrice(
        int sn, int diamond, int resource)
    {
        this.sn = sn;
        this.diamond = diamond;
        this.resource = resource;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfIronPrice row) => row.sn;

    public static ConfIronPrice Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
