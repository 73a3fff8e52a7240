namespace Tessaroon.Client.Tests;

public class TipTests : PopUpTest
{
    private const string LongText = "Farms bake it day and night. Builders and heroes eat it even faster, and then they ask for more.";

    [Theory]
    [InlineData(0, 0, -0.7f, true)]
    [InlineData(0, 0, 0.9f, false)]
    [InlineData(-440, 860, 0.9f, true)]
    [InlineData(440, -860, -0.7f, false)]
    [InlineData(300, 500, -5, true)]
    public void A_tip_stays_on_the_screen_and_points_at_the_touched_control(float x, float y, float offset, bool below)
    {
        var button = ButtonAt(new(x, y));
        button.Clicked += () => Tips.ShowCommonTip("Bread", LongText, button.Transform.WorldPosition + new Vector2(0.2f, offset));

        Hand.Tap(button.SceneObject);
        Host.StepSeconds(0.3f);

        var tip = Tips.Shown(TipsType.CommonTips)!;
        var arrow = tip.Find("Arrow")!.Transform.BoundsIn(Screen);
        Assert.True(IsOnScreen(tip.Transform));
        Assert.Equal(x, arrow.Centre.X, 1f);
        Assert.Equal(below ? y - 70 : y + 70, below ? arrow.Max.Y : arrow.Min.Y, 10f);
    }

    [Fact]
    public void A_row_that_explains_itself_has_the_tip_at_its_sign()
    {
        var row = ButtonAt(default);
        row.Transform.Width = 900;
        var sign = new SceneObject("Info", row.Transform).Transform;
        sign.Place(new(0.5f), new(0.5f), new(0.5f), new(200, 0), new(60));
        row.Clicked += () => Tips.ShowCommonTip("Bread", LongText, row.Transform.WorldPosition);

        Hand.Tap(row.SceneObject);
        Host.StepSeconds(0.3f);

        // The pressed row was still a little smaller when the tip opened.
        Assert.Equal(200, Tips.Shown(TipsType.CommonTips)!.Find("Arrow")!.Transform.BoundsIn(Screen).Centre.X, 6f);
    }

    [Theory]
    [InlineData(ResourceIds.Bread, "840", "Bread|<b>You have 840.</b>\nBread feeds ")]
    [InlineData(ResourceIds.Gems, "100", "Gems|<b>You have 100.</b>\nGems shorten ")]
    [InlineData(ResourceIds.Zest, "50", "Zest|<b>You have 50.</b>\nZest evolves ")]
    public void A_counter_shows_what_the_player_has_and_explains_itself_at_a_tap(int resource, string amount, string tip)
    {
        var button = ButtonAt(new(0, 700));
        var counter = new StockCounter { Resource = resource, Amount = new SceneObject("Text", button.Transform).Add<Text>() };
        button.SceneObject.Add(counter);
        counter.Refresh();

        Hand.Tap(button.SceneObject);

        Assert.Equal(amount, counter.Amount.Value);
        Assert.StartsWith(tip, Words(Tips.Shown(TipsType.CommonTips)));
    }

    [Fact]
    public void A_touch_closes_the_tip_and_still_reaches_the_button_beneath()
    {
        var button = ButtonAt(new(0, -600));
        var clicks = 0;
        button.Clicked += () => clicks++;
        Tips.ShowCommonTip("Bread", LongText, Screen.WorldPosition);
        Tips.ShowErrorTip("No");
        Host.Step();

        Hand.Tap(button.SceneObject);

        Assert.Equal(1, clicks);
        Assert.Null(Tips.Shown(TipsType.CommonTips));
        Assert.NotNull(Tips.Shown(TipsType.ErrorTips));
    }

    [Fact]
    public void A_tip_that_a_press_opens_outlives_that_press()
    {
        var button = ButtonAt(default);
        button.OnButtonPointerDown += () => Tips.ShowCommonTip("", LongText, button.Transform.WorldPosition);

        Hand.Tap(button.SceneObject);
        Hand.Tap(button.SceneObject);

        Assert.Equal(LongText, Words(Tips.Shown(TipsType.CommonTips)));
    }

    [Theory]
    [InlineData(PageTipType.Common, 9001, true, true)]
    [InlineData(PageTipType.Inventory, 3001, true, false)]
    [InlineData(PageTipType.Inventory, 4001, true, true)]
    [InlineData(PageTipType.EditTeam, 3001, false, true)]
    public void The_page_decides_what_an_item_tip_tells(PageTipType page, int item, bool describes, bool hints)
    {
        ConfItem.Get(item)!.des = "Not what its hint says.";
        Tips.ShowItemTip(null, default, item, false, page);

        var tip = Tips.Shown(TipsType.ItemTips)!;
        Assert.Equal((describes, hints), (tip.Find("Text_Info")!.Active, tip.Find("Text_DropOut")!.Active));
        Assert.Equal(item % 10, tip.Find("Head/Rect_Stars")!.GetAllBelow<Image>().Count);
    }

    [Fact]
    public void The_large_tip_keeps_nothing_of_the_item_before_it()
    {
        Tips.ShowItemTip(null, default, 7005);
        Tips.ShowBigCommonTip("Title", "Text", default);

        Assert.Equal("Title|Text", Words(Tips.Shown(TipsType.ItemTips)));
    }

    [Fact]
    public void A_tip_comes_back_after_its_layer_was_emptied()
    {
        Tips.ShowSummonTip("Old", "", null, null, null, null, default);
        LayerManager.Clean();
        Host.Step();

        Tips.ShowSummonTip("One", "Two", "", null, "Three", "", default);

        Assert.Equal("One|Two|Three", Words(Tips.Shown(TipsType.SummonTips)));
    }

    [Fact]
    public void Each_kind_floats_one_message_a_second_from_the_first_moment_on()
    {
        Tips.ShowErrorTip("First");
        Tips.ShowUseItemTip("", "+5");
        Host.StepSeconds(0.5f);
        Tips.ShowErrorTip("Second");
        Host.StepSeconds(0.7f);
        Tips.ShowErrorTip("Third");

        Assert.Equal("First|Third", Words(Tips.Shown(TipsType.ErrorTips)));
        Assert.Equal("+5", Words(Tips.Shown(TipsType.UseItemTips)));
        Host.StepSeconds(2);
        Assert.Equal("Third", Words(Tips.Shown(TipsType.ErrorTips)));
        Host.StepSeconds(1);
        Assert.Null(Tips.Shown(TipsType.ErrorTips));
    }

    [Fact]
    public void A_message_that_was_waved_off_does_not_return_with_the_next()
    {
        Tips.ShowErrorTip("Old");
        TipManager.HideAllTips();
        Host.StepSeconds(1.1f);
        Tips.ShowErrorTip("New");

        Assert.Equal("New", Words(Tips.Shown(TipsType.ErrorTips)));
    }

    [Fact]
    public void The_ticker_shows_names_as_plain_text_one_after_another()
    {
        Tips.ShowTipsLoginBroadcast("<size=900>Ada");
        Tips.ShowTipsLoginBroadcast("Bo");
        var line = Stage.FindAll<LoginBroadcast>().Single();
        var seen = new List<string>();

        for (var second = 0; second < 60 && line.IsRunning; second++)
        {
            seen.Add(Words(line.SceneObject));
            Host.StepSeconds(1);
        }

        Assert.False(line.IsRunning);
        Assert.Collection(seen.Distinct(), first => Assert.Contains("<lt>size=900>Ada", first), second => Assert.Contains("Bo", second));
    }

    [Fact]
    public void A_wait_holds_the_pointer_back_at_once_but_is_seen_only_when_it_lasts()
    {
        var button = ButtonAt(default);
        var clicks = 0;
        button.Clicked += () => clicks++;
        Tips.WaitTips();
        var sign = Tips.Shown(TipsType.WaitTips)!.GetBelow<CanvasGroup>()!;

        Hand.Tap(button.SceneObject);
        Assert.Equal((0, 0), (clicks, sign.Alpha));
        Host.StepSeconds(1);
        Assert.Equal(1, sign.Alpha);

        Tips.HideWaitTips();
        Tips.WaitTips();
        Assert.Equal(0, sign.Alpha);
    }
}
