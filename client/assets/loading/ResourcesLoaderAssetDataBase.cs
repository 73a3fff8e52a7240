/*
 * Serves assets from a scanned folder, preferring replacement copies under the additional root to
 * the plain file. Synchronous loads read at once; asynchronous ones go through the updater, which
 * calls back into Start and then HasEnded on each OnUpdate until the pictures are ready. Both ways
 * store the asset in the base class's cache through Remember. Init sets how many loads may run at
 * once, and Reload swaps the scanned folder while the updater and its queue live on.
 */
namespace Tessaroon.Client;

/// <summary>The loader for development: it reads the templates as they are being written, and keeps all until the next reload.</summary>
public sealed class ResourcesLoaderAssetDataBase : ResourcesLoaderBase
{
    private const string PlainRoot = "assets/gameassets/";
    private const string OptionalRoot = "assets/gameassets_add/";

    private readonly Func<FolderAssets> scan;
    private readonly AsyncLoaderUpdater updater;
    private FolderAssets folder;

    /// <inheritdoc cref="FolderAssets(string, string?)"/>
    public ResourcesLoaderAssetDataBase(string contentFolder, string? renderedFolder)
    {
        scan = () => new(contentFolder, renderedFolder);
        folder = scan();
        // The casts hold because LoadAsync alone fills this updater, and it queues only
        // AsyncResourcesLoadResult.
        updater = new()
        {
            doLoad = load => Start((AsyncResourcesLoadResult)load),
            updateLoadRet = load => HasEnded((AsyncResourcesLoadResult)load),
        };
    }

    public static string GetHDResourcesFile(string relativeFile) => $"{OptionalRoot}hd/{BelowRoot(relativeFile)}";

    /// <summary>Empty when there is no additional folder of that number.</summary>
    public string GetAddResourcesFile(string relativeFile, int idx)
    {
        var directory = $"{OptionalRoot}add/{idx}/";
        // For index 0, "assets/gameassets/ui/a" becomes "assets/gameassets_add/add/0/ui/a". Choose
        // stops at the first empty answer, so the numbered folders must run from 0 without a gap.
        return folder.Names.Any(name => name.StartsWith(directory, StringComparison.Ordinal)) ? directory + BelowRoot(relativeFile) : "";
    }

    public object? API_load(string assetName, Type assetType) =>
        folder.Load(assetName, AssetBundleLoadUtility.KindOf(assetName, assetType), this);

    [Uncalled]
    public T? API_load<T>(string assetName) where T : class => API_load(assetName, typeof(T)) as T;

    public bool API_Contains(string assetFile) => folder.Names.Contains(AssetNames.Normalise(assetFile));

    public override void Init(string innerPath, string outerPath, int maxLoadingCnt) => updater.maxLoadingCnt = maxLoadingCnt;

    public override bool Contains(string relativeFile, string ext) => API_Contains(Choose(relativeFile.ToLowerInvariant(), ext));

    public override void UnloadResources(object? assetObj)
    {
        // Removing entries inside the loop is allowed, as Dictionary.Remove does not invalidate
        // the enumerator; adding one would. The same asset may be stored under several files, so
        // the loop runs to the end.
        foreach (var (file, asset) in m_relativeFileToAsset)
            if (asset == assetObj) m_relativeFileToAsset.Remove(file);
    }

    public override void OnUpdate() => updater.OnUpdate();

    public override void Release()
    {
        m_relativeFileToAsset.Clear();
        folder.Retire();
    }

    /// <summary>Every later load reads its file anew; what is on the screen stays as it is.</summary>
    internal void Reload()
    {
        // Release retires whatever the field holds, so it must come before the new scan is
        // assigned. Loads still queued read from the new folder, but under the asset name chosen
        // when they were asked for.
        Release();
        folder = scan();
    }

    protected override object? Load(string relativeFile, string ext, Type assetType, AssetLoadedEvents evt) =>
        Remember(relativeFile, API_load(Choose(relativeFile, ext), assetType));

    protected override AsyncResourcesLoadResult LoadAsync(
        string relativeFile, string ext, Type assetType, LoadPriority priority, AssetLoadedEvents evt)
    {
        var result = new AsyncResourcesLoadResult
        {
            m_relativeFile = relativeFile,
            m_assetName = Choose(relativeFile, ext),
            m_loadPriority = priority,
            assetType = assetType,
        };
        // A new result is e_invalid, which counts as done, so it must leave here either loaded or
        // queued as waiting. Only a cached file is tried at once; if that try fails or its
        // pictures are not ready, the updater runs Start again later.
        if (!CheckResourceCache(relativeFile) || !Start(result) || !HasEnded(result)) updater.insertWait(result);
        return result;
    }

    /// <summary>
    /// Keeps what follows the first plain root; a path without that root is kept whole.
    /// </summary>
    private static string BelowRoot(string relativeFile) => relativeFile.ToLowerInvariant().Split(PlainRoot, 2)[^1];

    private static bool HasEnded(AsyncResourcesLoadResult result)
    {
        if (AssetPictures.AreReady(result.asset)) result.End(result.asset);
        return result.m_state == LoadState.e_loaded;
    }

    private bool Start(AsyncResourcesLoadResult result)
    {
        // The key is the file asked for, even when a replacement copy was read, so cache lookups
        // need not know which copy won.
        result.asset = Remember(result.m_relativeFile, API_load(result.m_assetName, result.assetType));
        return result.asset is not null;
    }

    /// <summary>The high-definition copy, else one from the additional folders, else the plain file.</summary>
    private string Choose(string relativeFile, string ext) => Enumerable.Range(0, int.MaxValue)
        .Select(index => GetAddResourcesFile(relativeFile, index))
        .TakeWhile(file => file != "")
        .Prepend(GetHDResourcesFile(relativeFile))
        .Select(file => file + ext)
        .FirstOrDefault(API_Contains) ?? AssetBundleLoadUtility.RelativeFileToAssetName(relativeFile, ext);
}
