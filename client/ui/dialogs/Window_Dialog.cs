namespace Tessaroon.Client;

/// <summary>The game's own blocking message, such as a lost connection.</summary>
public sealed class Window_Dialog : DialogBox
{
    public override bool CanBeDismissed => isClose;

    public override void Dismiss() => TipManager.Instance.HideDialog();
}
