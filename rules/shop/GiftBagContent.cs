namespace Tessaroon.Rules;

/// <summary>What lies in a gift bag for certain. The kinds and ids are those of a reward.</summary>
public static class GiftBagContent
{
    private const int Resource = 1, Item = 2;
    private const int Gems = 1, Bread = 2, Iron = 3, People = 4, Ore = 6;

    public static IEnumerable<(int Kind, int Id, int Count)> Of(ConfDrops drop)
    {
        (int Kind, int Id, int Count)[] all =
        [
            .. drop.sureItem.Zip(drop.itemNum, (id, count) => (Item, id, count)),
            (Resource, Gems, drop.gemMin),
            (Resource, Bread, drop.foodMin),
            (Resource, Iron, drop.ironMin),
            (Resource, People, drop.farmerMin),
            (Resource, Ore, drop.aetherOreMin),
        ];
        return all.Where(each => each.Count > 0);
    }
}
