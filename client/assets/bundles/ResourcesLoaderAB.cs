/*
 * Finds the bundle and asset name for a relative file and loads the asset from there, at once or
 * over several frames. Load and LoadAsync both begin with Locate, which also tells whether the
 * content must be downloaded first. Requests that cannot end at once wait in a list, and move on
 * only when OnUpdate is called: Follow takes each from download through bundle load to its end.
 */
namespace Tessaroon.Client;

/// <summary>The loader of the shipped game: it finds the bundle of an asset, and has optional content downloaded first.</summary>
public sealed class ResourcesLoaderAB : ResourcesLoaderBase
{
    private readonly List<ASyncLoadFromABResult> following = [];

    public ResourcesLoaderAB() => m_abLoader = new(this);

    public AssetBundleLoader m_abLoader { get; }
    public RemoteResourcesManager m_remoteResMgr { get; set; } = RemoteResourcesManager.Instance;

    /// <summary>
    /// The two paths change places here: the bundle loader takes the downloaded folder first.
    /// </summary>
    public override void Init(string innerPath, string outerPath, int maxLoadingCnt) =>
        m_abLoader.Init(outerPath, innerPath, maxLoadingCnt);

    public override bool Contains(string relativeFile, string ext) =>
        Locate(relativeFile.ToLowerInvariant(), ext) is var place && (place.NeedsDownload || m_abLoader.Contains(place.Bundle));

    public override void SetLoadingTaskCnt(int cnt) => m_abLoader.SetLoadingTaskCnt(cnt);

    public override void UnloadResources(object? assetObj) => m_abLoader.UnloadAsset(assetObj);

    public override void UnloadBundleByName(string name) => m_abLoader.UnloadBundleByName(name);

    public override void OnUpdate()
    {
        // Bundle loads move on first, so a request whose load ends now is finished in the same
        // call.
        m_abLoader.OnUpdate();
        // The index steps back after a removal, or the next request would be skipped.
        for (var i = 0; i < following.Count; i++)
            if (Follow(following[i])) following.RemoveAt(i--);
    }

    public override void Release()
    {
        following.Clear();
        m_abLoader.Release();
    }

    protected override object? Load(string relativeFile, string ext, Type assetType, AssetLoadedEvents evt)
    {
        var place = Locate(relativeFile, ext);
        if (!place.NeedsDownload) return Remember(place.RelativeFile, m_abLoader.LoadAsset(place.Bundle, place.AssetName, assetType));

        // The caller hears of it through the event.
        LoadAsync(relativeFile, ext, assetType, LoadPriority.eLow, evt);
        return null;
    }

    protected override AsyncResourcesLoadResult LoadAsync(
        string relativeFile, string ext, Type assetType, LoadPriority priority, AssetLoadedEvents evt)
    {
        var place = Locate(relativeFile, ext);
        var result = new ASyncLoadFromABResult
        {
            m_relativeFile = place.RelativeFile,
            m_abRelativeFile = place.Bundle,
            m_assetName = place.AssetName,
            m_loadPriority = priority,
            assetType = assetType,
        };
        if (place.NeedsDownload)
        {
            // For remote content place.AssetName is the remote file, so the name that the download
            // is asked for by is derived again.
            var assetName = AssetBundleLoadUtility.RelativeFileToAssetName(relativeFile, ext);
            result.Download = m_remoteResMgr.DownLoadFile(relativeFile, assetName, assetType, evt);
            if (result.Download is null) return result;
            result.m_state = LoadState.e_downLoading;
        }

        // An asset at hand ends within this call and never joins the list. One that needs a
        // download always joins, so its event comes from a later OnUpdate, when the caller already
        // has the result.
        if (place.NeedsDownload || !Follow(result)) following.Add(result);
        return result;
    }

    /// <summary>
    /// Without a remote file, "ui/main shop" with ".png" gives the asset "assets/resources/ui/main
    /// shop.png" in the bundle "assets/resources/ui/main_shop" plus the suffix. Otherwise the
    /// remote manager supplies all the names.
    /// </summary>
    private Place Locate(string relativeFile, string ext)
    {
        var assetName = AssetBundleLoadUtility.RelativeFileToAssetName(relativeFile, ext);
        if (m_remoteResMgr.AssetNameToRemoteFile(assetName) is not { Length: > 0 } remoteFile)
            return new(relativeFile, AssetBundleLoadUtility.ResourcesRelativeFileToAssetBundleName(relativeFile), assetName, false);
        return new(m_remoteResMgr.AssetFileToRemoteRelativeFile(assetName)!, m_remoteResMgr.AssetFileToRemoteFileAB(assetName)!, remoteFile,
            !m_remoteResMgr.IsInLocal(remoteFile));
    }

    /// <summary>Takes the request as far as it can go now. True when it has ended.</summary>
    private bool Follow(ASyncLoadFromABResult result)
    {
        if (result.Download is { isDone: false }) return false;
        // After a failed download no bundle load begins, so m_result stays null and the request
        // ends below without an asset.
        if (result.Download is not { m_state: DownloadState.Fail })
        {
            result.m_result ??=
                m_abLoader.LoadAssetAsync(result.m_abRelativeFile, result.m_assetName, result.assetType, result.m_loadPriority);
        }
        if (result.m_result is { isDone: false } running)
        {
            result.m_state = running.m_state;
            return false;
        }

        result.End(Remember(result.m_relativeFile, result.m_result?.GetAsset(result.m_assetName)));
        // Sent after End, so that listeners meet a finished request. The last argument is false
        // when the download succeeded but the asset did not load.
        if (result.Download is { m_state: DownloadState.Succeed } request)
        {
            EventDispatcher.dispatchEvent(
                request.m_msg, request.m_relativeFile, result.m_relativeFile, result.asset, result.asset is not null);
        }
        return true;
    }

    private readonly record struct Place(string RelativeFile, string Bundle, string AssetName, bool NeedsDownload);
}
