namespace Tessaroon.Client.Tests;

public sealed class PurseTests : PlayerTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 1)]
    [InlineData(550, 3)]
    [InlineData(551, 4)]
    [InlineData(1000, 5)]
    [InlineData(10_001, 31)]
    [InlineData(25_000, 77)]
    [InlineData(long.MaxValue, int.MaxValue)]
    public void Missing_resources_cost_gems_by_the_steps(long missing, int gems) =>
        Assert.Equal(gems, Player.GetLackTokForGem(missing, [new(100, 1), new(1000, 5), new(10_000, 30)]));

    [Fact]
    public void Without_a_price_list_nothing_is_sold()
    {
        new MadeUpPlayer { Gems = 1_000_000 }.LogIn();
        Assert.Equal(0, Player.GetLackTokForGem(0, []));
        Assert.True(Player.GetLackTokForGem(1, []) > Player.Gem);
    }

    [Fact]
    public void A_second_login_does_not_double_the_steps()
    {
        new MadeUpPlayer().LogIn();
        Assert.Equal(ConfFoodPrice.array.Count, new MadeUpPlayer().LogIn().TableFood.Count);
    }

    [Fact]
    public void Tokens_are_exact()
    {
        Player.SetQorb("1234567890123456789");
        Assert.Equal(1.234m, Player.ShowQorb);
        Assert.Equal(BigInteger.Parse("295149000000000000000"), Player.RealConfigQorb(295_149));
    }

    [Fact]
    public void Readers_keep_all_64_bits()
    {
        new MadeUpPlayer { Food = 5_000_000_000 }.LogIn();
        long[] read = [Player.GetTokForString("Food"), Player.GetResourceNumber(2), new ReqBaseData(2, 1, IconType.Token).HaveNum];
        Assert.All(read, amount => Assert.Equal(5_000_000_000, amount));
    }

    [Theory]
    [InlineData(3600, false, false)]
    [InlineData(-3600, false, true)]
    [InlineData(-3600, true, false)]
    public void A_vip_who_has_run_out_is_reminded_once(int secondsLeft, bool wasShown, bool isQueued)
    {
        var expiry = MadeUpPlayer.Now + secondsLeft * 1000;
        Settings.Set($"VipPastTip_42_{expiry}", wasShown ? 1 : 0);
        new MadeUpPlayer().LogIn(human => human.vipExpireTime = expiry);
        Assert.Equal(isQueued, MessageQueueManager.Instance.IsContainKey(MessageQueueType.VipPast));
    }
}
