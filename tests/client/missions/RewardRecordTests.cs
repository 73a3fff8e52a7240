using static Tessaroon.Client.MadeUpRewards;

namespace Tessaroon.Client.Tests;

public sealed class RewardRecordTests() : ShellTest(new MadeUpPlayer())
{
    /// <summary>The cells are filled again for whatever is newest.</summary>
    [Fact]
    public void Goods_show_their_amount_where_a_hero_stood_before()
    {
        Tell(Of(RootType.HERO, 10303, 1));
        var window = Open(WindowType.Window_RecentActivity);

        Tell(Of(RootType.RESOURCE, ResourceIds.Gems, 50));
        Host.Step();

        Assert.Contains(window.GetAllBelow<Text>(), text => text.SceneObject.ActiveInHierarchy && text.Value.EndsWith("50"));
    }

    private static void Tell(DBonus reward) => RewardRecordModel.Instance.SCRewardRecord(new()
    {
        DRewardRecord = { new DRewardRecord { rewardTime = MadeUpPlayer.Now, rewards = { reward } } },
    });
}
