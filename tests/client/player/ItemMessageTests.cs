/*
 * Feeds server messages about items and buffs straight into their handlers and checks the bag
 * model, the red dot counts and the events that follow. A made-up player is logged in before each
 * test, so messages arrive at a filled session. Initial messages set the contents, and updates
 * then add, modify and delete by id, so the steps within a test build on each other.
 */
namespace Tessaroon.Client.Tests;

public sealed class ItemMessageTests : PlayerTest
{
    private readonly SCItemHandler handler = new();

    public ItemMessageTests() => new MadeUpPlayer().LogIn();

    private static ItemModel Bag => ItemModel.Instance;

    [Fact]
    public void The_badge_counts_the_unseen_stacks_after_every_change()
    {
        // The badge counts stacks with something unseen, not pieces: 3001 adds one although five
        // are sent as new. Its unseen amount is held down to the 3 that are owned.
        handler.OnSCItemInit(new() { items = { Item(3001, 3, newAmount: 5), Item(3002, 1) } });
        Assert.Equal((1, 3), (Badge(RedDotType.Bag), Bag[3001]!.NewAmount));

        // The added 4001 has nothing unseen and leaves the badge alone; the modified 3002 raises
        // it to 2, and its count is replaced by 2, not added to.
        handler.OnSCItemChange(new() { add = { Item(4001, 1) }, mod = { Item(3002, 2, newAmount: 1) } });
        Assert.Equal((2, 2), (Badge(RedDotType.Bag), Bag.GetItemNumber(3002)));

        handler.OnSCItemChange(new() { del = { 3001, 4001 } });
        Assert.Equal((1, 1), (Badge(RedDotType.Bag), Bag.Length));
    }

    [Fact]
    public void An_item_that_the_table_lacks_is_kept_and_spoils_no_other()
    {
        handler.OnSCItemInit(new() { items = { Item(123, 4), Item(4001, 2) } });
        // The unknown item gets a row named after its id, so code that reads ConfItem still finds
        // one, and a single error is logged.
        Assert.Equal((4, 2, "#123"), (Bag.GetItemNumber(123), Bag.GetItemNumber(4001), Bag[123]!.ConfItem!.name));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void Items_of_a_type_come_by_stars_and_order_and_otherwise_as_they_lie()
    {
        ConfItem.Table.Fill([Row(1, 1, 0), Row(2, 2, 0), Row(3, 1, 0), Row(4, 1, 9), Row(5, 3, 0), new ConfItem { sn = 6, type = 2 }]);
        new MadeUpPlayer { Bag = MadeUpPlayer.EveryItem }.LogIn();
        // Asking for 2 stars also brings those with 1, so only 5 falls out by stars and 6 by type.
        // More stars come first, then the higher order, which puts 4 ahead of 1 and 3; those two
        // tie and keep their order in the bag.
        Assert.Equal([2, 4, 1, 3], Bag.GetItemForTypeAndStar(1, 2).Select(item => item.ID));

        static ConfItem Row(int sn, int star, int order) => new() { sn = sn, type = 1, star = star, order = order };
    }

    [Fact]
    public void An_experience_item_counts_once_in_the_hero_badge_however_often_it_is_sent()
    {
        // The id needs more than 32 bits, so cutting it to an int would lose it.
        var fresh = new DExpItemInfo { id = 1L << 40, isNew = true };
        handler.OnSCExpItemInit(new() { items = { fresh } });
        handler.OnSCExpItemInit(new() { items = { fresh } });
        handler.OnSCExpItemUpdate(new() { mod = { fresh } });
        Assert.Equal((1, 1), (Badge(RedDotType.HeroListAll), Badge(RedDotType.ExpItem)));

        handler.OnSCExpItemUpdate(new() { del = { fresh.id } });
        Assert.Equal((0, 0), (Badge(RedDotType.HeroListAll), Badge(RedDotType.ExpItem)));
    }

    [Fact]
    public void Only_an_added_production_buff_is_announced()
    {
        var common = new SCCommonHandler();
        common.OnSCHumanBuffInit(new() { buffs = { new DHumanBuff { id = 1, type = 1 } } });
        var heard = EventsOf(
            () =>
            {
                // Neither the first load, a deletion nor a modification may raise the event. The
                // next message adds two buffs and raises it once, and the bag then reports the
                // first added, 3, not the modified 2.
                common.OnSCHumanBuffUpdate(new() { del = { 1 }, mod = { new DHumanBuff { id = 2, type = 1 } } });
                common.OnSCHumanBuffUpdate(new() { add = { new DHumanBuff { id = 3, type = 1 }, new DHumanBuff { id = 4, type = 1 } } });
            },
            ApplicationCMD.ADD_RES_UPDATE);
        Assert.Equal((1, 3), (heard.Count, Bag.GetAddItemRes()!.id));
    }

    private static int Badge(int key) => RedDotManager.Instance.GetPoint(key);

    private static DItemInfo Item(int sn, int count, int newAmount = 0) => new() { sn = sn, count = count, newAmount = newAmount };
}
