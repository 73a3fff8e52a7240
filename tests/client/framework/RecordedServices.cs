using System.Collections;
using System.Runtime.CompilerServices;

namespace Tessaroon.Client.Tests;

/// <summary>Takes the place of all services of the shell and notes what is asked of them.</summary>
public sealed class RecordedServices : IConnections, IDownloads, IPlatformSdk
{
    public RecordedServices() =>
        (AppServices.Instance.Connections, AppServices.Instance.Downloads, AppServices.Instance.Sdk) = (this, this, this);

    public event Action? OnClientStartDownLoad { add { } remove { } }

    public List<string> Calls { get; } = [];

    /// <summary>The call of this name throws.</summary>
    public string? Failing { get; set; }

    public bool enableAutoDownLoad { get; set; }

    public void UpdateGameWait() => Note();
    public void UpdateChatWait() => Note();
    public void UpdateGame() => Note();
    public void UpdateChat() => Note();
    public void CheckConnect() => Note();
    public void ConnectNewChatServer() => Note();
    public void DisposeHandlers() => Note();
    public void DisposeGame() => Note();
    public void DisposeChat() => Note();
    public void Update() => Note("Downloads");
    public void InitFileList(string address, string version) => Note($"Fetch {address}");
    public void ReadLocalFileList(string address) => Note($"Read {address}");
    public IEnumerator DownLoadWork() => Array.Empty<object>().GetEnumerator();
    public void AutoSetQuality() => Note();
    public void SetLocalLanguage() => Note();
    public void SDKLogin() => Note();
    public void StartShowGameNotice() => Note();
    public void ClearNotifications() => Note();
    public void ScheduleNotifications() => Note();

    private void Note([CallerMemberName] string call = "")
    {
        Calls.Add(call);
        if (call == Failing) throw new InvalidOperationException(call);
    }
}
