namespace Tessaroon.Client;

/// <summary>Shows the state of the connections with the game's windows and tips.</summary>
internal sealed class ConnectionView : IConnectionView
{
    private const string ButtonKey = "UI_Window_HeroLevelUpResult_04";

    private static TipManager Tips => TipManager.Instance;

    public bool IsOpen(int windowId) => WindowManager.IsOpen(windowId);

    public void ReturnTo(int windowId)
    {
        ScreenManager.HideAllScreen();
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.Reset_MainUI);
        UIFaceManager.Hide();
        WindowManager.HideAllWindow();

        // Within this frame: there is nothing else on the screen.
        WindowManager.Navigator.ShowWindowNow(windowId);
    }

    public void ShowDialog(string titleKey, string textKey, Action confirmed) =>
        Tips.Dialog(TextOf(titleKey), TextOf(textKey), TextOf(ButtonKey), confirmed, isClose: false);

    public void HideDialog() => Tips.HideDialog();

    public void HideAllTips()
    {
        TipManager.HideAllTips();
        Tips.HideDialog();
        Tips.HideSystemDialog();
        Tips.HideWifiTips();
        Tips.HideWaitTips();
    }

    public void SetNetworkTip(bool shown)
    {
        if (shown) Tips.WifiTips();
        else Tips.HideWifiTips();
    }

    public void SetWaiting(bool shown)
    {
        if (shown) Tips.WaitTips();
        else Tips.HideWaitTips();
    }

    public void ReportLost(int msgId)
    {
        // The queue of pop-ups asks for this reward by itself, the result of a fight is kept and sent again, and the lock on an opponent
        // runs out: the player has nothing to try again.
        if (msgId == MsgDef.CSGetInviteReward)
        {
            MessageQueueManager.Instance.RemoveMessage(MessageQueueType.Invite);
            MessageQueueManager.Instance.CheckMessageQueue(0);
        }
        else if (msgId is not (MsgDef.CSBattleResult or MsgDef.CSReleaseLock))
        {
            Tips.ShowErrorTip("request_lost");
        }
    }

    private static string TextOf(string key) => LanguageManager.Instance.GetLanguageText(key);
}
