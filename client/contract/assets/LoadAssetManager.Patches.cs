namespace Tessaroon.Client;

public sealed partial class LoadAssetManager
{
    public LoadAssetMode LoadMode { get => field != LoadAssetMode.None ? field : field = ConfiguredMode(); set; }

    public bool HasAssetItem(string assetName, AssetType assetType) =>
        ResourcesManager.instance.CheckResourceCache(PathOf(assetType, assetName));

    public bool isAssetBundle(Type loadClassType) => loadClassType == typeof(AssetContainer);

    public void noFindAsset(LoadAssetItem assetItem) => Log.Error($"加载资源失败:{assetItem.AssetType}:{assetItem.FileName}");

    private static LoadAssetMode ConfiguredMode()
    {
        var mode = GameConfigManager.Instance.DefaultLoadMode;
        if (mode == LoadAssetMode.Editor && ContentFolders.Sources is null)
            EventHelper.DoException("非编辑器环境却使用Editor加载方式");
        return mode == LoadAssetMode.None ? LoadAssetMode.Editor : mode;
    }
}
