namespace Tessaroon.Client;

/// <summary>A list of rows of any length that keeps only those near the view. The content's children are its row templates.</summary>
public sealed partial class RecyclingList : AxisScrollView
{
    /// <summary>As a count: the list ends where the provider first answers with no row.</summary>
    public const int UnknownCount = -1;

    /// <summary>Rows are measured when they are shown, which moves a jump's goal; a few rounds always reach it.</summary>
    private const int JumpRounds = 32;

    private Func<RecyclingList, int, RecyclingItem?>? provider;

    /// <summary>The gap between two rows.</summary>
    public float Spacing { get; set; }

    /// <summary>The room before the first row and after the last.</summary>
    public float Padding { get; set; }

    /// <summary>How far beyond the view rows are made.</summary>
    public float CreateDistance { get; set; } = 300;

    /// <summary>How far beyond the view rows are kept.</summary>
    public float RecycleDistance { get; set; } = 400;

    /// <summary>Switched off, finger and wheel go to the list around this one; jumps still work.</summary>
    public bool Scrolls { get; set; } = true;

    /// <summary>As it was set, so it may be <see cref="UnknownCount"/>.</summary>
    public int Count { get; private set; }

    public bool IsInitialised => provider is not null;
    public float ContentSize => lengths.Count == 0 ? 0 : (float)lengths.Total - Spacing + 2 * Padding;
    [Uncalled] public bool IsAtEnd => Position >= LastPosition - 1;

    /// <summary>In the order of their indices.</summary>
    public IReadOnlyList<RecyclingItem> ShownItems => shown;

    private float LastPosition => Math.Max(ContentSize - ViewSize, 0);

    /// <param name="itemByIndex">Takes a row with <see cref="NewItem"/>, fills it and, if need be, sets its size.</param>
    public void Init(int count, Func<RecyclingList, int, RecyclingItem?> itemByIndex)
    {
        AskFrom(itemByIndex);
        SetCount(count);
    }

    /// <summary>For rows that are all of one template: shows one for each item.</summary>
    /// <param name="fill">Gets the item and its index.</param>
    /// <param name="fromTop">Otherwise the list stays where it is.</param>
    public void Show<TItem, TRow>(
        IReadOnlyList<TItem> items, Action<TRow, TItem, int> fill, bool fromTop = true, string template = "Item") where TRow : Component
    {
        AskFrom((_, index) =>
        {
            if (index >= items.Count) return null;
            var row = NewItem(template);
            fill(row.Get<TRow>()!, items[index], index);
            return row;
        });
        SetCount(items.Count, fromTop);
    }

    /// <summary>A row template that is no child of the content, such as a loaded one.</summary>
    public void AddTemplate(string name, SceneObject template)
    {
        pool.Add(name, template);
        if (guess == 0) guess = Along(template.Transform.Size);
    }

    /// <summary>For the provider: an idle row of that template, or a new one.</summary>
    public RecyclingItem NewItem(string templateName = "Item")
    {
        taken = pool.Take(templateName, Content!);
        taken.Index = asked;
        return taken;
    }

    /// <summary>Asks anew for all shown rows. Without a reset the row at the start of the view stays where it is.</summary>
    public void SetCount(int count, bool resetPosition = true)
    {
        Count = Math.Max(count, UnknownCount);
        if (provider is null) return;

        var wasInside = Position <= LastPosition;
        ReturnAll();
        if (resetPosition) lengths.Resize(0, 0);
        var rows = Count == UnknownCount ? lengths.Count + 1 : Count;
        var shrinks = rows < lengths.Count;
        lengths.Resize(rows, Guess);
        endIsKnown = Count != UnknownCount;

        if (resetPosition)
        {
            MoveTo(0);
            return;
        }

        Fill();
        if ((wasInside || shrinks) && Position > LastPosition) MoveTo(lengths.Count);
    }

    /// <summary>Asks the provider again for every shown row.</summary>
    public void RefreshShown() => SetCount(Count, resetPosition: false);

    /// <summary>Asks the provider again for one row, if it is shown.</summary>
    public void Refresh(int index)
    {
        if (GetShown(index) is not { } old) return;
        var place = index - shown[0].Index;
        pool.Return(old);
        if (Ask(index) is { } item)
        {
            shown[place] = item;
            Fill();
            return;
        }

        shown.RemoveAt(place);
        RefreshShown();
    }

    public RecyclingItem? GetShown(int index) =>
        shown.Count > 0 && index >= shown[0].Index && index <= shown[^1].Index ? shown[index - shown[0].Index] : null;

    /// <summary>Puts a row that far from the start of the view, as far as the ends allow. The count as index means the end.</summary>
    public void MoveTo(int index, float offset = 0)
    {
        if (provider is null) return;
        StopMovement();
        snapGoal = null;
        if (!endIsKnown && index >= lengths.Count) lengths.Resize(index + 1, Guess);
        Reach(index, offset, centred: false);
    }

    public override bool WantsDrag(PointerEvent pointer) => Scrolls && base.WantsDrag(pointer);

    public override void OnBeginDrag(PointerEvent pointer)
    {
        if (!Scrolls) return;
        snapGoal = null;
        base.OnBeginDrag(pointer);
    }

    public override void OnScroll(PointerEvent pointer)
    {
        if (!Scrolls) Pointer.Send(Transform.Parent?.SceneObject.GetAbove<ScrollView>()?.SceneObject, PointerEventKind.Scroll, pointer);
        else if (Snaps) Turn(pointer.Wheel.X - pointer.Wheel.Y);
        else base.OnScroll(pointer);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (provider is null || !Content.IsAlive) return;
        if (Snaps) StepSnap(Time.UnscaledDelta);
        Fill();
        if (Snaps) UpdateSnap();
    }

    private void AskFrom(Func<RecyclingList, int, RecyclingItem?> itemByIndex)
    {
        if (Content is null) throw new InvalidOperationException($"{this} has no content");
        if (provider is null) PrepareContent(Content);
        provider = itemByIndex;
    }

    private void Reach(int index, float offset, bool centred)
    {
        for (var round = 0; round < JumpRounds; round++)
        {
            var way = Goal() - Position;
            if (round > 0 && MathF.Abs(way) < 0.01f) break;
            Advance(way);
            Fill();
        }

        float Goal()
        {
            if (index >= lengths.Count) return LastPosition;
            var row = Math.Max(index, 0);
            return centred ? CentredPosition(row) : Math.Clamp(lengths.StartOf(row) - offset, 0, LastPosition);
        }
    }
}
