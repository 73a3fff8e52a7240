namespace Tessaroon.Client;

/// <summary>The classes of the training camps and the heroes that come of them.</summary>
public sealed class TrainModel : WorkshopModel
{
    public static TrainModel Instance => Singleton<TrainModel>.Instance;

    protected override int BatchGuideStep => GuideSteps.PayForTraining;

    public int TrainMaxLevel => ConfTrainningFormula.array.LastOrDefault()?.trainLevel ?? 0;

    /// <summary>The hero in charge of the camp.</summary>
    public static HeroData? TeacherOf(int buildingId) =>
        HeroModel.Instance.Find(HomeModel.Instance.GetBuildingByBId(buildingId)?.heroId ?? 0);

    public static TrainingOdds OddsOf(int buildingId, ConfTrainningFormula formula) =>
        new(formula, FunctionOf(buildingId), GameConstants.COLOR_BASIC_WEIGHT_NUM.Value, ConfContractHero.array);

    /// <summary>A running class needs its teacher, and a research does not.</summary>
    public bool HoldsTeacher(int buildingId) => RecordOf(buildingId) is { BatchRuns: true, SecondsLeft: > 0 };

    public override WorkshopFormula? FormulaOf(int buildingId, int sn) =>
        ConfTrainningFormula.Get(sn) is { } row ? WorkshopFormula.Of(row, FunctionOf(buildingId)) : null;

    /// <summary>By level. A camp shows all classes, also those that are far beyond it.</summary>
    public List<ConfTrainningFormula> GetConfTrainningFormulas(int curLevel)
    {
        const int Foresight = 2000;
        var reach = Math.Min(curLevel + Foresight, TrainMaxLevel);
        var shown = ConfTrainningFormula.array.Where(row => row.trainLevel <= reach).OrderBy(row => row.trainLevel).ToList();
        Remember(shown.Select(row => row.sn));
        return shown;
    }

    public int GetTrainingIndex(int buildingId) => IndexOfWork(buildingId);

    [Uncalled]
    public int GetNeedTime(int buildingId, int produceCostTime) => WorkshopFormula.UnitTime(produceCostTime, FunctionOf(buildingId));

    public SCBuildingTrain? GetBuildingTrain(int buildingId) => RecordOf(buildingId)?.Message as SCBuildingTrain;

    public void SCBuildingTrain(SCBuildingTrain buildingTrain) => Store(buildingTrain);

    public void SCTrainResearchComplete(SCTrainResearchComplete message)
    {
        if (CompleteResearch(message.buildingId, message.trainSn)) Events.Notify(ApplicationCMD.TRAIN_RESEARCH_COMPLETE, message);
    }

    public void SCTrainDrawResearchItem(SCTrainDrawResearchItem message)
    {
        Unlock(message.trainSn);
        WindowManager.ShowWindow(WindowType.Window_BuildTrainResearchDone, message.trainSn);
        Events.Notify(ApplicationCMD.TRAIN_DRAW_RESEARCH, message);
    }

    public void SCTrainAddHero(SCTrainAddHero message)
    {
        if (RecordOf(message.buildingId) is not { Message: SCBuildingTrain camp } record) return;
        camp.bonusInfo.AddRange(message.bonusInfo);
        ShowBalloon(record);
        Events.Notify(ApplicationCMD.TRAIN_ADD_HERO, message);
    }

    public void SCTrainCancelBuild(SCTrainCancelBuild message)
    {
        if (RecordOf(message.buildingId) is not null) Events.Notify(ApplicationCMD.TRAIN_CANCEL_BUILD, message);
    }

    /// <summary>Of two equal heroes one may have found a place while the other still waits.</summary>
    public void SCTrainDrawHero(SCTrainDrawHero message)
    {
        if (RecordOf(message.buildingId) is not { Message: SCBuildingTrain camp } record) return;
        var waiting = camp.bonusInfo;
        foreach (var drawn in message.bonusInfo)
        {
            var index = waiting.FindIndex(each =>
                (each.type, each.amountType, each.amount) == (drawn.type, drawn.amountType, drawn.amount));
            if (index >= 0) waiting.RemoveAt(index);
        }

        AfterCollecting(record);
        Events.Notify(ApplicationCMD.TRAIN_DRAW_HERO, message);
        Window_BuildTrainHeros.HandOver(message.bonusInfo);
    }

    public void CSTrainResearch(int buildingId, int trainId) =>
        Net.Send(new CSTrainResearchItem { buildingId = buildingId, trainSn = trainId }, true);

    public void CSCompleteTrainResearch(int buildingId, bool show) =>
        OfferToFinish(buildingId, show, new CSCompleteTrainResearch { buildingId = buildingId });

    public void CSTrainDrawResearchItem(int buildingId) => Net.Send(new CSTrainDrawResearchItem { buildingId = buildingId }, true);

    public void CSTrainTrainHero(int buildingId, int trainId) =>
        Net.Send(new CSTrainTrainHero { buildingId = buildingId, trainSn = trainId, count = 1 }, true);

    /// <inheritdoc cref="CraftModel.CSCraftChangeCount"/>
    public void CSTrainChangeCount(int buildingId, int count) =>
        Net.Send(new CSTrainChangeCount { buildingId = buildingId, count = count }, false);

    public void CSCompleteTrainTrainHero(int buildingId, bool show) =>
        OfferToFinish(buildingId, show, new CSCompleteTrainTrainHero { buildingId = buildingId });

    public void CSTrainDrawHero(int buildingId) => Net.Send(new CSTrainDrawHero { buildingId = buildingId }, true);

    /// <summary>Collects whatever the camp holds, a research first.</summary>
    /// <param name="show">Without effect, since nothing on this way opens the shop.</param>
    public void CSTrainCollect(int buildingId, bool show)
    {
        switch (GetBuildingTrain(buildingId))
        {
            case { researchId: > 0 }:
                CSTrainDrawResearchItem(buildingId);
                break;
            case { bonusInfo: var waiting }
                when waiting.Exists(each => (RootType)each.type == RootType.ExpItem) && HeroModel.Instance.ExpBagIsEnough():
                TellOfFullExpBag();
                break;
            case { bonusInfo.Count: > 0 }:
                CSTrainDrawHero(buildingId);
                break;
        }
    }

    public void CSCompleteTrain(int buildingId)
    {
        if (RecordOf(buildingId) is { ResearchRuns: true }) CSCompleteTrainResearch(buildingId, false);
        else if (RecordOf(buildingId) is { BatchRuns: true }) CSCompleteTrainTrainHero(buildingId, false);
    }

    public void buyHeroBagNum()
    {
        if (PlayerAuthorityModel.Instance.NoStudioAuthority(PlayerAuthority.STUDIO_BUY_EXPBAG)) return;
        ExpItemModel.ExpBagNumBefore = PlayerModel.Instance.MaxExpBagNum;
        Net.Send(new CSBuyExpItem(), true);
    }

    protected override void OpenWindow(HomeBuildingData building) =>
        WindowManager.ShowWindow(WindowType.Window_BuildTrain, new Window_BuildTrainScript.Param(building.buildingId, building.level));

    private static ConfHeroFunction? FunctionOf(int buildingId) =>
        TeacherOf(buildingId) is { } hero ? Production.InCharge(hero.ConfContract, ConfHeroFunction.array) : null;

    private void TellOfFullExpBag()
    {
        const string Title = "ui_exp_bag_not_have_space_title", Info = "ui_exp_bag_not_have_space_text";
        const string Train = "barracks_level_up_panel_title_001";
        if (ConfHeroBag.Get(PlayerModel.Instance.BuyExpBagAmount + 1) is not { } more)
        {
            Window_TwiceNotarizeScript.Tell(GameText.Of(Title), GameText.Of(Info), okKey: Train);
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_TokTwiceNotarize, new Window_TokTwiceNotarizeScript.Param(
            Title, Info, NotarizeAc: () => Answer(buyHeroBagNum),
            CancelAc: () => Answer(() => HeroModel.OpenHeroList(OnClickHeroType.ShowInfo, ShowType.Hero)),
            NotarizeID: "hero_full_btn_002", CancelID: Train, TokenIcon: "icon_token_serum", TokenNum: more.costGem));

        static void Answer(Action action)
        {
            WindowManager.HideWindow(WindowType.Window_TokTwiceNotarize);
            action();
        }
    }
}
