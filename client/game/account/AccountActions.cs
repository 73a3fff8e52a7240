namespace Tessaroon.Client;

/// <summary>What a player can do with the account as a whole.</summary>
public static class AccountActions
{
    /// <summary>Nothing but this device leads back to the player's city.</summary>
    public static bool IsGuest => PlayerModel.Instance is { isSubAccount: false } player
        && new[] { player.UserEmail, player.FBName, player.GoogleName, player.GameCenterName }.All(string.IsNullOrEmpty);

    /// <summary>A guest is warned first.</summary>
    public static void AskToLogOut()
    {
        if (!IsGuest)
        {
            LogOut();
            return;
        }

        Window_RedTwiceNotarizeScript.Ask(
            GameText.Of("setting_log_out"), GameText.Of("log_out_guest"), LogOut, "setting_log_out", "log_out_stay");
    }

    /// <summary>Forgets the device's settings and leads back to the start window, which then offers the ways to log in.</summary>
    [DebugAction("Log out")]
    public static void LogOut()
    {
        NetConnectManager.Instance.SDkSwitchUserAndRestartGame(true);

        // The switch has emptied the settings.
        SDKManager.IsLogout = true;
    }

    [DebugAction("Bind an e-mail address")]
    public static void BindEmail() =>
        WindowManager.ShowWindow(WindowType.WINDOW_REGISTNFT, new Window_RegistNFT.Param(LoginBtnType.BindEmail));

    /// <summary>Shows nothing: the settings offer it, and nobody is interrupted for it.</summary>
    [PopUp(MessageQueueType.BindAccount)]
    private static void RemindToBind()
    {
    }
}
