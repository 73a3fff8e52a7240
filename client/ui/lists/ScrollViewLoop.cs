namespace Tessaroon.Client;

/// <summary>A list or grid of equal cells: the content's children move from one end to the other and are filled for their index.</summary>
public sealed class ScrollViewLoop : AxisScrollView
{
    private const int SpareRows = 2;

    private readonly List<SceneObject> cells = [];

    /// <summary>Also called for cells at or beyond <see cref="MaxCount"/>, which the owner hides.</summary>
    public Action<int, SceneObject>? OnUpdateItem { get; set; }

    public float Spacing { get; set; }
    public Vector2 ChildSize { get; set; }
    public int GroupSize { get; set => field = Math.Max(value, 1); } = 1;
    public int MaxCount { get; set; } = 20;
    public bool LoopState { get; set; } = true;

    /// <summary>Shows the place in the whole list.</summary>
    [NotCopied]
    public ScrollBar? NewScrollbar
    {
        get => Horizontal ? HorizontalBar : VerticalBar;
        set => (HorizontalBar, VerticalBar) = Horizontal ? (value, VerticalBar) : (HorizontalBar, value);
    }

    /// <summary>The row of the first cell.</summary>
    public int UpIndex { get; private set; }

    /// <summary>The row of the last cell.</summary>
    public int botomIndex => UpIndex + Math.Max(cells.Count - 1, 0) / GroupSize;

    private float Pitch => Along(ChildSize) + Spacing;
    private bool Loops => LoopState && Pitch > 0 && cells.Count > 0;
    private int HighestUpIndex => MaxCount > cells.Count ? (MaxCount - 1 - cells.Count) / GroupSize + 1 : 0;

    /// <summary>Includes the rows that have no cell, so that finger, wheel and bar only meet the ends of the whole list.</summary>
    protected override Rect Range
    {
        get
        {
            var range = base.Range;
            if (!Loops) return range;
            var before = Forward * (-UpIndex * Pitch);
            var after = Forward * (Math.Max(HighestUpIndex - UpIndex, 0) * Pitch);
            return new(range.Min + Vector2.Min(before, after), range.Max + Vector2.Max(before, after));
        }
    }

    public float GetCouldMoveSize() => Pitch * ((MaxCount + GroupSize - 1) / GroupSize) - ViewSize;

    /// <summary>Copies a cell until the content holds a screenful and two spare rows, or one for each item.</summary>
    public void CreateCells(SceneObject template)
    {
        if (Content is null || Pitch <= 0) return;
        var wanted = Math.Min(MaxCount, ((int)MathF.Ceiling(ViewSize / Pitch) + SpareRows) * GroupSize);
        while (Content.ChildCount < wanted) template.Copy(Content).Active = true;
    }

    /// <summary>Takes the content's children as cells and fills them, from the row of the given item if there are rows enough.</summary>
    public void InitScrollView(int initIndex = 0, bool forceIndex = false, bool startTop = false)
    {
        if (Content is null) return;
        var row = Math.Max(initIndex, 0) / GroupSize;
        var keepsPlace = !forceIndex && row > UpIndex && row < botomIndex;

        TakeCells();
        UpIndex = Math.Min(keepsPlace ? UpIndex : row, HighestUpIndex);
        RefreshList();

        var startsAtRow = !keepsPlace && MaxCount > cells.Count && NewScrollbar is not null;
        if (!startsAtRow && !(startTop && UpIndex == 0)) return;
        StopMovement();
        Advance(-Position);
    }

    /// <summary>Takes the content's children as cells and fills them, while the list stays where it is.</summary>
    public void Refill()
    {
        if (Content is null) return;
        TakeCells();
        if (UpIndex > HighestUpIndex)
        {
            // The list has become shorter. What is in sight stays there, unless it was the end.
            var place = Math.Min(UpIndex * Pitch + Position, Math.Max(GetCouldMoveSize(), 0));
            UpIndex = HighestUpIndex;
            Advance(place - UpIndex * Pitch - Position);
        }

        RefreshList();
    }

    public void RefreshList()
    {
        for (var place = 0; place < cells.Count; place++) Fill(place);
    }

    public void ClearData()
    {
        UpIndex = 0;
        StopMovement();
        SetContentPosition(default);
    }

    [Uncalled]
    public void ResetScrollPosition() => Content?.AnchoredPosition = default;

    public void ChangePosition(float space) => Advance(space);

    public override void OnBeginDrag(PointerEvent pointer)
    {
        if (!GuideManager.Instance.IsGuide) base.OnBeginDrag(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (!GuideManager.Instance.IsGuide) base.OnDrag(pointer);
    }

    public override void OnScroll(PointerEvent pointer)
    {
        if (!GuideManager.Instance.IsGuide) base.OnScroll(pointer);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (!Loops || !Content.IsAlive) return;

        var wanted = Math.Clamp(UpIndex + (int)MathF.Floor(Position / Pitch), 0, Math.Max(HighestUpIndex, UpIndex));
        Advance((UpIndex - wanted) * Pitch);
        if (Math.Abs(wanted - UpIndex) * GroupSize >= cells.Count)
        {
            UpIndex = wanted;
            for (var place = 0; place < cells.Count; place++) Reuse(place, place);
        }

        while (UpIndex < wanted) Recycle(1);
        while (UpIndex > wanted) Recycle(-1);
    }

    protected override void OnDestroy()
    {
        foreach (var cell in cells) cell.DestroyNow();
        cells.Clear();
    }

    private void TakeCells()
    {
        cells.Clear();
        foreach (var child in Content!.Children) cells.Add(child.SceneObject);
    }

    private void Recycle(int direction)
    {
        UpIndex += direction;
        var last = cells.Count - 1;
        for (var left = GroupSize - 1; left >= 0; left--)
        {
            if (direction > 0) Reuse(0, last, last - left);
            else Reuse(last, 0, left);
        }
    }

    private void Reuse(int from, int to, int? finalPlace = null)
    {
        var cell = cells[from];
        if (!cell.IsAlive) return;
        cell.Active = false;
        cells.RemoveAt(from);
        cells.Insert(to, cell);
        cell.Transform.SiblingIndex = to;
        cell.Active = true;
        OnUpdateItem.Raise(UpIndex * GroupSize + (finalPlace ?? to), cell);
    }

    private void Fill(int place)
    {
        if (cells[place].IsAlive) OnUpdateItem.Raise(UpIndex * GroupSize + place, cells[place]);
    }
}
