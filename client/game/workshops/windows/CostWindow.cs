namespace Tessaroon.Client;

/// <summary>Says what a research, or the first unit of a batch, takes, and starts it.</summary>
public abstract class CostWindow : UIWindow
{
    /// <summary>By how much the plate, and with it the window, is shorter where no materials are asked for.</summary>
    private const float MaterialsHeight = 226;

    [Child(".")] private readonly Transform box = null!;
    [Child("Rect_Top/Text_Title")] private readonly Text Text_Title = null!;
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Image")] private readonly GameButton GameButton_Image = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;
    [Child("GameButton_Confirm/Text")] private readonly Text Text_Confirm = null!;
    [Child("Rect_Consume")] private readonly Transform plate = null!;
    [Child("Rect_Consume/Rect_Resource/NoRequired")] private readonly SceneObject Rect_NoResourceRequired = null!;
    [Child("Rect_Consume/Rect_Resource/Items")] private readonly CostCells Rect_ResourceItemParent = null!;
    [Child("Rect_Consume/Rect_Cost/Items")] private readonly CostCells Rect_CostItemParent = null!;

    private WorkshopLedger ledger = null!;
    private bool isResearch;
    private float boxHeight, plateHeight;

    protected int BuildingId => ledger.BuildingId;

    protected WorkshopFormula Formula => ledger.Formula;

    /// <summary>The keys of the time of a unit, and of the button that starts a batch.</summary>
    protected abstract (string Time, string Start) BatchKeys { get; }

    protected IEnumerable<Portion> LackingItems => Formula.Items.Where(item => ItemModel.Instance.GetItemNumber(item.Id) < item.Count);

    protected bool LacksItems => LackingItems.Any();

    /// <summary>The first resource of which the player has too little.</summary>
    protected Portion? LackingResource =>
        Resources.Where(each => PlayerModel.Instance.GetTokForInt(each.Id) < each.Count).Cast<Portion?>().FirstOrDefault();

    private IReadOnlyList<Portion> Resources => isResearch ? [new(Formula.Research.Resource, Formula.Research.Cost)] : Formula.Resources;

    protected static void TellOfLackingItems(string info, Action way) => Window_TwiceNotarizeScript.Tell(
        GameText.Of("insufficient_resources_title_001"), info, way, "insufficient_gems_panel_btn_001");

    /// <summary>Leads to won levels that can bring the first material that lacks, or else on through the campaign.</summary>
    protected void TellOfLackingItems()
    {
        var map = WorldMapModel.Instance;
        var missing = LackingItems.First().Id;
        var won = map.GetChapterWith(missing);
        var (mapId, chapter) = won is null ? (1, map.CurChapterId) : (won.MapId, won.Id);
        var infoKey = won is null ? "workshop_material_later" : "insufficient_resources_desc_001";
        TellOfLackingItems(
            GameText.Of(infoKey, GameText.Of(ConfItem.Get(missing)?.name), won?.Name),
            () => JumpManager.Instance.Jump(JumpManager.ChaptersOf(mapId), chapter, true));
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        boxHeight = box.Height;
        plateHeight = plate.Height;
        GameButton_Close.Clicked += Close;
        GameButton_Image.Clicked += Close;
        GameButton_Confirm.Clicked += OnConfirmClick;
    }

    /// <returns>The line that says how long it takes.</returns>
    protected string UpdateView(WorkshopLedger asked, bool research, string title)
    {
        ledger = asked;
        isResearch = research;
        Text_Title.Value = title.InCapitals();
        Text_Confirm.Value = GameText.Of(isResearch ? "blacksmith_craft_panel_btn_002" : BatchKeys.Start);
        Rect_NoResourceRequired.Active = isResearch;
        Rect_ResourceItemParent.ShowItems(isResearch ? [] : Formula.Items, ledger);
        var asksForMaterials = isResearch || Formula.Items.Count > 0;
        Rect_ResourceItemParent.Transform.Parent!.SceneObject.Active = asksForMaterials;
        box.Height = asksForMaterials ? boxHeight : boxHeight - MaterialsHeight;
        plate.Height = asksForMaterials ? plateHeight : plateHeight - MaterialsHeight;
        Rect_CostItemParent.ShowResources(Resources, ledger);
        var seconds = isResearch ? Formula.Research.Seconds : Formula.Seconds;
        return GameText.Of(isResearch ? "blacksmith_research_panel_desc_002" : BatchKeys.Time, BuildingWords.Duration(seconds));
    }

    protected abstract void ConfirmResearch();

    protected abstract void ConfirmBatch();

    private void OnConfirmClick()
    {
        if (isResearch) ConfirmResearch();
        else ConfirmBatch();
    }
}
