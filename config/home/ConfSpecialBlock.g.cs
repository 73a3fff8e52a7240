// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table SpecialBlock, and through its static members the table itself.</summary>
public sealed class ConfSpecialBlock : ConfTable<ConfSpecialBlock, int>, IKeyedRow<ConfSpecialBlock, int>
{
    public int sn;
    public int SpecialBlockRate;

    public ConfSpecialBlock()
    {
    }

    public ConfSpecialBlock(
        int sn, int SpecialBlockRate)
    {
        this.sn = sn;
        this.SpecialBlockRate = SpecialBlockRate;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfSpecialBlock row) => row.sn;

    public static ConfSpecialBlock Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt());
}
