namespace Tessaroon.Rows;

/// <summary>A row set that adds items. The last digit of an item's id is its stars and picks the picture of its family.</summary>
internal abstract class ItemSet : RowSet
{
    public static string NameKey(int item) => $"item_{item}_name";

    public static string DescriptionKey(int item) => $"item_{item}_des";

    /// <summary>Adds the item and returns its row, for the columns that only some items use.</summary>
    protected ConfItem Item(int sn, int type, string family, Words name, Words use, Words description)
    {
        var row = new ConfItem
        {
            sn = sn,
            type = type,
            star = sn % 10,
            icon = $"{family}{sn % 10}",
            name = Text(NameKey(sn), name),
            tips = Text($"item_{sn}_tips", use),
            des = Text(DescriptionKey(sn), description),
        };
        Add(row);
        return row;
    }
}
