/*
 * Sends commands to the server and checks what reaches PlayerModel, ItemModel and the bag's badge,
 * then switches accounts to see that each keeps its own state.
 */
namespace Tessaroon.Game.Tests;

public sealed class PlayerStateTests : GameTest
{
    private static PlayerModel Me => PlayerModel.Instance;
    private static ItemModel Bag => ItemModel.Instance;
    private static int BagBadge => RedDotManager.Instance.GetPoint(RedDotType.Bag);

    [Fact]
    public void What_the_server_gives_arrives_in_the_models_and_is_there_at_the_next_login()
    {
        Assert.Equal((1, 100, 600, 41), (Me.Level, Me.Gem, Me.Food, Me.Max_PveEnergy));
        Assert.InRange(PlayerInfoModel.Instance.CurrentTimestampMiSecond - Me.createTime, 0, 60_000);

        Player.Command("give me bread 5000000000", "give me experience 30", "give me iron -600");
        // 600 and 5,000,000,000 food make a sum beyond the range of int. Of the 30 experience, 5
        // are left after the rise to level 2.
        Assert.Equal((5_000_000_600, 2, 5, 0), (Me.Food, Me.Level, Me.Exp, Me.Mineral));

        Player.Command($"item me {ItemIds.Coffee} 3", $"item me {ItemIds.Coffee} 2", $"item me {ItemIds.Juice} 1");
        // The coffee adds up to 3 + 2 = 5, while the badge counts the 2 kinds and not the 6
        // pieces.
        Assert.Equal((5, 1, 2), (Bag.GetItemNumber(ItemIds.Coffee), Bag.GetItemNumber(ItemIds.Juice), BagBadge));

        Player.Command($"item me {ItemIds.Juice} -1");
        Assert.Equal((1, 1), (Bag.Length, BagBadge));

        // Cleared before the switch, so that the 0 at the end shows that the badge does not return
        // with the next login.
        Player.Do(() => CommonUtil.ClearRedPoint(RedDotType.Bag));
        var name = Me.Name;
        Player.SwitchAccount("Alma");
        Assert.Equal((600, 0), (Me.Food, Bag.Length));
        Assert.NotEqual(name, Me.Name);

        Player.SwitchAccount();
        Assert.Equal((5_000_000_600, 2, 5, 0), (Me.Food, Me.Level, Bag.GetItemNumber(ItemIds.Coffee), BagBadge));
    }
}
