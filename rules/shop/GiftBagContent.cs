using static Tessaroon.Config.ResourceIds;
using static Tessaroon.Config.RewardTypes;

namespace Tessaroon.Rules;

/// <summary>What lies in a gift bag for certain. The kinds and ids are those of a reward.</summary>
public static class GiftBagContent
{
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
