/*
 * Load opens a draft beside the target and starts a request whose fragments go straight into it.
 * DownLoadCallBack publishes the finished draft, and each outcome ends in LoadComplete, which
 * cleans up and either marks the task for retry or ends it. OnUpdate must be called regularly,
 * since it starts the retries and notices stalls and oversized files.
 */
namespace Tessaroon.Client;

/// <summary>Streams one file to the disk, each attempt from its first byte. The file takes its name only when it is whole.</summary>
public sealed class NewDownloader
{
    /// <summary>No bundle is larger. A server that never stops sending must not fill the disk.</summary>
    private const long LargestFile = 256 << 20;

    private DownloadTask? task;
    private HttpCall? request;
    private FileStream? draft;
    private (long Bytes, float Time) lastProgress;

    /// <summary>A task runs, or waits for its next attempt.</summary>
    public bool IsLoad => task is not null;
    public long DownloadedSize => request?.Received ?? 0;

    /// <summary>In seconds: for the connection to stand, and then between any two bytes.</summary>
    private static float Patience => GameConstants.Single_Download_Overtime.Value;

    [Uncalled]
    public float GetProgress(string fileName) =>
        task?.url.Contains(fileName, StringComparison.Ordinal) == true ? request?.Progress ?? 0 : 0;

    public void Load(DownloadTask next)
    {
        task = next;
        next.state = DownloadState.Downloading;
        lastProgress = (0, Time.Unscaled);
        // A disk that refuses the draft uses up an attempt, just as a failed request does.
        if (!UpdateFiles.Try(next.savePath, () => draft = CreateDraft(next.savePath)))
        {
            LoadComplete(next, succeeded: false);
            return;
        }

        // Captured as a local, so a late fragment of an aborted attempt cannot land in the next
        // one's draft.
        var file = draft!;
        var wanted = StartRequests.ToContent(next.url) with { ConnectTimeout = Patience, TotalTimeout = 0 };
        request = Http.Send(Host.Current, wanted with { OnFragment = (_, fragment) => file.Write(fragment.Span) }, DownLoadCallBack);
        Log.Info($"downloadRequest========begin=={Path.GetFileName(next.savePath)}");
    }

    public void OnUpdate()
    {
        if (task is null) return;
        // Size is tested before progress, else a file that keeps growing would never meet the
        // limit of 268,435,456 bytes.
        if (task.state == DownloadState.Retry) Load(task);
        else if (DownloadedSize > LargestFile) Fail(task, "TooLong");
        else if (DownloadedSize != lastProgress.Bytes) lastProgress = (DownloadedSize, Time.Unscaled);
        else if (Time.Unscaled - lastProgress.Time > Patience) Fail(task, nameof(HttpState.TimedOut));
    }

    /// <summary>Breaks the attempt off and leaves nothing of it.</summary>
    public void Close()
    {
        request?.Abort();
        draft?.Dispose();
        if (draft is not null) CFileSytem.DeleteFile(draft.Name);
        request = null;
        draft = null;
    }

    private static FileStream CreateDraft(string savePath)
    {
        CFileSytem.CheckDirectory(savePath);
        return new(savePath + ".part", FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
    }

    private void DownLoadCallBack(HttpCall call)
    {
        // An attempt that Close has ended no longer matches request, so its late answer is
        // ignored.
        if (call != request || task is not { } running) return;
        if (call.IsOk) LoadComplete(running, UpdateFiles.Try(running.savePath, () => Publish(draft!, running.savePath)));
        else Fail(running, call.Failure);
    }

    private static void Publish(FileStream file, string savePath)
    {
        // The bytes are forced to the disk before the file gets its name, so that a crash does not
        // leave a named but incomplete file.
        file.Flush(flushToDisk: true);
        file.Dispose();
        SafeFile.Replace(savePath, file.Name);
        Log.Info($"download finished====={Path.GetFileName(savePath)}");
    }

    private void Fail(DownloadTask running, string reason)
    {
        EngineLog.Warning($"DownLoadCallBack----------originalRequest.State----{reason} url:{running.url}");
        LoadComplete(running, succeeded: false);
    }

    private void LoadComplete(DownloadTask running, bool succeeded)
    {
        Close();
        // With a limit of 3, the first two failures raise the count to 1 and 2 and retry; the
        // third finds 2 < 2 false and ends the task.
        if (!succeeded && running.downloadFailCount < GameConstants.Single_Download_retrytime.Value - 1)
        {
            running.downloadFailCount++;
            running.state = DownloadState.Retry;
            return;
        }

        running.state = succeeded ? DownloadState.Succeed : DownloadState.Fail;
        task = null;
    }
}
