// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GiftDrop, and through its static members the table itself.</summary>
public sealed class ConfGiftDrop : ConfTable<ConfGiftDrop, int>, IKeyedRow<ConfGiftDrop, int>
{
    public int sn;
    public int outputType;
    public int[] weight = [];
    public int[] dropID = [];
    public int[] dropType = [];
    public int[] dropNumber = [];
    public int[] dropWeight = [];

    public ConfGiftDrop()
    {
    }

    public ConfGiftDrop(
        int sn, int outputType, int[] weight, int[] dropID, int[] dropType, int[] dropNumber, int[] dropWeight)
    {
        this.sn = sn;
        this.outputType = outputType;
        this.weight = weight;
        this.dropID = dropID;
        this.dropType = dropType;
        this.dropNumber = dropNumber;
        this.dropWeight = dropWeight;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfGiftDrop row) => row.sn;

    public static ConfGiftDrop Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray());
}
