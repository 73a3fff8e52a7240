namespace Tessaroon.Client.Tests;

public sealed class WatchtowerTests : CityLifeTest
{
    private const int Page = WindowType.Window_WatchTower;

    private static WatchtowerModel Tower => WatchtowerModel.Instance;
    private static long Now => PlayerInfoModel.Instance.CurrentTimestampMiSecond;

    [Theory]
    [InlineData(0, 100, false)]
    [InlineData(2, 1000, false)]
    [InlineData(-5, 100, false)]
    [InlineData(24 * 365 * 20, 5400, true)]
    public void The_stock_grows_from_the_last_report_up_to_the_store(int hoursAgo, int stock, bool isFull)
    {
        Report(food: 100, iron: 100, reportedAt: Now - hoursAgo * 3_600_000L);
        Assert.Equal((stock, stock, isFull), (Tower.CurrentCollectFood, Tower.CurrentCollectIron, Tower.IsResFull));
    }

    [Fact]
    public void A_relic_doubles_the_count_for_its_own_time_and_the_gain_outlasts_it()
    {
        var handler = new SCCommonHandler();
        Report(food: 100, iron: 100, reportedAt: Now - 7_200_000);
        handler.OnSCHumanBuffUpdate(new() { add = { new() { id = 1, type = 1, sn = ItemIds.DoubleDay, expireTime = Now + 40_000 } } });
        Assert.Equal(1000, Tower.CurrentCollectFood);

        // At 450 an hour, eight seconds make one.
        for (var frame = 0; frame < 240; frame++) Host.Step(0.25f, paints: false);
        Assert.Equal((1012, 1012), (Tower.CurrentCollectFood, Tower.CurrentCollectIron));
        handler.OnSCHumanBuffUpdate(new() { del = { 1 } });
        Assert.Equal(1012, Tower.CurrentCollectFood);
    }

    [Fact]
    public void It_is_full_when_both_stores_are()
    {
        Report(food: 5400, iron: 4950, Now);
        Assert.Equal((false, 3600), (Tower.IsResFull, Tower.ResourceFullRemainTime));
    }

    [Fact]
    public void Each_outpost_counts_once_and_only_for_this_player()
    {
        var levels = ConfLevelInfo.array.ToLookup(level => level.type == 4, level => level.sn);
        foreach (var level in (int[])[levels[true].First(), levels[true].First(), levels[false].First(), -1])
            Tower.SetCompleteOutposts(level);
        Assert.Equal((1, 472), (Tower.CompleteOutpostsCount, Tower.FoodPerHour));

        Session.End();
        Assert.Equal((0, 0, false), (Tower.CompleteOutpostsCount, Tower.FoodPerHour, Tower.WatchtowerValid));
    }

    [Fact]
    public void The_button_wakes_when_the_countdown_ends()
    {
        Report(food: 100, iron: 100, Now, collectedAt: Now - 3_595_000);
        var button = Open(Page).Find("Rect_Top/CollectInfo/GameButton_Collect")!;
        Hand.Tap(button);
        Assert.Empty(Sent.OfType<CSCollectBuilding>());

        Host.StepSeconds(6);
        Hand.Tap(button);
        Assert.Single(Sent.OfType<CSCollectBuilding>());
    }

    [Fact]
    public void The_totals_rise_with_the_landings_and_never_beyond_what_the_player_has()
    {
        var iron = Open(Page).Find<Text>("Rect_Top/ResourceGroup/Rect_Mineral/Text_MineralNums")!;
        Answer(food: 10, iron: 5000);
        List<long> shown = [];
        for (var frame = 0; frame < 120; frame++)
        {
            Host.Step();
            shown.Add(long.Parse(iron.Value.Replace(",", "")));
        }

        Assert.Equal((620, 5620), (shown[10], shown[^1]));
        Assert.Equal(shown.Order(), shown);
        Assert.True(shown.Distinct().Count() > 5);
    }

    [Fact]
    public void What_found_no_room_is_named_for_both_stores()
    {
        Report(food: 100, iron: 100, Now);
        Tower.SCBuildingCurrencyChanged(new() { currencyId = (int)eHarvestType.Food, amount = 10, remain = 90 });
        Tower.SCBuildingCurrencyChanged(new() { currencyId = (int)eHarvestType.Iron, amount = 10, remain = 90 });
        Host.StepSeconds(0.5f);
        var message = TipManager.Instance.Shown(TipsType.ErrorTips)!.GetBelow<Text>()!.Value;
        Assert.Matches("^No room for more bread.*\nNo room for more iron", message);
    }

    private static void Report(int food, int iron, long reportedAt, long collectedAt = 0) => Tower.SCBuildingWatchTower(new()
    {
        building = new() { buildingId = On(TowerPlot).buildingId },
        collectFood = food,
        collectIron = iron,
        lastCollectTime = reportedAt,
        lastPlayerCollectTime = collectedAt,
    });

    private static void Answer(int food, int iron)
    {
        Tower.SCBuildingCurrencyChanged(new() { currencyId = (int)eHarvestType.Food, amount = food });
        Tower.SCBuildingCurrencyChanged(new() { currencyId = (int)eHarvestType.Iron, amount = iron });
        SCAccountHandler.OnSCHumanUpdate(new() { human = new() { food = 840 + food, iron = 620 + iron } });
    }
}
