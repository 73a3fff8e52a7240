// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroBag, and through its static members the table itself.</summary>
public sealed class ConfHeroBag : ConfTable<ConfHeroBag, int>, IKeyedRow<ConfHeroBag, int>
{
    public int sn;
    public int heroExpanding;
    public int costGem;
    public int expandingTotal;

    public ConfHeroBag()
    {
    }

    public ConfHeroBag(
        int sn, int heroExpanding, int costGem, int expandingTotal)
    {
        this.sn = sn;
        this.heroExpanding = heroExpanding;
        this.costGem = costGem;
        this.expandingTotal = expandingTotal;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfHeroBag row) => row.sn;

    public static ConfHeroBag Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
