// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ItemDrop, and through its static members the table itself.</summary>
public sealed class ConfItemDrop : ConfTable<ConfItemDrop, int>, IKeyedRow<ConfItemDrop, int>
{
    public int sn;
    public int[] itemID = [];
    public int[] rate = [];
    public int[] rateNum = [];

    public ConfItemDrop()
    {
    }

    public ConfItemDrop(
        int sn, int[] itemID, int[] rate, int[] rateNum)
    {
        this.sn = sn;
        this.itemID = itemID;
        this.rate = rate;
        this.rateNum = rateNum;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfItemDrop row) => row.sn;

    public static ConfItemDrop Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray());
}
