namespace Tessaroon.Client;

/// <summary>What the windows that use an item share: its name and picture, a way out, and a button that works once.</summary>
public abstract class ItemWindow<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton close = null!;
    [Child("Image_Bg/Cell")] private readonly BagCell cell = null!;
    [Child("GameButton_Use")] private readonly GameButton use = null!;

    protected abstract int ItemId { get; }
    protected ConfItem? Item => ConfItem.Get(ItemId);

    protected override void bindingData()
    {
        close.Clicked += Close;
        use.Clicked += () =>
        {
            if (!IsOpen || !PayGuard.Passes()) return;
            if (Item is { } item) Use(item);
            else Close();
        };
    }

    protected abstract void Use(ConfItem item);

    protected void ShowItem(string info)
    {
        Say(GameText.Of(Item?.name), info);
        cell.Show(Item);
    }
}
