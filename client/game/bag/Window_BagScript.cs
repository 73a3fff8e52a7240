namespace Tessaroon.Client;

/// <summary>The bag: five columns of goods under five tabs, a note on the chosen one, and a tab of troops.</summary>
[Window(WindowType.WINDOW_BAG, "Window_Bag/Window_Bag", Modal = true)]
[DockButton("Bag", "bag_title", rank: 20, Badge = RedDotType.Bag)]
public sealed class Window_BagScript : UIWindow
{
    private const int Columns = 5;
    private const float OpenTab = 300, ShutTab = 124;

    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Tabs")] private readonly Toggle[] tabs = null!;
    [Child("Window/Tabs/Troops/New")] private readonly SceneObject newTroops = null!;
    [Child("Window/List")] private readonly RecyclingList list = null!;
    [Child("Window/Empty")] private readonly SceneObject empty = null!;
    [Child("Window/Empty/Words")] private readonly LanguageText emptyWords = null!;
    [Child("Window/Note")] private readonly BagNote note = null!;

    /// <summary>What was new when it came into sight keeps its mark until it is tapped or the bag closes.</summary>
    private readonly HashSet<int> marked = [];

    private readonly HashSet<int> markedTroops = [];

    private List<ItemData> items = [];
    private List<TroopData> troops = [];
    private BagPocket pocket;
    private int? chosen;

    private static ItemModel Bag => ItemModel.Instance;

    private float OpenRowHeight => BagCell.Size + BagNote.Rows * (BagCell.Size + list.Spacing);

    protected override void OnInit()
    {
        pocket = BagPocket.All;
        close.Clicked += Close;
        foreach (var (index, tab) in tabs.Index()) tab.Changed += isOn => Switch((BagPocket)index, isOn);
        list.Init(0, RowAt);

        // The dock has this window made ahead of time; with its cells and their pictures, the first opening has little left to do.
        Fill(fromTop: true);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCItemChange, () => Fill(fromTop: false));
        marked.Clear();
        markedTroops.Clear();
        if (pocket == BagPocket.All) Fill(fromTop: true);
        else tabs[(int)BagPocket.All].IsOn = true;
    }

    private void Switch(BagPocket to, bool isOn)
    {
        tabs[(int)to].Transform.Width = isOn ? OpenTab : ShutTab;
        if (!isOn) return;
        pocket = to;
        Fill(fromTop: true);
    }

    private void Fill(bool fromTop)
    {
        var owned = Bag.All;
        if (IsOpen) MarkAsSeen(owned);
        var showsTroops = pocket == BagPocket.Troops;
        items = showsTroops ? [] : pocket.Sort(owned);
        troops = showsTroops ? Window_TroopListScript.Sorted(TroopModel.Instance.All, TroopListSortType.Rarity) : [];
        newTroops.Active = markedTroops.Count > 0 && !showsTroops;
        empty.Active = items.Count + troops.Count == 0;
        if (empty.Active) emptyWords.SetKey(pocket == BagPocket.All ? "bag_empty" : "bag_pocket_empty");
        if (fromTop || !items.Exists(item => item.ID == chosen)) chosen = null;
        ShowRows(fromTop);
    }

    private void MarkAsSeen(ItemData[] owned)
    {
        if (Bag.UnseenCount + TroopModel.Instance.UnseenCount == 0) return;
        markedTroops.UnionWith(TroopModel.Instance.All.Where(troop => troop.IsNew).Select(troop => troop.ID));
        TroopModel.Instance.ClearNewState();
        marked.UnionWith(owned.Where(item => item.IsUnseen).Select(item => item.ID));
        Bag.ClearNewState();

        // On the screen, and on the server for the next login.
        RedDotManager.Instance.SetPoint(RedDotType.Bag, 0);
        CommonUtil.ClearRedPoint(RedDotType.Bag);
    }

    private RecyclingItem RowAt(RecyclingList rows, int index)
    {
        if (pocket == BagPocket.Troops) return TroopRow(rows, troops[index]);
        var row = rows.NewItem("Row");
        row.Transform.Height = BagCell.Size;
        if (note.Transform.Parent == row.Transform) note.SceneObject.Active = false;
        for (var column = 0; column < Columns; column++)
        {
            var cell = CellOf(row, column);
            if (!row.IsInitialised) Connect(cell);
            var item = items.ElementAtOrDefault(index * Columns + column);
            cell.Show(item, isNew: item is not null && marked.Contains(item.ID));
            cell.IsChosen = item is not null && item.ID == chosen;
            if (!cell.IsChosen) continue;
            row.Transform.Height = OpenRowHeight;
            note.Show(cell);
        }

        row.IsInitialised = true;
        return row;
    }

    private RecyclingItem TroopRow(RecyclingList rows, TroopData troop)
    {
        var row = rows.NewItem("Troop");
        var cell = row.SceneObject.Find<TroopsItemForBagScript>("Cell")!;
        cell.InitUI(troop);
        cell.Rect_New.Active = markedTroops.Contains(troop.ID);
        return row;
    }

    private static BagCell CellOf(RecyclingItem row, int column) => row.Transform.Children[column].SceneObject.Get<BagCell>()!;

    private void Connect(BagCell cell) => cell.Get<GameButton>()!.Clicked += () =>
    {
        if (cell.Item is { } item) marked.Remove(item.ID);
        Choose(cell);

        // A second tap would take the choice back.
        Pointer.EndRun();
    };

    /// <summary>The tapped row stays under the finger, and rises only as far as its note needs.</summary>
    private void Choose(BagCell cell)
    {
        var index = cell.SceneObject.GetAbove<RecyclingItem>()!.Index;
        var fromTop = list.Viewport.Rect.Max.Y - cell.Transform.BoundsIn(list.Viewport).Max.Y;
        chosen = cell.Item?.ID == chosen ? null : cell.Item?.ID;
        ShowRows(fromTop: false);
        if (chosen is not null) list.MoveTo(index, Math.Clamp(fromTop, 0, list.ViewSize - list.Padding - OpenRowHeight));
    }

    private void ShowRows(bool fromTop)
    {
        note.SceneObject.Active = false;

        // Empty places fill the page, so that a few things don't hang in the air.
        var page = (int)((list.ViewSize + list.Spacing) / (BagCell.Size + list.Spacing)) - (chosen is null ? 0 : BagNote.Rows);
        list.SetCount(items.Count == 0 ? troops.Count : Math.Max((items.Count + Columns - 1) / Columns, page), fromTop);
    }
}
