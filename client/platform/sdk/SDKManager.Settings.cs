using System.Collections;

namespace Tessaroon.Client;

// The second way to the client settings, which a switch of the server can choose.
public sealed partial class SDKManager
{
    private HttpCall? settingsCall;

    public void StartGetClientSetting() => StartRoutine(
        GetClientSetting(GlobalConstants.GetUpdateUrl(), GameUpdateManager.UWRHandleSuccess, GameUpdateManager.UWRHandleFailed));

    public IEnumerator GetClientSetting(string url, Action<string> handleSuccess, Action<string> handleFail)
    {
        var call = settingsCall = Http.Send(this, new HttpRequest(url) { TotalTimeout = (int)GlobalConstants.GetHttpTimeOut() });
        yield return Wait.Until(() => call.IsDone);
        if (call.State == HttpState.Aborted) yield break;

        if (call.IsOk) handleSuccess(call.Text);
        else if (call.State != HttpState.Finished) handleFail(call.Error);
        else if (call.Status >= 400) handleFail($"HTTP/1.1 {call.Status}");
        else handleFail($"request responseCode is ==={call.Status}");
    }
}
