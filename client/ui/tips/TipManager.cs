namespace Tessaroon.Client;

/// <summary>Owns the small pop-ups that are no windows: tips, floating messages and dialogs.</summary>
public sealed class TipManager : Singleton<TipManager>
{
    public void ShowErrorTip(string errorID, float tipHeight = 0, bool isKey = true) =>
        Toast.Show(isKey ? LanguageManager.Instance.GetLanguageText(errorID) : errorID);

    public void HideAllTips() { }

    public void HideWifiTips() { }
}
