/*
 * Sends the bag at login, clears the counts of unseen items and adds the "item" command. The
 * counts live in Bag, whose methods check and push each change.
 */
namespace Tessaroon.Server;

/// <summary>The bag at login. The client cannot look into it before it has all three lists, empty or not.</summary>
internal sealed class BagFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Login(LoginStage.Bag, PushBag);
        on.Request<CSClearRedPoint>(ClearBadge);
        on.Command("item", "ID COUNT", "puts items into the bag, or with a minus takes them", Give);
    }

    private static void PushBag(Player player)
    {
        player.Push(new SCItemInit { items = [.. Bag.ItemsOf(player)] });
        player.Push(new SCItemGoodsInit());
        player.Push(new SCExpItemInit());
    }

    private static void ClearBadge(Player player, CSClearRedPoint request)
    {
        // Other badges leave the unseen counts alone, but the deed below is told for whichever
        // type was asked.
        if (request.type == RedDotType.Bag) Bag.MarkSeen(player);

        player.Did(new BadgeCleared(request.type));
    }

    private static void Give(Player player, Arguments words)
    {
        var id = words.Number<int>();
        var count = words.Number<int>();
        // "item 5 -3" takes 3 of item 5; a count of 0 goes on to GiveItem, which refuses it.
        if (count < 0) player.TakeItem(id, -count);
        else player.GiveItem(id, count);
    }
}
