namespace Tessaroon.Client;

/// <summary>The page of a workshop: two stores, a row for each formula, and a foot at which what is ready is collected.</summary>
public abstract class WorkshopWindow : UIWindow
{
    private const float QuietSeconds = 2;
    private const int RowsAboveWork = 2;

    [Child("Rect_UI/ScrollView")] protected readonly RecyclingList list = null!;
    [Child("Image_Satistics_Bg/Button_Satistics")] protected readonly GameButton Button_Collect = null!;
    [Child("Image_Satistics_Bg/Button_Satistics/Text_Satistics")] protected readonly Text Text_Output_info = null!;

    [Child("Rect_UI/Top/Ribbon/Title")] private readonly Text titleText = null!;
    [Child("Rect_UI/Rect_UITop/GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("Rect_Top")] private readonly StockCounter[] stocks = null!;

    /// <summary>The ledger that plus and minus have run ahead with. While there is one, the server's answers do not set it back.</summary>
    private WorkshopLedger? adjusted;

    private DelayedCall? endOfAdjusting;

    public override bool IsFullScreen => true;

    protected int BuildingId { get; private set; }

    protected int BuildingLevel { get; private set; }

    protected abstract WorkshopModel Model { get; }

    /// <summary>The events of the trade after which the page is read anew.</summary>
    protected abstract string[] Changes { get; }

    protected abstract string LedgerEvent { get; }

    protected override void OnInit()
    {
        closeButton.Clicked += Close;
        Button_Collect.Clicked += OnCollectOnClick;
        list.Init(0, OnGetItemByIndex);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        string[] common = [ApplicationCMD.TRAIN_BUILDING_TIMER, ApplicationCMD.REFRESH_TOKEN, ApplicationCMD.SCItemChange];
        foreach (var change in common.Concat(Changes)) Listen(change, RefreshAllShownItem);
        Listen(LedgerEvent, ShowSatisticsInfo);
        OpenData();
    }

    protected override void OnClose()
    {
        base.OnClose();
        adjusted = null;
    }

    /// <summary>For <c>OnData</c>.</summary>
    protected void Visit(int buildingId, int buildingLevel)
    {
        BuildingId = buildingId;
        BuildingLevel = buildingLevel;
        if (IsOpen) OpenData();
    }

    /// <summary>Reads the building's formulas. Gives their count and the place of the one in work.</summary>
    protected abstract (int Count, int Working) ListFormulas();

    protected abstract WorkshopLedger LedgerAt(int index);

    /// <summary>Whether the last formula lies so far ahead that it is only a preview.</summary>
    protected abstract bool HasPreview();

    /// <param name="batch">The ledger of the formula in work, if there is one.</param>
    protected abstract void ShowOutputInfo(WorkshopLedger? batch);

    protected abstract void OnCollectOnClick();

    private void OpenData()
    {
        titleText.Value = HomeModel.Instance.GetBuildingByBId(BuildingId)?.name ?? "";
        adjusted = null;
        var (count, working) = Model.RecordOf(BuildingId) is null ? default : ListFormulas();
        list.Scrolls = !GuideManager.Instance.IsGuide;
        list.SetCount(count);
        ShowSatisticsInfo();
        list.MoveTo(Math.Max(0, working - RowsAboveWork));
    }

    private RecyclingItem OnGetItemByIndex(RecyclingList rows, int index)
    {
        var item = rows.NewItem();
        item.Get<WorkshopRow>()!.SetData(LedgerAt(index), isLast: index == rows.Count - 1 && HasPreview(), OnAdjusting);
        return item;
    }

    /// <summary>The rows stay the objects that they are, so that a finger or the tutorial does not lose its button.</summary>
    private void RefreshAllShownItem()
    {
        foreach (var row in list.ShownItems.Select(item => item.Get<WorkshopRow>()!))
        {
            if (row.Ledger != adjusted) row.Ledger.InitTrainData();
            row.UpdateView();
        }

        ShowSatisticsInfo();
    }

    private void ShowSatisticsInfo()
    {
        foreach (var stock in stocks)
        {
            if (adjusted is null) stock.Refresh();
            else stock.Show(adjusted.GetRemainTokenNum(stock.Token));
        }

        var ledgers = Enumerable.Range(0, list.Count).Select(LedgerAt);
        ShowOutputInfo(adjusted ?? ledgers.FirstOrDefault(each => each.State is CraftState.Crafting or CraftState.CraftDone));
    }

    /// <summary>When the player lets be, the page goes back to what the server has said, also if a request was refused or lost.</summary>
    private void OnAdjusting(WorkshopLedger? ledger)
    {
        adjusted = ledger;
        endOfAdjusting?.Cancel();
        if (ledger is null) return;
        endOfAdjusting = DelayedCalls.Add(WhileOpen, QuietSeconds, () =>
        {
            // While an answer is still on its way, the next plus would count on from the older number, and take units back.
            if (ledger.IsAhead) endOfAdjusting = DelayedCalls.Add(WhileOpen, WaitManager.TimeOut, GoBack);
            else GoBack();
        });

        void GoBack()
        {
            adjusted = null;
            RefreshAllShownItem();
        }
    }
}
