namespace Tessaroon.Client;

// Notifications that the device shows by itself while the game is away.
public sealed partial class SDKManager
{
    public void LocalPushOnce(int id, int type, string title, string content, int delaySeconds) =>
        Native.SDKLocalPush(id, type, title, content, delaySeconds);

    public void CancelLocalPushOnce(int id) => Native.SDKCancelLocalPush(id);

    public void CancelAllLocalPushOnce() => Native.SDKCancelAllLocalPush();
}
