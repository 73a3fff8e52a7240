using System.Collections;

namespace Tessaroon.Client;

// One bundle at a time: first those that somebody waits for, then, if that is allowed, the rest.
public sealed partial class RemoteResourcesManager
{
    public const int maxRetryCnt = 3;

    private readonly Dictionary<string, DownLoadRequest> _downloadRequest = [];
    private readonly LinkedList<string> _filesToDownLoad = [];
    private Queue<string> _filesNeedDownLoad = [];
    private bool exit;
    private bool isWorking;

    /// <summary>Whether bundles that nobody waits for are fetched in the background.</summary>
    public bool enableAutoDownLoad { get; set; }

    /// <summary>Null for an asset that is not listed. All who ask while it is on its way get the same request.</summary>
    public DownLoadRequest? DownLoadFile(string relativeFile, string assetName, Type assetType, AssetLoadedEvents msg)
    {
        if (AssetNameToRemoteFile(assetName) is not { } remoteFile) return null;
        if (_downloadRequest.TryGetValue(remoteFile, out var pending)) return pending;

        var request = new DownLoadRequest(assetName, relativeFile, remoteFile, assetType, msg);
        foreach (var bundle in list._remoteFileToDepABs[remoteFile].Where(bundle => !SingleRemoteAbFileIsInLocal(bundle)))
        {
            request.m_fileToDownLoad.Add(bundle);
            _filesToDownLoad.AddFirst(bundle);
        }

        if (request.m_fileToDownLoad.Count == 0) request.m_state = DownloadState.Succeed;
        else _downloadRequest[remoteFile] = request;
        return request;
    }

    /// <summary>Runs until <see cref="Release"/>. Started a second time, it leaves the work to the first.</summary>
    public IEnumerator DownLoadWork()
    {
        if (isWorking) yield break;
        isWorking = true;
        try
        {
            while (!exit)
            {
                while (_filesToDownLoad.First?.Value is { } bundle)
                {
                    _filesToDownLoad.RemoveFirst();
                    if (!SingleRemoteAbFileIsInLocal(bundle)) yield return Fetch(bundle);
                    Tell(bundle, SingleRemoteAbFileIsInLocal(bundle));
                }

                if (enableAutoDownLoad && _filesNeedDownLoad.TryDequeue(out var next)) _filesToDownLoad.AddLast(next);
                yield return Wait.EndOfFrame;
            }
        }
        finally
        {
            isWorking = false;
        }
    }

    private IEnumerator Fetch(string bundle)
    {
        if (!list._remoteABFileToMd5.TryGetValue(bundle, out var md5)) yield break;
        var path = PathOf(bundle);
        for (var retries = 0; retries <= maxRetryCnt; retries++)
        {
            var task = DownloadManager.Instance.Download(_downLoadServerAddr + bundle, path + UpdateFiles.Unchecked);
            yield return Wait.Until(() => task.HasEnded);
            if (task.state == DownloadState.Fail) yield break;
            if (Md5Util.Md5SumFile(task.savePath) == md5)
            {
                if (UpdateFiles.Try(path, () => SafeFile.Replace(path, task.savePath))) UpdateLocalFileList(bundle, md5);
                yield break;
            }

            Log.Warn($"{path} MD5 is not match filelist， do download again");
            CFileSytem.DeleteFile(task.savePath);
        }

        Log.Error($"{path} MD5 is not match filelist, over max retry times");
    }

    private void Tell(string bundle, bool hasArrived)
    {
        foreach (var request in _downloadRequest.Values.Where(request => request.m_fileToDownLoad.Contains(bundle)).ToList())
        {
            if (hasArrived) request.m_fileToDownLoad.Remove(bundle);
            if (hasArrived && request.m_fileToDownLoad.Count > 0) continue;
            request.m_state = hasArrived ? DownloadState.Succeed : DownloadState.Fail;
            _downloadRequest.Remove(request.m_remoteFile);
        }
    }

    /// <summary>The download of all bundles of one remote file.</summary>
    public sealed class DownLoadRequest(string assetName, string relativeFile, string remoteFile, Type assetType, AssetLoadedEvents msg)
    {
        [Uncalled] public string m_assetName => assetName;
        public string m_relativeFile => relativeFile;
        public string m_remoteFile => remoteFile;
        [Uncalled] public Type m_assetType => assetType;

        /// <summary>The event that the loader raises once the asset is loaded.</summary>
        public AssetLoadedEvents m_msg => msg;

        /// <summary>The bundles that are still missing.</summary>
        public HashSet<string> m_fileToDownLoad { get; } = [];

        public DownloadState m_state { get; internal set; }
        public bool isDone => m_state is DownloadState.Succeed or DownloadState.Fail;
    }
}
