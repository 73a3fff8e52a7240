namespace Tessaroon.Client;

/// <summary>Where each item lies in the bag.</summary>
internal static class BagOrder
{
    /// <summary>By what the rows say and never by arrival, so that a stack stays under the finger when its count changes.</summary>
    public static List<ItemData> Sort(this BagPocket pocket, IEnumerable<ItemData> owned)
    {
        var items = owned.Where(item => item.Num > 0 && (pocket == BagPocket.All || PocketOf(item) == pocket)).ToList();
        items.Sort((one, other) => PlaceOf(one).CompareTo(PlaceOf(other)));
        return items;
    }

    private static long PlaceOf(ItemData item) => ((long)PocketOf(item) << 32) + item.ID;

    private static BagPocket PocketOf(ItemData item) => item.ConfItem?.type switch
    {
        ItemTypes.Drink or ItemTypes.Ticket or ItemTypes.Supply => BagPocket.Supplies,
        ItemTypes.Potion or ItemTypes.Dart => BagPocket.Battle,
        ItemTypes.Handbook or ItemTypes.Rune => BagPocket.Growth,
        _ => BagPocket.Materials,
    };
}
