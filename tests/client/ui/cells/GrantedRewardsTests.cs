using Grant = Tessaroon.Client.Window_ChapterBoxGetRewardScript.Param;

namespace Tessaroon.Client.Tests;

public sealed class GrantedRewardsTests : WidgetTest
{
    private const int General = WindowType.Window_SummonBoxGetReward, Box = WindowType.Window_ChapterBoxGetReward;

    private SceneObject view = null!;

    public GrantedRewardsTests() => new MadeUpPlayer().LogIn();

    private int Cells => view.GetBelow<BoxRewardScript>()!.Cells.Count;

    [Theory]
    [InlineData(General, FromType.FROM_TAROT, "Rewards", "Look what came.", 1)]
    [InlineData(General, FromType.FROM_DIAMOND_GIFT_BAG, "Own", "Look what came.", 4)]
    [InlineData(General, FromType.FROM_ALLIANCEWAR, "Own", "Words", 1)]
    [InlineData(General, FromType.FROM_USE_CODE_GIFT, "A present!", "With best wishes for your city.", 1)]
    [InlineData(Box, FromType.FROM_PVP_BOX, "Raid box", "", 1)]
    public void The_source_chooses_titles_and_pace_and_a_tap_shows_all(int window, FromType from, string title, string subtitle, int atOnce)
    {
        Show(window, new Grant(from, "Own", "Words", MadeUpRewards.Chest));
        Assert.Equal((title, subtitle, atOnce), (Read("Rect_Top/Text_Title"), Read("Rect_Top/Text"), Cells));

        Hand.Tap(view.Find("Stage/Name")!);

        Assert.Equal(4, Cells);
        Assert.True(WindowManager.IsOpen(window));
    }

    [Fact]
    public void Rewards_that_come_meanwhile_are_shown_next_and_each_action_runs_once_also_by_the_back_key()
    {
        var done = new List<string>();
        Show(General, new Window_SummonBoxGetReward.Param { DDropInfo = MadeUpRewards.Chest, Ok = () => done.Add("first") });
        RewardPopUp.Show(MadeUpRewards.EveryKind, FromType.FROM_DIAMOND_GIFT_BAG, () => done.Add("second"));

        Continue();
        Assert.Equal((4, 0), (Cells, done.Count));
        Continue();
        Assert.Equal(MadeUpRewards.EveryKind.Count, Cells);
        WindowManager.HidePopWindow();

        Assert.Equal(["first", "second"], done);
        Assert.False(WindowManager.IsOpen(General) || view.IsAlive);
    }

    [Fact]
    public void Rewards_that_come_while_the_window_loads_are_shown_one_after_the_other()
    {
        var done = new List<string>();
        RewardPopUp.Show(MadeUpRewards.Chest, ok: () => done.Add("first"));
        RewardPopUp.Show(MadeUpRewards.EveryKind, FromType.FROM_DIAMOND_GIFT_BAG, () => done.Add("second"));
        view = Await(General);

        Continue();
        Continue();
        Assert.Equal(MadeUpRewards.EveryKind.Count, Cells);
        WindowManager.HidePopWindow();

        Assert.Equal(["first", "second"], done);
        Assert.False(WindowManager.IsOpen(General));
    }

    [Fact]
    public void Without_an_amount_only_a_resource_is_lost()
    {
        List<DBonus> rewards =
        [
            MadeUpRewards.Of(RootType.RESOURCE, ResourceIds.Iron, 0), MadeUpRewards.Of(RootType.TROOP, 30_103, 0),
            MadeUpRewards.Of(RootType.ARTIFACT, 40_101, 0), MadeUpRewards.Of(RootType.ITEM, 2003, 0),
        ];
        Show(Box, new Grant(FromType.FROM_STAGE_LEVEL, DDropInfo: rewards));
        Hand.Tap(view.Find("Stage/Name")!);

        Assert.Equal(3, Cells);
        Assert.Contains("Iron", Read("Rect_Top/Text"));
        Assert.DoesNotContain(view.GetAllBelow<Text>(), text => text.Value is "x0" or "+0");
    }

    [Fact]
    public void A_tip_that_is_being_read_does_not_lie_on_the_rewards()
    {
        TipManager.Instance.ShowCommonTip("Bread", "Feeds the city.", default);
        Host.StepSeconds(1);
        Show(General, new Grant(FromType.FROM_GIFT, DDropInfo: MadeUpRewards.Chest));

        Assert.Null(TipManager.Instance.Shown(TipsType.CommonTips));
    }

    [Fact]
    public void A_box_without_rewards_closes_itself()
    {
        Show(Box, new Grant(FromType.FROM_STAGE_LEVEL, DDropInfo: []));

        Assert.False(WindowManager.IsOpen(Box));
    }

    [Fact]
    public void A_purchase_with_an_action_runs_it_once_a_tap_and_stays_open()
    {
        var runs = 0;
        var bought = new Window_GetAwardScript.Param("Juice", IconType.Item, "icon_item_4001", "5");
        Show(WindowType.Window_GetAward, bought);
        Hand.Tap(view.Find("GameButton_Claim")!);
        Assert.False(WindowManager.IsOpen(WindowType.Window_GetAward));

        Show(WindowType.Window_GetAward, bought with { Action_Confirm = () => runs++ });
        Hand.Tap(view.Find("GameButton_Claim")!);

        Assert.Equal((1, true, "x5"), (runs, WindowManager.IsOpen(WindowType.Window_GetAward), Read("Image_Bg/Text_Nums")));
    }

    private string Read(string path) => view.Find<Text>(path)!.Value;

    /// <summary>The first tap shows what is still to come. A double tap counts as one.</summary>
    private void Continue()
    {
        var spot = Hand.Middle(view.Find("GameButton_Ok")!);
        Hand.Tap(spot);
        Host.StepSeconds(0.35f);
        Hand.Tap(spot);
        Host.StepSeconds(0.5f);
    }

    /// <summary>Stops at the first frame, since the rewards appear one by one.</summary>
    private void Show(int window, object data)
    {
        view = ((UIWindow)WindowManager.Navigator.ShowWindowNow(window, data)!).ViewRoot!;
        Host.Step();
    }
}
