namespace Tessaroon.Game.Tests;

public sealed class BagTests : GameTest
{
    [Fact]
    public void A_gift_goes_from_the_badge_through_the_bag_onto_the_counter()
    {
        Player.Command($"item me {ItemIds.BreadSack} 1");
        Assert.True(Player.Shows("Dock/Bag/RedDot"));

        UseFirstItem();

        Player.Until(() => Player.Text("Top/Food/Text") == "1600");
        Assert.True(Player.Shows("Window_Bag/Empty"));
        Assert.False(Player.Shows("Dock/Bag/RedDot"));
        Player.Window(Window_RewardScript.WindowId);
    }

    [Fact]
    public void A_refused_use_tells_why_and_keeps_the_item()
    {
        Player.Command($"item me {ItemIds.IronClock} 1");

        Net.Send(new CSItemUse { sn = ItemIds.IronClock, count = 1 }, isWait: true);

        Assert.False(Player.Await<SCItemUse>().result);
        Assert.Equal(["This clock needs a mine."], Player.Tips);
        Assert.Equal(1, ItemModel.Instance.GetItemNumber(ItemIds.IronClock));
    }

    private void UseFirstItem()
    {
        Player.Tap("Dock/Bag");
        Player.Tap(Player.Window(WindowType.WINDOW_BAG).GetAllBelow<BagCell>().Single(cell => cell.Item is not null).SceneObject);
        Player.Tap("Note/Use");
        Player.Tap("GameButton_Use");
    }
}
