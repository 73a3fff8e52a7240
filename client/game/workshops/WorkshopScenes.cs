using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Client;

/// <summary>The windows of forge and camp, in a made-up city.</summary>
public static class WorkshopScenes
{
    private const int ForgePlot = 1008, CampPlot = 1010;

    private static CraftModel Crafts => CraftModel.Instance;

    private static TrainModel Training => TrainModel.Instance;

    private static void LogIn(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer { Food = 12_400, Iron = 8200, Bag = MadeUpPlayer.EveryItem }.LogIn();
        MadeUpHeroes.Load(20);
        MadeUpCity.Grown(busy: false);
    }

    private static SCBuildingCraft Forge(SceneContext scene, int level, Action<SCBuildingCraft>? adjust = null)
    {
        LogIn(scene);
        var id = MadeUpCity.Put(ForgePlot, eBuildingType.Forge, level).buildingId;
        var record = Crafts.GetBuildingCraft(id)!;
        record.unlockIds.AddRange([1, 2]);
        adjust?.Invoke(record);
        Crafts.SCBuildingCraft(record);
        scene.ShowWindow(WindowType.Window_BuildCraft, new Window_BuildCraftScript.Param(id, level));
        return record;
    }

    private static SCBuildingTrain Camp(SceneContext scene, int teacher, Action<SCBuildingTrain>? adjust = null)
    {
        LogIn(scene);
        var camp = HomeModel.Instance.GetBuildingByGId(CampPlot)!;
        camp.heroId = HeroModel.Instance.GetGuideHero(teacher)?.ID ?? 0;
        var record = Training.GetBuildingTrain(camp.buildingId)!;
        record.unlockIds.Add(1);
        adjust?.Invoke(record);
        Training.SCBuildingTrain(record);
        scene.ShowWindow(WindowType.Window_BuildTrain, new Window_BuildTrainScript.Param(camp.buildingId, camp.level));
        return record;
    }

    private static List<DBonus> Heroes(params int[] rows) =>
        [.. rows.Select(row => new DBonus { type = (int)RootType.HERO, amountType = row, amount = 1 })];

    [Scene("workshops/forge")]
    private static void ShowBatch(SceneContext scene) => Forge(scene, level: 1, record =>
    {
        record.buildId = 2;
        record.leftTime = 4_000_000;
        record.itemId = ConfCraftFormula.Get(2)!.craftItem;
        record.itemCnt = 3;
    });

    [Scene("workshops/forge-research")]
    private static void ShowResearch(SceneContext scene) =>
        Forge(scene, level: 5, record => (record.researchId, record.researchLeftTime) = (3, 760_000));

    [Scene("workshops/forge-done")]
    private static void ShowFinishedBatch(SceneContext scene) =>
        Forge(scene, level: 1, record => (record.buildId, record.itemCnt) = (1, 4));

    [Scene("workshops/craft-price")]
    private static void ShowCraftPrice(SceneContext scene)
    {
        var asked = new Window_BuildCraftConsume.Param(CraftConsumeType.Craft, Forge(scene, level: 3), ConfCraftFormula.Get(1)!);
        scene.ShowWindow(WindowType.Window_BuildCraftConsume, asked);
    }

    [Scene("workshops/craft-lack")]
    private static void ShowCraftLack(SceneContext scene)
    {
        var ledger = new CraftData().SetCraftData(Forge(scene, level: 3), 3, ConfCraftFormula.Get(1)!);
        while (ledger.CanCraftNum > 0) ledger.ChangeCraftData(-1);
        scene.ShowWindow(WindowType.Window_CraftCostConsumeTip, ledger);
    }

    [Scene("workshops/craft-researched")]
    private static void ShowNewRecipe(SceneContext scene)
    {
        Forge(scene, level: 4);
        scene.ShowWindow(WindowType.Window_BuildCraftResearchDone, 8);
    }

    [Scene("workshops/crafted")]
    private static void ShowGoods(SceneContext scene)
    {
        Forge(scene, level: 4);
        scene.ShowWindow(WindowType.Window_BuildCraftDone, new Window_BuildCraftDone.Param(ConfCraftFormula.Get(4)!.craftItem, 5));
    }

    [Scene("workshops/camp")]
    private static void ShowClass(SceneContext scene) => Camp(scene, Senna, record =>
    {
        record.buildId = 1;
        record.leftTime = 100_000;
        record.bonusInfo.AddRange(Heroes(Gorm, Joss, Tomas));
    });

    [Scene("workshops/camp-idle")]
    private static void ShowCampWithoutTeacher(SceneContext scene) => Camp(scene, teacher: 0);

    [Scene("workshops/odds")]
    private static void ShowOdds(SceneContext scene)
    {
        var record = Camp(scene, Senna, record => record.researchId = 2);
        TipManager.Instance.ShowTrainRateNFTTips(record.building!.buildingId, ConfTrainningFormula.Get(3)!, new(2.2f, -1.6f));
    }

    [Scene("workshops/train-price")]
    private static void ShowTrainPrice(SceneContext scene) => AskInCamp(scene, ConsumeType.Train, 1);

    [Scene("workshops/research-price")]
    private static void ShowResearchPrice(SceneContext scene) => AskInCamp(scene, ConsumeType.Research, 4);

    private static void AskInCamp(SceneContext scene, ConsumeType type, int sn)
    {
        var asked = new Window_BuildTrainConsume.Param(type, Camp(scene, Senna), ConfTrainningFormula.Get(sn)!);
        scene.ShowWindow(WindowType.Window_BuildTrainConsume, asked);
    }

    [Scene("workshops/train-lack")]
    private static void ShowTrainLack(SceneContext scene)
    {
        var ledger = new TrainData().SetTrainData(Camp(scene, Senna), 7, ConfTrainningFormula.Get(1)!);
        while (ledger.CanTrainNum > 0) ledger.ChangeTrainData(-1);
        scene.ShowWindow(WindowType.Window_CostConsumeTip, ledger);
    }

    [Scene("workshops/train-researched")]
    private static void ShowNewClass(SceneContext scene)
    {
        Camp(scene, Senna);
        scene.ShowWindow(WindowType.Window_BuildTrainResearchDone, 3);
    }

    [Scene("workshops/trained")]
    private static void ShowTrained(SceneContext scene)
    {
        Camp(scene, Senna);
        var drawn = new Window_BuildTrainHeros.Param(Heroes(Gorm, Joss, Tomas, Senna));
        ((Window_BuildTrainHeros)scene.ShowWindow(WindowType.Window_BuildTrainHeros, drawn)).OnHeroInfoOK_All();
    }
}
