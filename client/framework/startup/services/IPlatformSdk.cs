namespace Tessaroon.Client;

/// <summary>What the shell asks of the platform: login, language, notice, quality level and local notifications.</summary>
public interface IPlatformSdk
{
    void AutoSetQuality();

    void SetLocalLanguage();

    void SDKLogin();

    void StartShowGameNotice();

    void ClearNotifications();

    void ScheduleNotifications();

    /// <summary>The platform's own windows lie above the game's, so the back key reaches them first. False if none is open.</summary>
    bool CloseOwnWindow() => false;

    /// <summary>Whether the screen has a cut-out.</summary>
    bool IsDriftScreen() => false;

    /// <summary>What the cut-out takes from the top and the bottom, in canvas units.</summary>
    string SafeArea() => "110&64";
}
