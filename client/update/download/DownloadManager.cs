namespace Tessaroon.Client;

/// <summary>Downloads files one at a time, in the order in which they were asked for.</summary>
public sealed class DownloadManager : Singleton<DownloadManager>, IDisposable
{
    private readonly Queue<DownloadTask> waitTaskQueue = [];
    private readonly NewDownloader downLoader = new();

    public DownloadTask Download(string url, string savePath)
    {
        var task = new DownloadTask { url = url, savePath = savePath };
        waitTaskQueue.Enqueue(task);
        return task;
    }

    public void Update()
    {
        if (downLoader.IsLoad) downLoader.OnUpdate();
        else if (waitTaskQueue.TryDequeue(out var task)) downLoader.Load(task);
    }

    /// <summary>The bytes that the running download has received.</summary>
    public long GetCurrentDownloadSize() => downLoader.DownloadedSize;

    [Uncalled]
    public float GetDownloadProgress(IEnumerable<string> fileList) =>
        fileList.Select(downLoader.GetProgress).FirstOrDefault(share => share > 0);

    public void Dispose() => downLoader.Close();
}
