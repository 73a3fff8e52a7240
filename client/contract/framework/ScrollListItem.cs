namespace Tessaroon.Client;

/// <summary>One cell of a <see cref="ScrollList"/>, which shows one entry after another as the list moves.</summary>
public class ScrollListItem : UIView
{
    public ScrollList? Owner { get; set; }
    public Button? Button { get; private set; }
    public int index { get; set; } = -1;

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            OnSelect();
        }
    }

    public override void Show(Transform? parent)
    {
        // A cell has the size of its template, not the width of the screen that other views are scaled to.
        LocalScale = Vector2.One;
        base.Show(parent);
        if (ViewRoot is null || Button.IsAlive) return;
        Button = ViewRoot.GetOrAdd<Button>();
        Button.ShowsState = false;
        Button.Clicked += OnClick;
    }

    protected virtual void OnSelect()
    {
    }

    /// <summary>Only for a change by the player's own tap.</summary>
    protected virtual void OnTotalSelect()
    {
    }

    private void OnClick()
    {
        if (Owner is null || (!IsSelected && Owner.SelectedIndices.Count >= Owner.MultipleSelectMaxNum)) return;
        IsSelected = !IsSelected;
        OnTotalSelect();
        Owner.ReportClick(this);
        FindChildComponent<Button>("Skin")?.TakeFocus();
    }
}
