/*
 * Reuses a small set of cells for a long list. SetDataProvider stores the entries, sizes the
 * content, makes the cells and fills them; after that, OnLateFrame moves cells from one end to the
 * other as the content scrolls. The cells stay in the order of their entries and show consecutive
 * indices, and CheckItems relies on this. ScrollRect does the scrolling and the paging.
 */
namespace Tessaroon.Client;

/// <summary>Shows a list of any length as a grid, with only as many cells as fit and one line more.</summary>
public sealed partial class ScrollList : Component
{
    private readonly List<ScrollListItem> items = [];

    public event Action<CustomScrollRect, bool>? onPageChange
    {
        add => ScrollRect.onPageChange += value;
        remove => ScrollRect.onPageChange -= value;
    }

    /// <summary>Which end of the list is shown first.</summary>
    public enum TopOrDown
    {
        Top, Down,
    }

    public Vector2 ItemSize { get; set; } = new(100, 50);
    public bool Horizontal { get; set; }

    /// <summary>What the cells are copies of.</summary>
    public Transform? ItemRenderer { get; set; }

    /// <summary>
    /// At least 1, because line numbers are found by dividing by it.
    /// </summary>
    public int Columns { get; set => field = Math.Max(value, 1); } = 1;
    public bool Pagable { get; set; }
    public TopOrDown MyTopOrDown { get; set; }

    /// <summary>How many empty cells <see cref="RefreshOnEdit"/> shows.</summary>
    public int TestListSize { get; set; }

    public CustomScrollRect ScrollRect => SceneObject.GetOrAdd<CustomScrollRect>();

    public bool scrollAble
    {
        get;
        set
        {
            field = value;
            // Before that the value is only kept, and OnAwake hands it to the view.
            if (IsRunning) ScrollRect.Enabled = value;
        }
    } = true;

    /// <summary>Writing drops the cells and the selection.</summary>
    [NotCopied]
    public List<object?> DataProvider
    {
        get;
        set
        {
            // Hidden at once, because the disposal is only posted to the main thread.
            items.ForEach(item => item.ViewRoot?.Active = false);
            foreach (var item in items) MainThread.Post(this, item.Dispose);
            items.Clear();
            // Cleared without raising OnSelectChange.
            SelectedIndices.Clear();
            // The given list itself is kept, and UpdateItem writes into it.
            field = value;
        }
    } = [];

    [NotCopied]
    public int CurrentPage { get => ScrollRect.CurrentPage; set => ScrollRect.CurrentPage = value; }

    [NotCopied]
    public int CurrentPageFixed { get => ScrollRect.CurrentPageFixed; set => ScrollRect.CurrentPageFixed = value; }

    private Transform Content => ScrollRect.Content ??= new SceneObject("Content", Transform).Transform;

    private int Along => Horizontal ? 0 : 1;

    /// <summary>
    /// Rounds up: 7 entries in 3 columns take 3 lines.
    /// </summary>
    private int LineCount => (DataProvider.Count + Columns - 1) / Columns;

    public void SetDataProvider<T, U>(IEnumerable<T> source) where U : ScrollListItem, new()
    {
        // The setter drops the old cells, so the loop below starts from none. The content must be
        // sized next, since both the first entry and the cell positions are worked out from it.
        DataProvider = [.. source.Cast<object?>()];
        SizeContent();
        // A view of 200 with cells of 50 gets 5 lines, because a view that is scrolled by part of
        // a cell touches one line more than the 4 that fit.
        var lines = (int)MathF.Ceiling(Transform.Size[Along] / ItemSize[Along]) + 1;
        for (var count = Math.Min(lines * Columns, DataProvider.Count); items.Count < count;)
        {
            var item = new U { Owner = this };
            // A cell class that brings its own view keeps it.
            if (item.ViewRoot is null) item.ViewRoot = ItemRenderer?.SceneObject.CopyOffStage();
            item.Show(Content);
            items.Add(item);
        }

        var first = FirstWanted();
        for (var i = 0; i < items.Count; i++) Fill(items[i], first + i);
    }

    /// <summary>The cell that shows the entry, if one does.</summary>
    public ScrollListItem? get(int index) => items.Find(item => item.index == index);

    public void UpdateItem(int index, object? data)
    {
        DataProvider[index] = data;
        get(index)?.Data = data;
    }

    /// <summary>Only the entries that are shown are replaced.</summary>
    public void UpdateItems(System.Collections.IList entries) => items.ForEach(item => UpdateItem(item.index, entries[item.index]));

    public void PageUp() => ScrollRect.PageUp();

    public void PageDown() => ScrollRect.PageDown();

    public void SetItemPosition(ScrollListItem item, int index)
    {
        // Along the scrolling direction the cell counts lines, across it columns.
        var (line, column) = Math.DivRem(index, Columns);
        var cell = Horizontal ? new Vector2(line, column) : new Vector2(column, line);
        item.LocalPostion = ((cell + new Vector2(0.5f)) * ItemSize - Content.Size / 2) * new Vector2(1, -1);
    }

    /// <summary>Moves the cells that have left the view at one end to the entries that enter it at the other.</summary>
    /// <param name="head">Towards later entries.</param>
    public void CheckItems(bool head)
    {
        // The sign of the way tells which end has to move, so at most one of the two calls in a
        // frame does any work.
        if (items is [] || FirstWanted() - items[0].index is var way && (head ? way <= 0 : way >= 0)) return;
        var first = items[0].index + way;
        // After a jump further than all the cells, each is moved just once.
        for (var left = Math.Min(Math.Abs(way), items.Count); left > 0; left--)
        {
            var item = head ? items[0] : items[^1];
            items.Remove(item);
            items.Insert(head ? items.Count : 0, item);
            // With 10 cells at 0 to 9 and a way of 3, the first three cells get 10, 11 and 12. On
            // the way back they get 2, 1 and 0, each put in front of the one before.
            Fill(item, head ? first + items.Count - left : first + left - 1);
        }
    }

    public void RefreshOnEdit() => SetDataProvider<int, ScrollListItem>(Enumerable.Range(0, ItemRenderer is null ? 0 : TestListSize));

    protected override void OnAwake()
    {
        // Direction and paging are copied only here, so writing them later does not reach the
        // view.
        var view = ScrollRect;
        view.Horizontal = Horizontal;
        view.Vertical = !Horizontal;
        view.Enabled = scrollAble;
        view.Pagable = Pagable;
        view.Inertia = !Pagable;
        // Cells that exist already mean that SizeContent has set the size.
        if (items is []) Content.Size = Transform.Size;
    }

    protected override void OnLateFrame()
    {
        CheckItems(head: true);
        CheckItems(head: false);
    }

    private void SizeContent()
    {
        var view = Transform.Size;
        var size = Vector2.Max(ItemSize * (Horizontal ? new Vector2(LineCount, Columns) : new Vector2(Columns, LineCount)), view);
        // With paging, each side grows to whole views, so content of 500 in a view of 200 becomes
        // 600 and the last page is full.
        Content.Size = size = Pagable ? Vector2.Round(size / view, MidpointRounding.ToPositiveInfinity) * view : size;
        // Shifts the content's centre so that the starting edges meet: vertical content of 500 in
        // a view of 200 goes to y = -150.
        var atStart = (size - view) / 2 * (Horizontal ? Vector2.UnitX : -Vector2.UnitY);
        Content.LocalPosition = MyTopOrDown == TopOrDown.Top ? atStart : -atStart;
        // Comes last, as it reads the page from the new size and position.
        ScrollRect.OnContentUpdate();
    }

    /// <summary>The first entry of the line at the view's edge; a line that only touches that edge still counts.</summary>
    private int FirstWanted()
    {
        // The length scrolled past the starting edge, 0 at the start.
        var passed = (Content.Size - Transform.Size)[Along] / 2 + Content.LocalPosition[Along] * (Horizontal ? -1 : 1);
        var line = (int)MathF.Ceiling(passed / ItemSize[Along]) - 1;
        // The upper bound keeps the last cell within the entries and need not begin a line.
        // SetDataProvider makes no more cells than entries, so the bound is not below 0, for which
        // Math.Clamp would throw.
        return Math.Clamp(line * Columns, 0, DataProvider.Count - items.Count);
    }

    private void Fill(ScrollListItem item, int index)
    {
        item.index = index;
        // A reused cell still has the state of its former entry.
        item.IsSelected = IsItemSelect(index);
        item.Data = DataProvider[index];
        SetItemPosition(item, index);
    }
}
