using static Tessaroon.Client.CraftState;

namespace Tessaroon.Client.Tests;

public sealed class WorkshopModelTests : CityLifeTest
{
    private const int Forge = 8, Lodge = 23, Camp = 10;
    private const int SmallSip = 1, FireRune = 2, NatureRune = 3, Sunrise = 12, Timber = 9001, Cloth = 9201;

    private static CraftModel Model => CraftModel.Instance;

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    [Theory]
    [InlineData(Sunrise, 0, 0, 0, 0, CraftState.Lock)]
    [InlineData(NatureRune, 0, 0, 0, 0, Research)]
    [InlineData(NatureRune, NatureRune, 0, 5000, 0, Researching)]
    [InlineData(NatureRune, NatureRune, 0, 900, 0, ResearchDone)]
    [InlineData(SmallSip, NatureRune, 0, 5000, 0, Craft)]
    [InlineData(SmallSip, 0, 0, 0, 0, Craft)]
    [InlineData(SmallSip, 0, SmallSip, 5000, 2, Crafting)]
    [InlineData(SmallSip, 0, SmallSip, 900, 0, Crafting)]
    [InlineData(SmallSip, 0, SmallSip, 0, 2, CraftDone)]
    [InlineData(SmallSip, 0, FireRune, 0, 2, Craft)]
    [InlineData(SmallSip, 0, 0, 0, 2, CraftDone)]
    public void A_recipe_shows_what_its_forge_is_doing(int recipe, int research, int batch, long left, int ready, CraftState state)
    {
        Report(Forge, research, batch, left, ready);
        Assert.Equal(state, Ledger(recipe).CraftState);
    }

    [Theory]
    [InlineData(150_500, 150, 30, 180)]
    [InlineData(120_000, 120, 60, 120)]
    [InlineData(500, 0, 60, 60)]
    public void The_bar_over_a_forge_counts_the_batch_and_fills_with_the_unit_in_hand(long left, int remain, int single, int all)
    {
        Report(Forge, batch: SmallSip, left: left);
        BuildingTipModel.Instance.IsCountDown(Forge, out var bar);
        Assert.Equal((remain, single, all), (bar!.endTime - Now, bar.progressEndTime - Now, bar.endTime - bar.startTime));
    }

    [Theory]
    [InlineData(500, new[] { -1, -1 }, 420, 3, 5, 3, false)]
    [InlineData(90, new[] { -1, -1, 1 }, 50, 4, 4, 1, false)]
    [InlineData(-10, new[] { 1 }, 0, 6, 2, 6, true)]
    [InlineData(-50, new[] { 1, 1, -1 }, -40, 6, 2, 6, false)]
    public void The_ledger_pays_and_refunds_unit_by_unit_up_to_a_full_store(
        long iron, int[] changes, long ironAfter, int timber, int units, int affordable, bool isFull)
    {
        // Amounts below 1 count back from a full store.
        var limit = PlayerModel.Instance.Max_Mineral;
        new MadeUpPlayer { Iron = iron < 1 ? limit + iron : iron, Bag = { [Timber] = 5, [Cloth] = 9 } }.LogIn();
        Report(Forge, batch: SmallSip, left: 150_000);
        var ledger = Ledger(SmallSip);

        Array.ForEach(changes, ledger.ChangeCraftData);

        Assert.Equal(ironAfter < 1 ? limit + ironAfter : ironAfter, ledger.GetRemainTokenNum(TokenNames.Mineral));
        Assert.Equal(timber, ledger.GetRemainItemNum(Timber));
        Assert.Equal((units, affordable, isFull), (ledger.Units, ledger.CanCraftNum, ledger.IsTokenMax()));
    }

    [Fact]
    public void A_research_next_door_is_waited_for_and_its_end_leaves_the_countdown_here_alone()
    {
        Report(Forge, batch: SmallSip, left: 600_000);
        Report(Lodge, research: NatureRune, left: 5000);
        Assert.Equal(ResearchWaiting, Ledger(NatureRune).CraftState);
        var end = Ledger(SmallSip).EndTime;
        Host.Step(100);

        Model.SCCraftDrawResearchItem(new() { success = true, craftSn = NatureRune });

        Assert.Equal((Craft, end), (Ledger(NatureRune).CraftState, Ledger(SmallSip).EndTime));
    }

    [Theory]
    [InlineData(1, new[] { 1, 2, 3, 4, 5, 6, 7, 12 })]
    [InlineData(8, new[] { 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12 })]
    public void A_forge_looks_two_levels_ahead_and_at_its_finest_recipe(int level, int[] recipes) =>
        Assert.Equal(recipes, Model.GetConfCraftFormulas(level, (int)eBuildingType.Forge).Select(row => row.sn));

    [Fact]
    public void Of_two_equal_heroes_the_one_who_was_not_drawn_keeps_the_balloon_up()
    {
        var gorm = new DBonus { type = (int)RootType.HERO, amountType = 10403, amount = 1 };
        TrainModel.Instance.SCTrainAddHero(new() { buildingId = Camp, bonusInfo = { gorm, gorm } });
        TrainModel.Instance.SCTrainDrawHero(new() { success = true, buildingId = Camp, bonusInfo = { gorm } });
        Assert.Single(TrainModel.Instance.GetBuildingTrain(Camp)!.bonusInfo);
        Assert.True(BuildingTipModel.Instance.IsBalloon(Camp));
    }

    private static CraftData Ledger(int recipe) =>
        new CraftData().SetCraftData(Model.GetBuildingCraft(Forge)!, 5, ConfCraftFormula.Get(recipe)!);

    private static void Report(int building, int research = 0, int batch = 0, long left = 0, int ready = 0) => Model.SCBuildingCraft(new()
    {
        building = new() { buildingId = building },
        unlockIds = { SmallSip, FireRune },
        researchId = research,
        researchLeftTime = research > 0 ? left : 0,
        buildId = batch,
        leftTime = batch > 0 ? left : 0,
        itemCnt = ready,
    });
}
