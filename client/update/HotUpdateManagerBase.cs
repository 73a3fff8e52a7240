using System.Collections;

namespace Tessaroon.Client;

/// <summary>Keeps a set of files level with a list on the content server. A derived class says where they are, there and here.</summary>
public abstract class HotUpdateManagerBase<T> : Singleton<T> where T : HotUpdateManagerBase<T>, new()
{
    private const float SecondsBetweenPasses = 1;

    private OrderedDictionary<string, FileLists.Entry> remote = [];
    private Dictionary<string, FileLists.Entry> local = [];
    private Action? updateCompleteCallback;
    private long verifiedSize;

    /// <summary>The local list of the files that were downloaded and found good.</summary>
    public abstract string UpdateToLocalFileListPath { get; }
    public abstract string RemoteFileListUrl { get; }

    public int DownloadedCount { get; private set; }
    public int DownloadSumCount { get; private set; }
    public long DownloadSumSize { get; private set; }
    public long DownloadedSize => Math.Min(verifiedSize + DownloadManager.Instance.GetCurrentDownloadSize(), DownloadSumSize);
    [Uncalled] public float DownloadProgress => DownloadSumCount < 1 ? 0 : (float)DownloadedCount / DownloadSumCount;
    public float DownloadSizeProgress => DownloadSumSize < 1 ? 0 : (float)DownloadedSize / DownloadSumSize;

    /// <summary>The content server, with its closing slash.</summary>
    protected string DownloadServer => GlobalConstants.GetAssetUrl();

    /// <summary>The files to fetch, in order.</summary>
    protected List<string> downloadList { get; } = [];

    public abstract string DownloadUrl(string fileName);

    /// <exception cref="InvalidDataException">The name, which comes from the server, is not one of this set.</exception>
    public abstract string GetPersistentPath(string fileName);

    /// <summary>Calls back when every listed file is here. While a run is under way, only the callback is replaced.</summary>
    public void StartUpdate(Action updateCompleteCallback)
    {
        var isRunning = this.updateCompleteCallback is not null;
        this.updateCompleteCallback = updateCompleteCallback;
        if (isRunning) return;
        DataCollectionManager.Record(FlowStep.UpdateStarted);
        local = FileLists.ReadLocal(UpdateToLocalFileListPath);
        UpdateServerFileList(attempt: 1);
    }

    /// <summary>Deletes a download that is no longer what it was when it arrived, so that the next update fetches it again.</summary>
    public bool ForgetIfDamaged(string fileName)
    {
        var held = FileLists.ReadLocal(UpdateToLocalFileListPath);
        if (!held.Remove(fileName, out var entry) || Md5Util.Md5SumFile(GetPersistentPath(fileName)) == entry.Md5) return false;
        CFileSytem.DeleteFile(GetPersistentPath(fileName));
        FileLists.WriteLocal(UpdateToLocalFileListPath, held);
        return true;
    }

    /// <summary>Deletes the downloads that the server no longer lists as they are, so that the packaged copies hold again.</summary>
    protected virtual void CheckRollbackRes()
    {
        var stale = local.Where(file => remote.GetValueOrDefault(file.Key)?.Md5 != file.Value.Md5).ToList();
        foreach (var (name, _) in stale)
        {
            if (IsOfThisSet(name)) CFileSytem.DeleteFile(GetPersistentPath(name));
            local.Remove(name);
        }

        if (stale.Count > 0) FileLists.WriteLocal(UpdateToLocalFileListPath, local);
    }

    protected virtual void UpdateFile()
    {
        downloadList.AddRange([.. remote.Keys.Except(downloadList).Where(name => !local.ContainsKey(name))]);
        DownloadSumCount = downloadList.Count;
        DownloadSumSize = downloadList.Sum(name => remote.GetValueOrDefault(name)?.Size ?? 0);
        AppEngine.Instance.StartRoutine(DownLoadWork());
    }

    /// <summary>Judges a download by the sum in the list.</summary>
    protected virtual bool IsSound(string fileName, string path)
    {
        if (Md5Util.Md5SumFile(path) == remote.GetValueOrDefault(fileName)?.Md5) return true;
        Log.Error($"Download File MD5 not match,fileName =={fileName}");
        return false;
    }

    private void UpdateServerFileList(int attempt)
    {
        DownloadedCount = 0;
        DownloadSumCount = 0;
        verifiedSize = 0;
        DownloadSumSize = 0;
        Log.Info(" [ResourcesUpdateManager] CheckUpdate===========begin=");
        Http.Send(this, StartRequests.ToContent(RemoteFileListUrl), call => UpdateCallBack(call, attempt));
    }

    private void UpdateCallBack(HttpCall call, int attempt)
    {
        if (!call.IsOk) EngineLog.Warning($"[ResourcesUpdateManager] UpdateCallBack========={call.Failure}");
        if (call.IsOk && ParseServerFileList(call.Text))
        {
            downloadList.Clear();
            CheckRollbackRes();
            UpdateFile();
        }
        else if (attempt < StartRequests.Attempts)
        {
            UpdateServerFileList(attempt + 1);
        }
        else
        {
            AskPlayer(call.IsOk ? StartDialogs.Unreadable : StartDialogs.NoAnswer);
        }
    }

    /// <summary>Going on starts with the list, because the server may have changed its files meanwhile.</summary>
    private void AskPlayer(string messageKey) => StartDialogs.Retry(GameText.Of(messageKey), () => UpdateServerFileList(attempt: 1));

    private bool ParseServerFileList(string text)
    {
        try
        {
            // Some other file in the server's folder, an editor's backup for instance, must not keep everybody out.
            var listed = FileLists.ParseRemote(text);
            remote = new(listed.Where(file => IsOfThisSet(file.Key)));
            return remote.Count > 0 || listed.Count == 0;
        }
        catch (InvalidDataException exception)
        {
            EngineLog.Warning($"ParseServerFileList error: {exception.Message}");
            return false;
        }
    }

    private bool IsOfThisSet(string fileName)
    {
        try
        {
            _ = GetPersistentPath(fileName);
            return true;
        }
        catch (InvalidDataException exception)
        {
            EngineLog.Warning(exception.Message);
            return false;
        }
    }

    private IEnumerator DownLoadWork()
    {
        for (var pass = 1; ; pass++)
        {
            var lostInARow = 0;
            foreach (var name in downloadList.ToArray())
            {
                var task = DownloadManager.Instance.Download(DownloadUrl(name), GetPersistentPath(name) + UpdateFiles.Unchecked);
                yield return Wait.Until(() => task.HasEnded);
                lostInARow = task.state == DownloadState.Fail ? lostInARow + 1 : 0;
                if (lostInARow == 0 && Keep(name, task.savePath)) downloadList.Remove(name);
                if (lostInARow == StartRequests.Attempts) break;
            }

            if (downloadList.Count == 0) break;

            // A server that has gone is not asked for each of a few hundred files.
            if (pass == StartRequests.Attempts || lostInARow == StartRequests.Attempts)
            {
                AskPlayer(StartDialogs.DownloadFailed);
                yield break;
            }

            DataCollectionManager.Record(FlowStep.UpdateRepeated);
            yield return Wait.UnscaledSeconds(SecondsBetweenPasses);
        }

        (var complete, updateCompleteCallback) = (updateCompleteCallback, null);
        EventHelper.Do(complete);
    }

    private bool Keep(string name, string download)
    {
        if (!IsSound(name, download) || !UpdateFiles.Try(download, () => SafeFile.Replace(GetPersistentPath(name), download)))
        {
            CFileSytem.DeleteFile(download);
            return false;
        }

        DownloadedCount++;
        if (!remote.TryGetValue(name, out var entry)) return true;
        local[name] = entry;
        verifiedSize = verifiedSize + entry.Size;
        FileLists.WriteLocal(UpdateToLocalFileListPath, local);
        return true;
    }
}
