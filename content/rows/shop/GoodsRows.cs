/*
 * Builds the shop's shelves and the weekly gift bags. Supply and the loop over the battle items
 * write the goods, numbered by kind and place. Bag writes two rows under one number, the contents
 * and the offer that points to them. The text keys are made from these numbers too, so a changed
 * number also changes the keys.
 */
namespace Tessaroon.Rows;

/// <summary>What the shop sells for gems: supplies, battle items, and three gift bags a week.</summary>
internal sealed class GoodsRows : RowSet
{
    private const int Bread = 1, Iron = 2, Energy = 3, Flags = 4, Places = 5, Team = 6, BattleItem = 8;
    /// <summary>
    /// Percent of the room still free, not of the whole store: with 400 of 1000 free, Half brings
    /// 200 and Whole 400.
    /// </summary>
    private const int Half = 50, Whole = 100;

    protected override void Write()
    {
        Supply(Bread, 1, "Food", ("Some bread", "Etwas Brot"), value: Half, words:
            ("Half of the bread that still fits into your pantries.", "Die Hälfte des Brots, das noch in deine Speisekammern passt."));
        Supply(Bread, 2, "Food", ("Full pantry", "Volle Kammer"), value: Whole, words:
            ("All the bread that still fits into your pantries.", "Alles Brot, das noch in deine Speisekammern passt."));
        // Energy and flags carry a price and no value, bread and iron a value and no price. What
        // is left out goes into the row as 0.
        Supply(Energy, 1, "icon_item_4001", ("Energy", "Energie"), price: 50, words:
            ("Fills your energy to the brim.", "Füllt deine Energie bis zum Rand."));
        Supply(Iron, 1, "Iron", ("Some iron", "Etwas Eisen"), value: Half, words:
            ("Half of the iron that still fits into your stores.", "Die Hälfte des Eisens, das noch in deine Lager passt."));
        Supply(Iron, 2, "Iron", ("Full store", "Volles Lager"), value: Whole, words:
            ("All the iron that still fits into your stores.", "Alles Eisen, das noch in deine Lager passt."));
        Supply(Flags, 1, "icon_item_flags", ("Raid flags", "Fahnen"), price: 40, words:
            ("All your raid flags, freshly sewn.", "Alle deine Raubzugfahnen, frisch genäht."));
        Supply(Places, 1, "Hero", ("More heroes", "Mehr Helden"), words:
            ("Room for five more heroes, for good.", "Platz für fünf weitere Helden, für immer."));
        Supply(Team, 1, "Troop", ("One more team", "Noch ein Team"), words:
            ("Keep another team ready, for good.", "Halte ein weiteres Team bereit, für immer."));

        (int Item, int Price)[] battleItems =
            [(ItemIds.SmallSip, 4), (ItemIds.BigSip, 10), (ItemIds.MoonTea, 12), (ItemIds.HeartSyrup, 20), (ItemIds.Sunrise, 35)];
        // The items become 801 to 805 in this order. In these rows value holds the item and not a
        // share.
        foreach (var (index, (item, price)) in battleItems.Index())
        {
            Add(new ConfShop { sn = (BattleItem * 100) + index + 1, typeId = BattleItem, value = item, price = price, sell = 1 });
        }

        Bag(1, 60, ("Early basket", "Frühstückskorb"), "Basko", "#9A5BE3", [(ItemIds.ExpressTicket, 5), (ItemIds.Coffee, 3)]);
        Bag(2, 120, ("Rune case", "Runenkoffer"), "Senna", "#3F9BF0", [.. ElementIds.All.Select(each => (ItemIds.Rune(each), 5))]);
        // The second argument of Range is a count, so the handbooks run from Guard to Lore just as
        // long as Guard is 1.
        Bag(3, 200, ("Scholar's box", "Gelehrtenkiste"), "Quillon", "#FF9D2E",
            [.. Enumerable.Range(ClassIds.Guard, ClassIds.Lore).Select(each => (ItemIds.Handbook(each), 3))], ore: 100);

        // From this level on, each level-up is announced to whoever offers bags for it.
        Add(new ConfGuestReward { sn = 1, level = 5 });
    }

    private void Supply(int kind, int number, string picture, Words name, Words words, int value = 0, int price = 0)
    {
        // Bread is kind 1, so its second supply gets 102. The number has to stay below 100, or it
        // runs into the next kind.
        var sn = (kind * 100) + number;
        Add(new ConfShop
        {
            sn = sn,
            typeId = kind,
            value = value,
            price = price,
            shopImage = picture,
            shopName = Text($"shop_{sn}_name", name),
            shopDesc = Text($"shop_{sn}_desc", words),
            signType = kind is Places or Team ? 1 : 0,
            signImage = 1,
            sell = 1,
        });
    }

    /// <summary>
    /// sn is also the bag's type, star level and drop id, so a new number changes all of these.
    /// </summary>
    private void Bag(int sn, int price, Words name, string seller, string colour, (int Item, int Count)[] items, int ore = 0)
    {
        // sureItem and itemNum belong together by position, so both come from the one list in the
        // same order. Ore has the same least and most, which makes the amount fixed.
        Add(new ConfDrops
        {
            sn = sn,
            sureItem = [.. items.Select(each => each.Item)],
            itemNum = [.. items.Select(each => each.Count)],
            aetherOreMin = ore,
            aetherOreMax = ore,
        });
        // The frames are one ahead of the bags: bag 1 gets Chests2.
        Add(new ConfGiftBag
        {
            sn = sn,
            type = sn,
            number = price,
            starLevel = sn,
            name = Text($"giftbag_{sn}_name", name),
            icon = seller,
            frame = $"Chests{sn + 1}",
            frameBgColor = colour,
            limitNumber = 1,
            dropId = sn,
            dataGiftType = "weekly",
            dataGiftName = $"bag_{sn}",
        });
    }
}
