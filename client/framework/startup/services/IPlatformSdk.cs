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
}
