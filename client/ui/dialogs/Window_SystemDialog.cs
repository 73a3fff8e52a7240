namespace Tessaroon.Client;

/// <summary>A message from the server.</summary>
public sealed class Window_SystemDialog : DialogBox
{
    public override bool CanBeDismissed => true;

    public override void Dismiss() => TipManager.Instance.HideSystemDialog();
}
