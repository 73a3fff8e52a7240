namespace Tessaroon.Client;

/// <summary>Owns the small pop-ups that are no windows: tips, floating messages and dialogs.</summary>
public sealed class TipManager : Singleton<TipManager>
{
    public void ShowErrorTip(string errorID, float tipHeight = 0, bool isKey = true) =>
        Toast.Show(isKey ? LanguageManager.Instance.GetLanguageText(errorID) : errorID);

    public void HideAllTips() { }

    public void HideWifiTips() { }

    public void WifiTips() { }

    public void WaitTips() { }

    public void HideWaitTips() { }

    public void Dialog(string title, string msg, string btn, Action? callBack, bool isClose) { }

    public void HideDialog() { }

    public void SystemDialog(string title, string msg, string btn, Action? callBack, bool isClose) { }

    public void HideSystemDialog() { }
}
