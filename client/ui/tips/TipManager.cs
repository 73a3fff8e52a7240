namespace Tessaroon.Client;

/// <summary>Owns the small pop-ups that are no windows: tips, floating messages and dialogs.</summary>
public sealed class TipManager : Singleton<TipManager>
{
    public void HideAllTips() { }

    public void HideWifiTips() { }
}
