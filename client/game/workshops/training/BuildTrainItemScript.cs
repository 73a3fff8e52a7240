namespace Tessaroon.Client;

/// <summary>One class in the list of a training camp. Its template has no buttons for hurrying, which the camp's ring offers.</summary>
public sealed class BuildTrainItemScript() : WorkshopRow("Train", "training_ground_train_panel_desc_001")
{
    protected override int CollectingGuideStep => GuideSteps.TakeTrainedHero;

    protected override (string, string, string) StopQuestion => ("stop_training_title_001", "stop_training_desc_001", "Btn_Name_Train");

    protected override int LackWindow => WindowType.Window_CostConsumeTip;

    private static TrainModel Model => TrainModel.Instance;

    private ConfTrainningFormula Class => ((TrainData)Ledger).ConfTrainningFormula;

    protected override (string, string) ShowSubject(bool isLocked)
    {
        Part<Image>("Image_HeroIcon")!.SetSprite(IconType.TrainIcon, Class.trainningIcon);
        Show("GameButton_Help", Class.dropGroup < 1);
        var research = Ledger.Formula.Research;
        Part<CostCells>("ResearchPrice")!.ShowResources([new(research.Resource, research.Cost)], Ledger);
        Part<CostCells>("UnitPrice")!.ShowResources(Ledger.Formula.Resources, Ledger);
        return (GameText.Of(Class.trainningName), Class.trainningDesc);
    }

    protected override void OnResearch() => AskPrice(ConsumeType.Research);

    protected override void OnBatch() => AskPrice(ConsumeType.Train);

    protected override void OnResearching() => Model.CSCompleteTrainResearch(BuildingId, true);

    protected override void OnResearchDone() => Model.CSTrainDrawResearchItem(BuildingId);

    protected override void OnHurry() => Model.CSCompleteTrainTrainHero(BuildingId, true);

    protected override void OnFree() => Net.Send(new CSCompleteTrainTrainHero { buildingId = BuildingId }, true);

    protected override void OnDone() => Model.CSTrainCollect(BuildingId, true);

    protected override void OnHelp() =>
        TipManager.Instance.ShowTrainRateNFTTips(BuildingId, Class, Part<GameButton>("GameButton_Help")!.Transform.WorldPosition);

    protected override void SendCount(int count) => Model.CSTrainChangeCount(BuildingId, count);

    private void AskPrice(ConsumeType what) => WindowManager.ShowWindow(
        WindowType.Window_BuildTrainConsume, new Window_BuildTrainConsume.Param(what, Model.GetBuildingTrain(BuildingId)!, Class));
}
