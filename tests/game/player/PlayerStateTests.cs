namespace Tessaroon.Game.Tests;

public sealed class PlayerStateTests : OnlineTest
{
    private static PlayerModel Player => PlayerModel.Instance;
    private static ItemModel Bag => ItemModel.Instance;
    private static int BagBadge => RedDotManager.Instance.GetPoint(RedDotType.Bag);

    [Fact]
    public void What_the_server_gives_arrives_in_the_models_and_is_there_at_the_next_login()
    {
        LogIn();
        Assert.Equal(("ada", 1, 100, 600, 41), (Player.Name, Player.Level, Player.Gem, Player.Food, Player.Max_PveEnergy));
        Assert.InRange(PlayerInfoModel.Instance.CurrentTimestampMiSecond - Player.createTime, 0, 60_000);

        Order("give ada bread 5000000000", "give ada experience 30", "give ada iron -600");
        Assert.Equal((5_000_000_600, 2, 5, 0), (Player.Food, Player.Level, Player.Exp, Player.Mineral));

        Order($"item ada {ItemIds.Coffee} 3", $"item ada {ItemIds.Coffee} 2", $"item ada {ItemIds.Juice} 1");
        Assert.Equal((5, 1, 2), (Bag.GetItemNumber(ItemIds.Coffee), Bag.GetItemNumber(ItemIds.Juice), BagBadge));

        Order($"item ada {ItemIds.Juice} -1");
        Assert.Equal((1, 1), (Bag.Length, BagBadge));

        CommonUtil.ClearRedPoint(RedDotType.Bag);
        Drain();
        SwitchTo("bob");
        Assert.Equal(("bob", 600, 0), (Player.Name, Player.Food, Bag.Length));

        SwitchTo("ada");
        Assert.Equal((5_000_000_600, 2, 5, 0), (Player.Food, Player.Level, Bag.GetItemNumber(ItemIds.Coffee), BagBadge));
    }

    private void Order(params string[] commands)
    {
        foreach (var command in commands) Server.Command(command);
        Drain();
    }

    private void SwitchTo(string name)
    {
        Flows.UnConnectTip();
        Received.Clear();
        LogIn(name);
    }
}
