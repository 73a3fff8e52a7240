using static Tessaroon.Client.MadeUpRewards;

namespace Tessaroon.Client.Tests;

public sealed class CellTapTests : PopUpTest
{
    private static SceneObject Page => LayerManager.GetLayerContainer(LayerType.WindowLayer).SceneObject;

    [Fact]
    public void A_tap_on_a_reward_explains_it_and_never_opens_a_plain_window()
    {
        foreach (var reward in EveryKind.Where(reward => reward.type != (int)RootType.HERO))
        {
            var cell = UIItem.Create((RootType)reward.type, reward.amountType, reward.amount, Page, CellTemplates.Reward)!;
            AssertExplains(cell.Go.Find<GameButton>("GameButton_Bg")!, reward.type);
        }
    }

    [Fact]
    public void A_bare_icon_shows_and_explains_every_kind_and_hides_without_a_row()
    {
        var template = new SceneObject("Template") { Active = false };
        var item = new SceneObject("item", template.Transform);
        item.Add<Image>();
        item.Add<GameButton>();
        var cell = new RewardUIItem();
        cell.Init(Page, template);

        foreach (var reward in EveryKind)
        {
            cell.FillData(reward.type, reward.amountType);
            Assert.NotNull(cell.Go.Find<Image>("item")!.Sprite);
            AssertExplains(cell.Go.Find<GameButton>("item")!, reward.type);
        }

        cell.FillData((int)RootType.RESOURCE, -1);
        Assert.False(cell.Go.Active);
    }

    [Fact]
    public void The_common_item_widget_holds_its_own_cells_and_leaves_gold_out()
    {
        var widget = new SceneObject("Widget", Page.Transform).Add<CommonItemScript>();

        widget.SetData([Of(RootType.RESOURCE, 2, 500), Of(RootType.RESOURCE, 7, 9), Of(RootType.ITEM, 4001, 3)]);
        widget.SetData(AssetManager.Instance.LoadSpriteItem(IconType.Token, "Experience"), "ui_tips_title_Experience", 12);

        Assert.Equal(["x500|Bread", "x3|Coffee", "x12|Experience"], widget.Transform.Children.ToArray().Select(WordsOf));

        static string WordsOf(Transform cell) => Words(cell.SceneObject);
    }

    [Fact]
    public void An_award_effect_blinks_at_once_and_again_within_nine_seconds()
    {
        var effect = new SceneObject("Effect") { Active = false };
        new SceneObject("Cell").Add(new AwardItemScript2 { Rect_Effect = effect });
        Host.StepSeconds(0.5f);
        Assert.True(effect.Active);

        for (var seconds = 0; seconds < 9 && effect.Active; seconds++) Host.StepSeconds(1);
        Assert.False(effect.Active);
    }

    [Fact]
    public void An_inline_view_searches_below_its_own_root_unless_told_another()
    {
        var own = new SceneObject("Own", Page.Transform);
        var other = new SceneObject("Other", Page.Transform);
        var mine = new SceneObject("Title", new SceneObject("Head", own.Transform).Transform).Add<Text>();
        var theirs = new SceneObject("Title", other.Transform).Add<Text>();
        var view = new UIInlineView(own);

        Assert.Same(mine, view.FindChildComponent<Text>("Title"));
        Assert.Same(mine, view.FindChildComponentByPath<Text>("Head/Title"));
        Assert.Same(theirs, view.FindChildComponent<Text>("Title", other));
    }

    [Fact]
    public void An_item_tip_says_nothing_twice()
    {
        Tips.ShowItemTip(null, default, itemsn: 7005);

        Assert.Single(Words(Tips.Shown(TipsType.ItemTips)).Split('|'), line => line.Contains("double bread"));
    }

    private static void AssertExplains(GameButton button, int kind)
    {
        button.Click();
        var tip = Words(Screen.SceneObject).Trim('|');
        Assert.True(WindowManager.HasWindow(WindowManager.CurrentWindow) || tip != "", $"kind {kind}");
        Assert.DoesNotMatch("[{_]", tip);
        TipManager.HideAllTips();
        WindowManager.HideAllWindow();
    }
}
