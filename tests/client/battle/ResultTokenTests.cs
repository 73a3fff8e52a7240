namespace Tessaroon.Client.Tests;

public sealed class ResultTokenTests() : ShellTest(new MadeUpPlayer())
{
    [Theory]
    [InlineData(+100, 180, 180, false)]
    [InlineData(+100, 0, 180, true)]
    [InlineData(0, 180, 180, false)]
    [InlineData(0, 40, 180, true)]
    [InlineData(-100, 40, 40, false)]
    public void A_store_counts_as_full_only_if_something_of_the_loot_is_lost(int aboveLimit, int arrived, int promised, bool isFull)
    {
        PlayerModel.Instance.SetFood(PlayerModel.Instance.Max_Food + aboveLimit);
        var token = TokenForBattleResult.GetTokenItem(LayerManager.GetLayerContainer(LayerType.TipLayer).SceneObject);
        token.Promised = promised;
        token.InitUI("icon_resource_food", arrived, isshoweffect: false, showNum: true);
        Assert.Equal(isFull, token.SceneObject.Find("Full")!.Active);
    }

    [Fact]
    public void A_store_that_a_raid_has_filled_is_full_because_no_more_was_offered_than_fits()
    {
        PlayerModel.Instance.SetFood(PlayerModel.Instance.Max_Food);
        var token = TokenForPvpBattleResult.GetTokenItem(LayerManager.GetLayerContainer(LayerType.TipLayer).SceneObject);
        token.InitUI("icon_resource_food", 50, isshoweffect: false);
        Assert.True(token.SceneObject.Find("Full")!.Active);
    }

    [Fact]
    public void The_badge_shows_the_level_that_the_bar_runs_through_and_shines_at_the_new_one()
    {
        PlayerModel.Instance.IsLevelUp = true;
        PlayerModel.Instance.SetExp(0);
        var level = PlayerModel.Instance.Level;
        var experience = new DBonus { type = (int)RootType.RESOURCE, amountType = ResourceIds.Experience, amount = 15 };
        var result = new Window_BattleResultScript.Param(0, 0, IsWin: true, [experience], IsShowEffect: true, BattleType: 1);
        var row = Open(WindowType.Window_BattleResult, result).Find("Window/Won/Experience")!;
        Host.StepSeconds(0.5f);
        Assert.Equal(($"{level - 1}", false), (row.Find<Text>("Level/Text")!.Value, row.Find("Glow")!.Active));

        Host.StepSeconds(3);
        Assert.Equal(($"{level}", true), (row.Find<Text>("Level/Text")!.Value, row.Find("Glow")!.Active));
    }

    [Fact]
    public void At_the_highest_level_the_bar_of_the_experience_stays_full()
    {
        var highest = ConfHuman.array.Last();
        PlayerModel.Instance.SetLevel(highest.sn);
        PlayerModel.Instance.SetExp(highest.exp + 400);
        var token = TokenForBattleResult.GetTokenItem(LayerManager.GetLayerContainer(LayerType.TipLayer).SceneObject);
        token.InitUI("icon_resource_exp", 25, isshoweffect: false, showNum: true);
        Assert.Equal($"{highest.exp}/{highest.exp}", token.SceneObject.Find<Text>("Bar/Text")!.Value);
    }

    [Fact]
    public void A_chest_of_a_lost_fight_explains_itself_and_not_the_resource_in_it()
    {
        var layer = LayerManager.GetLayerContainer(LayerType.FaceLayer).SceneObject;
        var cell = ItemForDefeatBattleResultScript.GetItemForDefeatBattleResult(layer);
        cell.InitUI(new(ResourceIds.Bread, 40, IconType.Summon) { IconName = "Chests1" });

        cell.Get<GameButton>()!.Click();

        Assert.Equal(
            ["Chest", "What the sleepwalkers carry is yours once you win."],
            TipManager.Instance.Shown(TipsType.CommonTips)!.GetAllBelow<Text>().Select(text => text.Value));
    }
}
