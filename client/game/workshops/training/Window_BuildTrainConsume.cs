namespace Tessaroon.Client;

/// <summary>The price of a class, as its teacher makes it, or of its research.</summary>
[Window(WindowType.Window_BuildTrainConsume, "Window_BuildTrain/Window_BuildTrainConsume", Level = 2)]
public sealed class Window_BuildTrainConsume : CostWindow
{
    private const int TokenItem = 14;
    private const string TooLittle = "ui_no_food_to_craft_exp_item_text";

    [Child("Rect_Hero/Item/Icon")] private readonly Image Image_HeroIcon = null!;
    [Child("Rect_Hero/Rect_Time/Text")] private readonly Text Text_ConsumeTime = null!;
    [Child("Rect_Hero/Image_DescBg/Text")] private readonly Text Text_HeroDesc = null!;

    protected override (string, string) BatchKeys => ("training_ground_train_panel_desc_003", "Btn_Name_Train");

    private bool isNeedNftItem => Formula.Items.Any(item => ConfItem.Get(item.Id)?.type == TokenItem);

    protected override void OnData()
    {
        if (Data is not Param(var type, var record, var row)) return;
        var ledger = new TrainData().SetTrainData(record, row.trainLevel, row);
        Text_ConsumeTime.Value = UpdateView(ledger, type == ConsumeType.Research, GameText.Of(row.trainningName));
        Image_HeroIcon.SetSprite(IconType.TrainIcon, row.trainningIcon);
        Text_HeroDesc.SetI18N(row.trainningDesc);
    }

    protected override void ConfirmResearch()
    {
        Close();
        if (LackingResource is not null) TipManager.Instance.ShowErrorTip(TooLittle);
        else TrainModel.Instance.CSTrainResearch(BuildingId, Formula.Sn);
    }

    protected override void ConfirmBatch()
    {
        if (HomeModel.Instance.GetBuildingByBId(BuildingId) is not { heroId: > 0 })
        {
            TipManager.Instance.ShowErrorTip("ui_appoint_stop_produce");
            return;
        }

        Close();
        if (LacksItems) TellOfLackingItems();
        else if (LackingResource is not null) TipManager.Instance.ShowErrorTip(TooLittle);
        else Start();
    }

    private void Start()
    {
        if (GuideDataManager.IsUseLocalData())
        {
            SCBuildingHandler.SCBuildingTimerSucceed(GuideOfflineManager.GetSCBuildingTimer(BuildingId, Formula.Sn));
        }
        else if (!isNeedNftItem || !PlayerAuthorityModel.Instance.NoStudioAuthority(PlayerAuthority.STUDIO_MERGE_NFT_MATERIAL))
        {
            TrainModel.Instance.CSTrainTrainHero(BuildingId, Formula.Sn);
        }
    }

    /// <summary>What is asked for, in which camp, and of which class.</summary>
    public record struct Param(ConsumeType ConsumeType, SCBuildingTrain SCBuildingTrain, ConfTrainningFormula ConfTrainningFormula);
}
