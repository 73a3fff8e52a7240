namespace Tessaroon.Client;

/// <summary>Where each item lies in the bag.</summary>
internal static class BagOrder
{
    private const int Handbook = 1, Rune = 2, Potion = 3, Drink = 5, Ticket = 6, Supply = 9, Dart = 10;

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
        Drink or Ticket or Supply => BagPocket.Supplies,
        Potion or Dart => BagPocket.Battle,
        Handbook or Rune => BagPocket.Growth,
        _ => BagPocket.Materials,
    };
}
