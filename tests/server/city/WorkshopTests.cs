namespace Tessaroon.Server.Tests;

public sealed class WorkshopTests : CityTest
{
    private const int Forge = 4, Camp = 5, Maud = 3, SmallSip = 1, FireRune = 2, BigSip = 7, Coffee = 9, DrowsyDart = 101, TryOut = 1;

    public WorkshopTests()
    {
        Put(1008, 501);
        Put(1010, 801);
        Server.Command("learn ada", $"item ada {ItemIds.Timber(1)} 20", $"item ada {ItemIds.Cloth(1)} 20");
    }

    public static TheoryData<string, string> BadRequests => new()
    {
        { "negative count", RefusalKeys.NotNow },
        { "no count", RefusalKeys.NotNow },
        { "huge count", WorkshopRefusals.Full },
        { "too little iron", RefusalKeys.NotEnough },
        { "no materials", RefusalKeys.NotEnough },
        { "above its level", WorkshopRefusals.LevelTooLow },
        { "of the lodge", WorkshopRefusals.NoSuchFormula },
        { "in a camp", BuildingRefusals.Unknown },
        { "in no building of the player", BuildingRefusals.Unknown },
        { "researched already", WorkshopRefusals.Known },
        { "without a teacher", WorkshopRefusals.NoTeacher },
        { "count without a batch", WorkshopRefusals.Idle },
        { "hurry without a batch", WorkshopRefusals.Idle },
        { "research that is none", WorkshopRefusals.NothingReady },
    };

    [Theory]
    [MemberData(nameof(BadRequests))]
    public void A_bad_request_gets_a_tip_and_changes_nothing(string fault, string tip)
    {
        var answer = Ask(fault switch
        {
            "negative count" => Craft(SmallSip, -1),
            "no count" => Craft(SmallSip, 0),
            "huge count" => Craft(SmallSip, int.MaxValue),
            "too little iron" => Craft(SmallSip, 16),
            "no materials" => Craft(FireRune, 1),
            "above its level" => Craft(BigSip, 1),
            "of the lodge" => Craft(DrowsyDart, 1),
            "in a camp" => Craft(SmallSip, 1, Camp),
            "in no building of the player" => Craft(SmallSip, 1, 77),
            "researched already" => new CSCraftResearchItem { buildingId = Forge, craftSn = SmallSip },
            "without a teacher" => Train(1),
            "count without a batch" => Count(2),
            "hurry without a batch" => new CSCompleteCraftBuildItem { buildingId = Forge },
            _ => new CSCraftDrawResearchItem { buildingId = Forge },
        });

        Assert.Equal(tip, Tip(answer));
        Assert.DoesNotContain(answer, message => message is SCHumanUpdate or SCItemChange or SCBuildingTimer);
        Assert.Equal((0, 600), (LogInAgain().InitialData.OfType<SCBuildingCraft>().Single().buildId, Ada.Human.iron));
    }

    [Fact]
    public void A_research_runs_in_one_forge_and_holds_in_all_once_it_is_collected()
    {
        var (first, second) = (Put(1008, 505), Put(1015, 505));
        Server.Command("give ada bread 30000");
        Assert.Equal(WorkshopRefusals.NotResearched, Tip(Ask(Craft(Coffee, 1, second))));

        Ask(new CSCraftResearchItem { buildingId = first, craftSn = Coffee });
        Assert.Equal(WorkshopRefusals.Elsewhere, Tip(Ask(new CSCraftResearchItem { buildingId = second, craftSn = Coffee })));
        Assert.Equal(WorkshopRefusals.InUse, Tip(Ask(Craft(SmallSip, 1, first))));
        Assert.Equal(WorkshopRefusals.NothingReady, Tip(Ask(new CSCraftDrawResearchItem { buildingId = first })));
        Assert.Single(After(1800).OfType<SCCraftResearchComplete>());

        Assert.Null(Tip(Ask(new CSCraftDrawResearchItem { buildingId = first })));
        Assert.Equal(30_600 - 10_000 - 2000, Purse(Ask(Craft(Coffee, 1, second))).food);
    }

    [Fact]
    public void Units_come_one_by_one_and_those_taken_off_give_their_price_back()
    {
        Assert.Equal(600 - (5 * 40), Purse(Ask(Craft(SmallSip, 5))).iron);
        Assert.Equal(1, After(90).OfType<SCCraftAddItem>().Sum(made => made.itemCount));
        Assert.Equal(RefusalKeys.NotNow, Tip(Ask(Count(-1))));

        var shorter = Ask(Count(2));
        Assert.Equal((600 - (3 * 40), 90_000), (Purse(shorter).iron, shorter.OfType<SCBuildingTimer>().Single().leftTime));
        Assert.Equal(600 - 40, Purse(Ask(Count(0))).iron);
        Assert.Empty(After(600).OfType<SCCraftAddItem>());

        Assert.Equal(1, Ask(new CSCraftDrawItem { buildingId = Forge }).OfType<SCCraftDrawItem>().Single().num);
        Assert.Equal(WorkshopRefusals.NothingReady, Tip(Ask(new CSCraftDrawItem { buildingId = Forge })));
        var bag = LogInAgain().InitialData.OfType<SCItemInit>().Single().items.ToDictionary(item => item.sn, item => item.count);
        Assert.Equal((1, 19, 19), (bag[ItemIds.SmallSip], bag[ItemIds.Timber(1)], bag[ItemIds.Cloth(1)]));
    }

    [Fact]
    public void A_batch_goes_on_while_the_server_is_off()
    {
        Ask(Craft(SmallSip, 10));
        Server.Restart(TimeSpan.FromSeconds(430));
        var forge = LogInAgain().InitialData.OfType<SCBuildingCraft>().Single();
        Assert.Equal((7, 170_000), (forge.itemCnt, forge.leftTime));
    }

    [Fact]
    public void Gems_buy_the_missing_iron_and_the_time_that_is_left_once()
    {
        Ask(new CSExchangeFunc { funcType = 4, msgParams = { Forge, SmallSip, 16 } });
        After(6 * 60);
        var hurry = new CSCompleteCraftBuildItem { buildingId = Forge };
        var hurried = Ask(hurry);
        Assert.Equal((10, 100 - 1 - 10), (hurried.OfType<SCCraftAddItem>().Single().itemCount, Purse(hurried).diamond));
        Assert.Equal(100 - 1 - 10, Purse(Ask(hurry)).diamond);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_workshop_is_neither_upgraded_nor_converted_until_its_work_is_collected(bool converts)
    {
        Put(1001, 108);
        var forge = Put(1008, 505);
        Server.Command("give ada iron 9000");
        msg_base rebuild = converts
            ? new CSConvertBuilding { buildingId = forge, convertConfId = 1800 }
            : new CSUpgradeBuilding { buildingId = forge };
        Ask(Craft(SmallSip, 1, forge));
        Assert.Equal(WorkshopRefusals.InUse, Tip(Ask(rebuild)));
        After(60);
        Assert.Equal(WorkshopRefusals.InUse, Tip(Ask(rebuild)));

        Ask(new CSCraftDrawItem { buildingId = forge });
        Assert.Null(Tip(Ask(rebuild)));
        Assert.Equal(BuildingRefusals.Busy, Tip(Ask(Craft(SmallSip, 1, forge))));
    }

    [Fact]
    public void A_class_holds_its_teacher_and_brings_the_heroes_that_the_dice_say()
    {
        Ask(new CSAppointHero { buildingId = Camp, heroId = Maud });
        Ask(Train(3));
        Assert.Equal(HeroRefusals.ClassRuns, Tip(Ask(new CSRelieveHero { buildingId = Camp })));

        // With Maud the weights are 700, 280 and 30.
        Server.Dice.Load(699, 0, 700, 0, 980, 0);
        var heroes = After(3 * 55).OfType<SCTrainAddHero>().SelectMany(made => made.bonusInfo);
        Assert.Equal([1, 2, 3], heroes.Select(hero => GameRows.Shipped.Get<ConfContractHero>(hero.amountType)!.star));
        Assert.Null(Tip(Ask(new CSRelieveHero { buildingId = Camp })));
    }

    [Fact]
    public void Heroes_of_one_kind_are_all_in_the_list_of_recent_rewards()
    {
        Ask(new CSAppointHero { buildingId = Camp, heroId = Maud });
        Ask(Train(3));
        Server.Dice.Load(0, 0, 0, 0, 980, 0);
        After(3 * 55);
        var trained = Ask<SCTrainDrawHero>(new CSTrainDrawHero { buildingId = Camp }).bonusInfo.ConvertAll(hero => hero.amountType);

        var listed = Ask<SCRewardRecord>(new CSRewardRecord()).DRewardRecord[0].rewards;
        Assert.Equal((3, 2), (trained.Count, trained.Distinct().Count()));
        Assert.Equal(trained, listed.ConvertAll(hero => hero.amountType));
    }

    [Fact]
    public void Heroes_who_find_no_place_wait_in_the_camp()
    {
        Server.Command($"hero ada {HeroIds.Odo} 1 57");
        Ask(new CSAppointHero { buildingId = Camp, heroId = Maud });
        Ask(Train(3));
        After(600);

        Assert.Equal(2, Ask(new CSTrainDrawHero { buildingId = Camp }).OfType<SCTrainDrawHero>().Single().bonusInfo.Count);
        Assert.Equal(WorkshopRefusals.NoPlace, Tip(Ask(new CSTrainDrawHero { buildingId = Camp })));
        Assert.Single(LogInAgain().InitialData.OfType<SCBuildingTrain>().Single().bonusInfo);
    }

    private static CSCraftBuildItem Craft(int sn, int count, int building = Forge) =>
        new() { buildingId = building, craftSn = sn, count = count };

    private static CSCraftChangeCount Count(int count) => new() { buildingId = Forge, count = count };

    private static CSTrainTrainHero Train(int count) => new() { buildingId = Camp, trainSn = TryOut, count = count };
}
