// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table InitialBlock, and through its static members the table itself.</summary>
public sealed class ConfInitialBlock : ConfTable<ConfInitialBlock, int>, IKeyedRow<ConfInitialBlock, int>
{
    public int sn;
    public int InitialBlockRate;
    public int InitialBlockRateAW;

    public ConfInitialBlock()
    {
    }

    public ConfInitialBlock(
        int sn, int InitialBlockRate, int InitialBlockRateAW)
    {
        this.sn = sn;
        this.InitialBlockRate = InitialBlockRate;
        this.InitialBlockRateAW = InitialBlockRateAW;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfInitialBlock row) => row.sn;

    public static ConfInitialBlock Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
