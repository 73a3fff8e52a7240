namespace Tessaroon.Client;

/// <summary>What a player can do with the account as a whole.</summary>
public static class AccountActions
{
    /// <summary>Forgets the device's settings and leads back to the start window, which then offers the ways to log in.</summary>
    [DebugAction("Log out")]
    public static void LogOut()
    {
        Settings.Set(GlobalConstants.SDKFirstLogin, 0);
        SDKManager.IsLogout = true;
        NetConnectManager.Instance.SDkSwitchUserAndRestartGame(true);
    }

    [DebugAction("Bind an e-mail address")]
    public static void BindEmail() =>
        WindowManager.ShowWindow(WindowType.WINDOW_REGISTNFT, new Window_RegistNFT.Param(LoginBtnType.BindEmail));
}
