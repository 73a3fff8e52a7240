namespace Tessaroon.Client;

/// <summary>The classes of a training camp, its teacher, and the heroes who have finished.</summary>
[Window(WindowType.Window_BuildTrain, "Window_BuildTrain/Window_BuildTrain")]
public sealed class Window_BuildTrainScript : WorkshopWindow
{
    [Child("Image_Satistics_Bg/Button_Appoint")] private readonly GameButton Button_Appoint = null!;
    [Child("Image_Satistics_Bg/Button_Appoint/Face")] private readonly RewardFace teacher = null!;
    [Child("Image_Satistics_Bg/Cards")] private readonly Transform cards = null!;

    private List<ConfTrainningFormula> m_ConfTrainningFormulas = [];

    protected override TrainModel Model => TrainModel.Instance;

    protected override string LedgerEvent => ApplicationCMD.REFRESH_TRAIN_TOKEN;

    protected override string[] Changes =>
    [
        ApplicationCMD.TRAIN_RESEARCH_COMPLETE, ApplicationCMD.TRAIN_DRAW_RESEARCH, ApplicationCMD.TRAIN_ADD_HERO,
        ApplicationCMD.TRAIN_DRAW_HERO, ApplicationCMD.TRAIN_CANCEL_BUILD, ApplicationCMD.OnSCAppointHero, ApplicationCMD.OnSCRelieveHero,
    ];

    protected override void OnInit()
    {
        base.OnInit();
        Button_Appoint.Clicked += OnClickAppoint;
    }

    protected override void OnData()
    {
        if (Data is Param param) Visit(param.BuildingID, param.BuildingLevel);
    }

    protected override (int, int) ListFormulas()
    {
        m_ConfTrainningFormulas = Model.GetConfTrainningFormulas(BuildingLevel);
        return (m_ConfTrainningFormulas.Count, Model.GetTrainingIndex(BuildingId));
    }

    protected override WorkshopLedger LedgerAt(int index) =>
        new TrainData().SetTrainData(Model.GetBuildingTrain(BuildingId)!, BuildingLevel, m_ConfTrainningFormulas[index]);

    protected override bool HasPreview() => BuildingLevel + CraftModel.Foresight < Model.TrainMaxLevel;

    protected override void ShowOutputInfo(WorkshopLedger? batch)
    {
        var ready = Model.RecordOf(BuildingId)?.Message.ReadyCount ?? 0;
        Button_Collect.SetButtonEnable(ready > 0);
        Text_Output_info.SetI18N(ready > 0 ? "train_collect_txt" : "Btn_Name_Collect", ready, ready + (batch?.Units ?? 0));
        RewardFace.ShowStars(cards, ready);

        var look = RewardLook.Of(RootType.HERO, TrainModel.TeacherOf(BuildingId)?.ConfContract.sn ?? 0);
        teacher.Show(look ?? RewardLook.Plain(null, AssetManager.Instance.LoadSpriteItem("icons", "Plus")) with { Quality = 1 });
    }

    protected override void OnCollectOnClick() => Model.CSTrainCollect(BuildingId, false);

    private void OnClickAppoint()
    {
        if (HomeModel.Instance.GetBuildingByBId(BuildingId) is { } camp)
            HomeBuilding.OpenWindowAppointTrainNFT(camp, OpenHeroInfoType.FromAppointTrain);
    }

    /// <summary>The building and its level.</summary>
    public record struct Param(int BuildingID = 0, int BuildingLevel = 0);
}
