namespace Tessaroon.Client;

// Notifications that the device shows by itself while the game is away.
public sealed partial class SDKManager
{
    public string GetFCMToken() => Native.SDKFCMToken();

    public void LocalPushOnce(int id, int type, string title, string content, int delaySeconds) =>
        Native.SDKLocalPush(id, type, title, content, delaySeconds);

    public void CancelLocalPushOnce(int id) => Native.SDKCancelLocalPush(id);

    public void CancelAllLocalPushOnce() => Native.SDKCancelAllLocalPush();

    public void StartLocalPushEveryDay(int hour, int minutes, int type, string title, string content, int msgId) =>
        Native.SDKStartLocalPushEveryDay(hour, minutes, type, title, content, msgId);

    public void CancelLocalPushEveryDay(int msgId) => Native.SDKCancelLocalPushEveryDay(msgId);

    public void CancelAllLocalPushEveryDay(int msgId) => Native.SDKCancelAllLocalPushEveryDay(msgId);
}
