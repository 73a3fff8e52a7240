namespace Tessaroon.Engine;

/// <summary>A widget that is tapped.</summary>
public class Button : Selectable, IClickReceiver
{
    public event Action? Clicked;

    public virtual void OnPointerClick(PointerEvent pointer) => Click();

    /// <summary>Acts as a tap does: not at all while it is locked or switched off.</summary>
    public virtual void Click()
    {
        if (IsUsable) RaiseClicked();
    }

    /// <summary>For a row of a list that is filled anew.</summary>
    public void ClearListeners() => Clicked = null;

    protected void RaiseClicked() => Clicked.Raise();
}
