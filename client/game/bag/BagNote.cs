namespace Tessaroon.Client;

/// <summary>Says what the chosen item is for and offers its use. It hangs below the cell, and in the lower half it stands on it.</summary>
public sealed class BagNote : Component
{
    private const float Gap = 15, ArrowOverlap = 7, Slack = 24, StartScale = 0.92f, PopSeconds = 0.15f;

    [Child("Arrow")] private readonly Transform arrow = null!;
    [Child("Name")] private readonly Text title = null!;
    [Child("Stars")] private readonly SceneObject[] stars = null!;
    [Child("Words")] private readonly Text words = null!;
    [Child("Remark")] private readonly Text remark = null!;
    [Child("Use")] private readonly GameButton use = null!;

    private BagCell? cell;
    private ConfItem? row;
    private float cellHeight;

    /// <summary>Its cell has scrolled away from it.</summary>
    public event Action? Left;

    private Rect CellBounds => cell!.Transform.BoundsIn(Transform.Parent!);

    /// <param name="chosen">None closes it.</param>
    /// <param name="page">What the cell is seen in.</param>
    public void Show(BagCell? chosen, Transform page)
    {
        var before = row;
        (cell, row) = (chosen, chosen?.Item?.ConfItem);
        SceneObject.Active = row is not null;
        if (row is null) return;

        Write(row, chosen!.Item!.Num);
        Place(page.BoundsIn(Transform.Parent!));
        if (row != before) Transform.ScaleTo(1, PopSeconds).From(new(StartScale)).Unscaled();
    }

    public void CloseIfLeft()
    {
        if (row is not null && Math.Abs(CellBounds.Centre.Y - cellHeight) > Slack) Left.Raise();
    }

    protected override void OnAwake()
    {
        SceneObject.Bind(this);
        use.Clicked += () => ItemUse.Offer(row!);
    }

    private void Write(ConfItem item, int count)
    {
        (title.Value, words.Value) = (CommonUtil.TextOf(item.name), CommonUtil.TextOf(item.des));
        var (hint, owned) = (CommonUtil.TextOf(item.tips), CommonUtil.TextOf("main_amount", AmountText.Whole(count)));
        remark.Value = words.Value.Contains(hint) ? owned : $"{hint}\n{owned}";
        foreach (var (index, star) in stars.Index()) star.Find("On")!.Active = index < item.star;
        use.SceneObject.Active = ItemUse.IsOffered(item);
    }

    private void Place(Rect page)
    {
        var target = CellBounds;
        cellHeight = target.Centre.Y;
        var hangs = cellHeight > page.Centre.Y;
        Transform.Pivot = new(0.5f, hangs ? 1 : 0);
        Transform.LocalPosition = new(page.Centre.X, hangs ? target.Min.Y - Gap : target.Max.Y + Gap);
        arrow.LocalPosition = new(target.Centre.X - page.Centre.X, hangs ? -ArrowOverlap : ArrowOverlap);
        arrow.Scale = new(1, hangs ? -1 : 1);
    }
}
