namespace Tessaroon.Client;

/// <summary>An open bundle, what was loaded from it and how many hold it.</summary>
public sealed class AssetBundleLoadInfo
{
    private readonly AssetBundleLoader loader;

    internal AssetBundleLoadInfo(AssetBundleLoader loader, string name, AssetContainer container, bool isDownloaded)
    {
        this.loader = loader;
        m_relativeFile = name;
        m_ab = container;
        IsDownloaded = isDownloaded;
    }

    public string m_relativeFile { get; }
    [Uncalled] public string m_lowRelativeFile => m_relativeFile.Replace(GlobalConstants.abSuffix, "");
    public AssetContainer m_ab { get; private set; }
    public Dictionary<string, object> m_assets { get; } = [];
    public List<string> m_depsBundles { get; } = [];

    /// <summary>Each step up or down is passed on to the open dependencies as one.</summary>
    public int RefCount
    {
        get => RefCountWithoutDependenceCount;
        set
        {
            var step = Math.Sign(Math.Max(value, 0) - RefCount);
            foreach (var name in m_depsBundles)
                if (loader.GetFromCache(name) is { } dependency) dependency.RefCount += step;
            RefCountWithoutDependenceCount = value;
        }
    }

    public int RefCountWithoutDependenceCount { get; set => field = Math.Max(value, 0); }

    internal bool IsDownloaded { get; private set; }

    /// <summary>It holds a template or a sound, which may have been loaded ahead of its use: only an unload closes it.</summary>
    internal bool WaitsForUnload { get; set; }

    internal float IdleSeconds { get; set; }

    /// <summary>Forgets its assets and frees their pictures. Code that still holds a template or a picture can go on using it.</summary>
    public void Destroy()
    {
        foreach (var asset in m_assets.Values) loader.Forget(asset);
        m_assets.Clear();
        m_ab.Retire();
    }

    internal void FallBackOn(AssetContainer packaged)
    {
        Destroy();
        m_ab = packaged;
        IsDownloaded = false;
    }
}
