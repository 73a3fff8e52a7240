namespace Tessaroon.Client;

/// <summary>The recipes of a forge or lodge.</summary>
[Window(WindowType.Window_BuildCraft, "Window_BuildCraft/Window_BuildCraft")]
public sealed class Window_BuildCraftScript : WorkshopWindow
{
    [Child("Image_Satistics_Bg")] private readonly SceneObject Rect_Output_SatisticsParent = null!;
    [Child("Image_Satistics_Bg/Face")] private readonly RewardFace product = null!;
    [Child("Image_Satistics_Bg/Bar")] private readonly Slider readyShare = null!;

    private List<ConfCraftFormula> m_ConfCraftFormulas = [];
    private int m_BuildingClass;
    private Vector2 fullList;

    protected override CraftModel Model => CraftModel.Instance;

    protected override string LedgerEvent => ApplicationCMD.REFRESH_CRAFT_TOKEN;

    protected override string[] Changes =>
    [
        ApplicationCMD.CRAFT_RESEARCH_COMPLETE, ApplicationCMD.CRAFT_DRAW_RESEARCH, ApplicationCMD.CRAFT_ADD_ITEM,
        ApplicationCMD.CRAFT_DRAW_ITEM, ApplicationCMD.CRAFT_CANCEL_BUILD, ApplicationCMD.CRAFT_RESET_TOKEN_REFRESH,
    ];

    protected override void OnInit()
    {
        base.OnInit();
        fullList = list.Transform.SizeDelta;
    }

    protected override void OnData()
    {
        if (Data is Param param) Visit(param.BuildingID, param.BuildingLevel);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.CraftScrollRefresh, () => list.MoveTo(0));
    }

    protected override (int, int) ListFormulas()
    {
        m_BuildingClass = (int)(HomeModel.Instance.GetBuildingByBId(BuildingId)?.buildingType ?? 0);
        m_ConfCraftFormulas = Model.GetConfCraftFormulas(BuildingLevel, m_BuildingClass);
        return (m_ConfCraftFormulas.Count, Model.GetCraftingIndex(BuildingId));
    }

    protected override WorkshopLedger LedgerAt(int index) =>
        new CraftData().SetCraftData(Model.GetBuildingCraft(BuildingId)!, BuildingLevel, m_ConfCraftFormulas[index]);

    protected override bool HasPreview() => BuildingLevel + CraftModel.Foresight < Model.GetCraftMaxLevel(m_BuildingClass);

    /// <summary>The foot shows only while the batch goes on; a finished one is collected in its row.</summary>
    protected override void ShowOutputInfo(WorkshopLedger? batch)
    {
        var isShown = batch is { Units: > 0, ReadyCount: > 0 };
        Rect_Output_SatisticsParent.Active = isShown;
        list.Transform.SizeDelta = fullList - new Vector2(0, isShown ? Rect_Output_SatisticsParent.Transform.Height : 0);
        if (!isShown || batch is not CraftData { ReadyCount: var ready } craft) return;
        Text_Output_info.Value = GameText.Of("train_collect_txt", ready, ready + craft.Units);
        readyShare.Value = (float)ready / (ready + craft.Units);
        if (RewardLook.Of(RootType.ITEM, craft.ConfCraftFormula.craftItem) is { } look) product.Show(look);
    }

    protected override void OnCollectOnClick()
    {
        if (Model.RecordOf(BuildingId) is { Message.ReadyCount: > 0 }) Model.CSCraftCollect(BuildingId);
    }

    /// <summary>The building and its level.</summary>
    public record struct Param(int BuildingID = 0, int BuildingLevel = 0);
}
