// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table DropHeros, and through its static members the table itself.</summary>
public sealed class ConfDropHeros : ConfTable<ConfDropHeros, int>, IKeyedRow<ConfDropHeros, int>
{
    public int sn;
    public int typeId;
    public int heroId;
    public int star;
    public int weight;
    public int display;
    public int newHero;

    public ConfDropHeros()
    {
    }

    public ConfDropHeros(
        int sn, int typeId, int heroId, int star, int weight, int display, int newHero)
    {
        this.sn = sn;
        this.typeId = typeId;
        this.heroId = heroId;
        this.star = star;
        this.weight = weight;
        this.display = display;
        this.newHero = newHero;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfDropHeros row) => row.sn;

    public static ConfDropHeros Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
