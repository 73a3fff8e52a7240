/*
 * Passes the shell's calls on to the singletons that do the work, among them SDKManager,
 * CustomQualitySetting and LocalNotifactionManager, and looks each of them up at the call instead
 * of keeping it.
 */
namespace Tessaroon.Client;

/// <summary>Serves the shell with the platform's SDK and the grading of the device.</summary>
internal sealed class PlatformSdk : IPlatformSdk
{
    private static SDKManager Sdk => SDKManager.Instance;

    public void AutoSetQuality() => CustomQualitySetting.Instance.AutoSet();
    public void SetLocalLanguage() => Sdk.SetLocalLanguage();
    public void SDKLogin() => Sdk.SDKLogin();
    public void StartShowGameNotice() => Sdk.StartShowGameNotice();
    public void ClearNotifications() => LocalNotifactionManager.Instance.Clear();
    public void ScheduleNotifications() => LocalNotifactionManager.Instance.SetLocalNotifation();
    public bool CloseOwnWindow() => StandInPage.LeaveTop();
}
