namespace Tessaroon.Client;

/// <summary>Says what the chosen item is for and offers its use. It hangs in the row of its cell, which grows to make room.</summary>
public sealed class BagNote : Component
{
    /// <summary>How many rows of cells it pushes away.</summary>
    public const int Rows = 2;

    private const float ArrowOverlap = 7, WidthBesideButton = 590;

    [Child("Arrow")] private readonly Transform arrow = null!;
    [Child("Name")] private readonly Text title = null!;
    [Child("Stars/*/On")] private readonly SceneObject[] stars = null!;
    [Child("Words")] private readonly Text words = null!;
    [Child("Remark")] private readonly Text remark = null!;
    [Child("Use")] private readonly GameButton use = null!;

    private ConfItem? row;

    public void Show(BagCell cell)
    {
        if (cell.Item is not { ConfItem: { } item } stack) return;
        row = item;
        Transform.SetParent(cell.Transform.Parent);
        Transform.Place(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0), default, Transform.Size);
        SceneObject.Active = true;
        Write(item, stack.Num);
        arrow.LocalPosition = new(cell.Transform.LocalPosition.X, Transform.Height - ArrowOverlap);
    }

    protected override void OnAwake() => use.Clicked += () => ItemUse.Offer(row!);

    private void Write(ConfItem item, int count)
    {
        title.Value = GameText.Of(item.name);
        words.Value = GameText.Of(item.des);
        var hint = GameText.Of(item.tips);
        var owned = GameText.Of("main_amount", NumHelper.ToExactString(count));
        remark.Value = words.Value.Contains(hint) ? owned : $"{hint}\n{owned}";
        stars.ShowFirst(item.star);
        use.SceneObject.Active = ItemUse.IsOffered(item);
        remark.Transform.Width = use.SceneObject.Active ? WidthBesideButton : words.Transform.Width;
    }
}
