namespace Tessaroon.Game.Tests;

public sealed class BagTests : OnlineTest
{
    private readonly Hand hand;

    public BagTests()
    {
        hand = new(Host);
        LogIn();
        ScreenManager.Navigator.ShowWindowNow(ScreenType.HOME_SCREEN, null);
    }

    private static SceneObject Face => UIFaceManager.GetUIElement(UIFaceType.MAINMENU)!.ViewRoot!;

    [Fact]
    public void A_gift_goes_from_the_badge_through_the_bag_onto_the_counter()
    {
        Give(ItemIds.BreadSack, 1);
        Assert.True(Face.Find("Dock/Slots/Bag/Face/RedDot")!.Active);

        UseFirstItem(WindowType.Window_BagUseItem1);

        Until(() => Face.Find<Text>("Top/Food/Text")!.Value == "1,600");
        Assert.True(Opened(WindowType.WINDOW_BAG).Find("Window/Empty")!.Active);
        Assert.False(Face.Find("Dock/Slots/Bag/Face/RedDot")!.Active);
        Opened(Window_RewardScript.WindowId);
    }

    [Fact]
    public void A_refused_use_tells_why_and_keeps_the_item()
    {
        Give(ItemIds.IronClock, 1);

        UseFirstItem(WindowType.Window_BagUseItem3);

        Assert.False(Await<SCItemUse>().result);
        Drain();
        var tip = TipManager.Instance.Shown(TipsType.ErrorTips)!;
        Assert.Contains("This clock needs a mine.", tip.GetAllBelow<Text>().Select(text => text.Value));
        Assert.Equal(1, ItemModel.Instance.GetItemNumber(ItemIds.IronClock));
    }

    private void Give(int item, int count)
    {
        Server.Command($"item ada {item} {count}");
        Drain();
    }

    private void UseFirstItem(int window)
    {
        hand.Tap(Face.Find("Dock/Slots/Bag")!);
        var bag = Opened(WindowType.WINDOW_BAG);
        hand.Tap(bag.GetAllBelow<BagCell>().Single(cell => cell.Item is not null).SceneObject);
        hand.Tap(bag.Find("Window/Note/Use")!);
        hand.Tap(Opened(window).Find("GameButton_Use")!);
    }
}
