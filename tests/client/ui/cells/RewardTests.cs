using static Tessaroon.Client.MadeUpRewards;

namespace Tessaroon.Client.Tests;

public sealed class RewardTests : ShellTest
{
    private readonly SceneObject page;

    public RewardTests() : base(new MadeUpPlayer { Gems = 40, Bag = { [2003] = 3 } }) =>
        page = LayerManager.GetLayerContainer(LayerType.WindowLayer).SceneObject;

    private static SceneObject Window => ((UIWindow)WindowManager.GetWindow(Window_RewardScript.WindowId)!).ViewRoot!;
    private static BoxRewardScript Box => Window.Find<BoxRewardScript>("Box")!;

    [Theory]
    [InlineData(RootType.HERO, 10303, 1, "", 5)]
    [InlineData(RootType.HERO, 10303, 5, "x5", 5)]
    [InlineData(RootType.ITEM, 9002, 1, "x1", 2)]
    [InlineData(RootType.ExpItem, 20013, 1, "", 3)]
    [InlineData(RootType.RESOURCE, 2, 250_000, "x250K", 0)]
    [InlineData(RootType.Qorb, 9, 2500, "x2.500", 0)]
    public void A_cell_shows_the_count_and_stars_of_its_kind(RootType kind, int id, int amount, string count, int stars)
    {
        var cell = UIItem.Create(kind, id, amount, page, CellTemplates.Reward)!.Go;
        Assert.Equal(count, cell.Search("Text_Num")!.Get<Text>()!.Value);
        Assert.Equal(stars, EngineUtil.GetChildCount(cell.Search("StarContent")!.Transform));
    }

    [Fact]
    public void Every_kind_has_a_picture_and_a_name_and_answers_a_tap_but_a_missing_row_hides()
    {
        foreach (var reward in EveryKind)
        {
            var cell = AwardItemScript1.Create(page);
            cell.SetItemData(reward.type, reward.amountType, reward.amount);
            Assert.True(cell.Face.Image_Icon.Sprite is not null && !cell.ItemName.Contains('_'), $"kind {reward.type}");
            cell.OnItemClick();
            cell.SetItemData(reward.type, -1, 1);
            Assert.Equal(reward.type == (int)RootType.HEADICON, cell.SceneObject.Active);
            cell.OnItemClick();
        }
    }

    [Fact]
    public void An_award_cell_words_its_chance()
    {
        var cell = AwardItemScript1.Create(page);
        cell.SetData(1, 1, 2, 125, 0.5f, 9);
        Assert.Equal("2 x Gems : <color=#6ecffe>12.5%</color>", cell.ProbabilityTip);
        Assert.Equal((1.45f, 240), (cell.Rect_Num.Scale.X, cell.Rect_Star.AnchoredPosition.Y));
    }

    [Theory]
    [InlineData(5, false, "<color=#F65356>3</color>/5")]
    [InlineData(3, false, "<color=#45E34E>3</color>/3")]
    [InlineData(3, true, "")]
    public void A_cost_is_coloured_by_what_the_player_has(int need, bool grey, string text)
    {
        var box = ItemBoxScript.GetItem(page);
        box.Init(new(2003, need, IconType.Item), ShowTextType.ShowHaveAndNeed, grey);
        Assert.Equal(text, box.Text_Nums.Value);
    }

    [Fact]
    public void A_mission_reward_explains_its_own_resource()
    {
        var cell = AwardForMission.GetAwardForMission(page);
        cell.Init(new(3, 10, IconType.Token));
        Hand.Tap(cell.SceneObject);
        var texts = LayerManager.GetLayerContainer(LayerType.TipLayer).SceneObject.GetAllBelow<Text>();
        Assert.Contains(texts, text => text.Value == "Iron");
    }

    [Fact]
    public void A_counter_reads_at_once_follows_the_player_and_ends_with_its_object()
    {
        var label = new SceneObject("Value").Add<Text>();
        var counter = new SceneObject("Counter");
        counter.Add(new ResourcesItem { txtValue = label });
        Assert.Equal("40", label.Value);
        SetGems(41);
        counter.DestroyNow();
        SetGems(42);
        Assert.Equal("41", label.Value);
    }

    [Fact]
    public void Rewards_come_one_by_one_and_the_row_slides_to_the_newest()
    {
        Open([Of(RootType.RESOURCE, 1, 5), Of((RootType)10, 1, 1), Of(RootType.HERO, 10303, 3), .. Chest]);
        Assert.Single(Box.Cells);
        Host.StepSeconds(12);
        Assert.Equal(8, Box.Rect_RewardsContentRect.ChildCount);
        Assert.Equal(1, Box.Scroll_Rewards.HorizontalPosition, 0.01f);
        Assert.False(Window.Find("Skip")!.Active);
    }

    [Fact]
    public void A_crowd_of_heroes_gets_twenty_cells()
    {
        Open([Of(RootType.HERO, 10303, 5000)]);
        Assert.Equal(20, Box.Cells.Count);
    }

    /// <summary>As many as a sweep brings.</summary>
    [Fact]
    public void Seven_rewards_stand_in_sight_together()
    {
        Open([.. EveryKind.Take(7)]);
        Window.GetBelow<RewardStage>()!.Box.Skip();
        Host.StepSeconds(1);
        Assert.Equal(Box.Scroll_Rewards.ViewSize, Box.Rect_RewardsContentRect.Width, 0.5f);
    }

    [Fact]
    public void Continue_first_shows_all_and_then_closes_but_not_for_a_double_tap()
    {
        Open(EveryKind);
        Hand.Tap(Window.Find("Continue")!);
        Hand.Tap(Window.Find("Continue")!);
        Host.StepSeconds(2);
        Assert.True(WindowManager.IsOpen(Window_RewardScript.WindowId));
        Assert.Equal(EveryKind.Count, Box.Rect_RewardsContentRect.ChildCount);
        Assert.Equal(1, Box.Scroll_Rewards.HorizontalPosition, 0.01f);
        Hand.Tap(Window.Find("Continue")!);
        Assert.False(WindowManager.IsOpen(Window_RewardScript.WindowId));
    }

    [Fact]
    public void Destroying_one_box_leaves_the_cells_of_another()
    {
        Open(Chest);
        var other = Box.SceneObject.Copy(page.Transform).Get<BoxRewardScript>()!;
        other.RefreshNewGiftBag(Chest);
        Box.SceneObject.DestroyNow();
        Assert.Equal(4, other.Cells.Count(cell => cell.Go.IsAlive));
    }

    [Fact]
    public void What_items_bring_is_shown_once_and_together()
    {
        Use(2, 11);
        Assert.Equal([2, 11], Box.Cells.Select(cell => cell.Id));
        WindowManager.HideWindow(Window_RewardScript.WindowId);
        Use(3);
        Assert.Equal(3, Assert.Single(Box.Cells).Id);

        void Use(params int[] resources)
        {
            foreach (var resource in resources) new SCItemHandler().OnSCUseItemResChange(new() { resType = resource, resNum = 500 });
            Host.StepSeconds(0.2f);
            Host.Settle();
            Host.StepSeconds(3);
        }
    }

    private static void Open(List<DBonus> rewards) =>
        WindowManager.Navigator.ShowWindowNow(Window_RewardScript.WindowId, new Window_RewardScript.Param(rewards));

    private void SetGems(int gems)
    {
        SCAccountHandler.OnSCHumanUpdate(new() { human = new() { diamond = gems } });
        Host.StepSeconds(0.1f);
    }
}
