using System.Net;

namespace Tessaroon.Server.Tests;

public sealed class SeasonTests : ShopTest
{
    private const int SpendEnergyToday = 4;

    public SeasonTests()
    {
        Assert.Empty(Ada.InitialData.OfType<SCActivityBattlepassInit>());
        Server.Command("give ada experience 250");
        Assert.Equal(1, Ada.Drain().OfType<SCActivityBattlepassInit>().Single().sn);
    }

    [Fact]
    public void A_daily_quest_pays_once_and_what_is_left_at_midnight_is_put_by()
    {
        Server.Command("give ada energy -19");
        Assert.False(ClaimsQuest());
        Server.Command("give ada energy -5");
        Assert.True(ClaimsQuest());
        Assert.False(ClaimsQuest());

        Server.Wait(TimeSpan.FromDays(1));
        Assert.False(ClaimsQuest());
        Server.Command("give ada energy -20");
        Server.Wait(TimeSpan.FromDays(1));
        Assert.Equal((20, 20), (Season().battlepass!.exp, Season().battlepass!.storeExp));
        Assert.Equal(0, Ask<SCActivityBattlepassGainStoreExp>(new CSActivityBattlepassGainStoreExp()).ret);
        Assert.NotEqual(0, Ask<SCActivityBattlepassGainStoreExp>(new CSActivityBattlepassGainStoreExp()).ret);
        Assert.Equal((40, 0), (Season().battlepass!.exp, Season().battlepass!.storeExp));
    }

    [Fact]
    public void What_is_done_after_midnight_counts_for_the_new_day_also_before_the_player_is_back()
    {
        Ada.Dispose();
        Server.AwaitAbsence(Ada.Human.id);
        Server.Wait(TimeSpan.FromDays(1));
        Server.Command("give ada energy -20");
        LogInAgain();
        Assert.True(ClaimsQuest());
    }

    [Fact]
    public void A_level_gives_each_track_once_and_only_when_it_is_reached()
    {
        Server.Command("points ada 60");
        Assert.All((int[])[-1, 0, 2, 31, int.MaxValue], level => Assert.Empty(ClaimLevel(level)));
        Assert.Equal([3], ClaimLevel(1));
        Assert.Empty(ClaimLevel(1));

        var second = Order(ShopIds.SeasonPass);
        Assert.Equal(HttpStatusCode.OK, Pay(Order(ShopIds.SeasonPass), 4.99m));
        Assert.Equal(HttpStatusCode.Conflict, Pay(second, 4.99m));
        Assert.Equal([6], ClaimLevel(1));
        Assert.Empty(ClaimLevel(1));
    }

    [Fact]
    public void Buying_a_level_costs_its_missing_points_and_ends_at_the_last()
    {
        var gems = LogInAgain().Human.diamond;
        Server.Command($"points ada {(29 * 60) + 15}");
        Assert.True(BuysLevel());
        Assert.False(BuysLevel());
        Assert.Equal((30, gems - 23), (Season().battlepass!.level, Ada.Human.diamond));
    }

    [Fact]
    public void After_the_last_level_no_quest_asks_to_be_claimed()
    {
        Server.Command($"points ada {30 * 60}", "give ada energy -20");
        Assert.DoesNotContain(Season().battlepass!.questInfo, quest => quest.flag == 0);
        Assert.False(ClaimsQuest());
        Server.Wait(TimeSpan.FromDays(1));
        Assert.Equal(0, Season().battlepass!.storeExp);
    }

    [Fact]
    public void What_is_left_at_the_end_comes_by_letter_and_the_next_season_begins_unpaid()
    {
        Pay(Order(ShopIds.SeasonPass), 4.99m);
        Server.Command("points ada 160", "give ada energy -20");
        Server.Wait(TimeSpan.FromDays(28));
        Assert.False(BuysLevel());
        Assert.NotEqual(0, Order(ShopIds.SeasonPass).ret);
        Assert.Equal([9], ClaimLevel(1));

        var next = Season();
        Assert.Equal((2, 0, 0, 0), (next.sn, next.battlepass!.level, next.battlepass.payFlag, next.battlepass.storeExp));
        Assert.InRange(Server.Now, next.startTime, next.endTime - (27 * TimeSpan.MillisecondsPerDay));

        // Levels 2 and 3, the last of them reached with the quest that was never claimed.
        var letter = Assert.Single(Ada.InitialData.OfType<SCNewMailNotifyMessage>().SelectMany(news => news.mailMessage));
        Assert.Equal([60u, 6u], letter.content!.reward.Select(present => present.value[2]));
    }

    [Fact]
    public void A_decoration_whose_letter_has_run_out_can_be_earned_again()
    {
        Pay(Order(ShopIds.SeasonPass), 4.99m);
        Server.Command("points ada 600");
        Server.Wait(TimeSpan.FromDays(28));
        Assert.NotEqual(RewardTypes.Avatar, PaidAtLevelTen());
        Server.Wait(TimeSpan.FromDays(31));
        Assert.Equal(RewardTypes.Avatar, PaidAtLevelTen());

        int PaidAtLevelTen() => Season().battlepassConf!.levelConfs[9].battlePassRewardType;
    }

    private SCActivityBattlepassInit Season()
    {
        LogInAgain();
        return Ada.InitialData.OfType<SCActivityBattlepassInit>().Single();
    }

    private bool ClaimsQuest() =>
        Ask<SCActivityBattlepassGainQuestReward>(new CSActivityBattlepassGainQuestReward { questSn = SpendEnergyToday }).ret == 0;

    private bool BuysLevel() => Ask<SCActivityBattlepassBuyLevelExp>(new CSActivityBattlepassBuyLevelExp()).ret == 0;

    private int[] ClaimLevel(int level) =>
        [.. Ask<SCActivityBattlepassGainLevelReward>(new CSActivityBattlepassGainLevelReward { level = level })
            .dropInfo.Select(each => each.amount)];
}
