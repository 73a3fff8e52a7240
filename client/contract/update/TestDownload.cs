namespace Tessaroon.Client;

/// <summary>Put on any object, it tries the download queue with the client settings and logs how that ended.</summary>
public sealed class TestDownload : Component
{
    private const int FramesBetweenLooks = 30;

    private DownloadTask? task;

    protected override void OnStart() =>
        task = DownloadManager.Instance.Download(GlobalConstants.GetUpdateUrl(), Path.Combine(Host.Current.DataFolder, "test-download"));

    protected override void OnFrame()
    {
        if (Time.FrameCount % FramesBetweenLooks != 0 || task is not { HasEnded: true }) return;
        Log.Error(task.state == DownloadState.Fail ? "下载失败" : "下载成功");
        task = null;
    }
}
