namespace Tessaroon.Client.Tests;

public sealed class ResultTokenTests() : ShellTest(new MadeUpPlayer())
{
    [Theory]
    [InlineData(+100, 180, false)]
    [InlineData(+100, 0, true)]
    [InlineData(0, 40, true)]
    [InlineData(-100, 40, false)]
    public void A_store_counts_as_full_only_if_something_of_the_loot_is_lost(int aboveLimit, int arrived, bool isFull)
    {
        PlayerModel.Instance.SetFood(PlayerModel.Instance.Max_Food + aboveLimit);
        var token = TokenForBattleResult.GetTokenItem(LayerManager.GetLayerContainer(LayerType.TipLayer).SceneObject);
        token.InitUI("icon_resource_food", arrived, isshoweffect: false, showNum: true);
        Assert.Equal(isFull, token.SceneObject.Find("Full")!.Active);
    }
}
