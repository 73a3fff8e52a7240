/*
 * Builds an asset's path from its type's folder and its name, adds the type's extension and hands
 * the request to ResourcesManager, which does the loading. Synchronous loads and existence checks
 * go there directly, while both asynchronous ways first fill a LoadAssetItem and then meet in
 * Start. Folders and extensions come from AssetPathManager, and these methods keep no state
 * between calls.
 */
namespace Tessaroon.Client;

/// <summary>Turns an asset type and a name into a load.</summary>
public sealed partial class LoadAssetManager : Singleton<LoadAssetManager>
{
    private static AssetPathManager Paths => AssetPathManager.Instance;

    public T? LoadAssetItem<T>(AssetType assetType, string assetName, AssetLoadedEvents evt = default) where T : class =>
        ResourcesManager.instance.LoadResource<T>(PathOf(assetType, assetName), Paths.GetAssetExtensionName(assetType), evt);

    public int LoadAssetItemsAsync(AssetType assetType, Type loadClassType, string assetName, Action<LoadAssetItem>? onLoadAssetItemAsync,
        AssetLoadedEvents evt = default, IOwner? owner = null,
        LoadPriority priority = LoadPriority.eNormal)
    {
        var item = new LoadAssetItem { FileName = assetName, RelativeFileName = PathOf(assetType, assetName), AssetType = assetType };
        return Start(item, Paths.GetAssetExtensionName(assetType), loadClassType, onLoadAssetItemAsync, evt, owner, priority);
    }

    public int LoadAssetItemsAsyncWithPathAndExt(string fileName, string ext, Type loadClassType,
        Action<LoadAssetItem>? onLoadAssetItemAsync, AssetLoadedEvents evt = default, IOwner? owner = null,
        LoadPriority priority = LoadPriority.eNormal)
    {
        // The name already is the relative path, so no folder is put before it and its letter case
        // stays. The item says GameUI whatever is loaded.
        var item = new LoadAssetItem { FileName = fileName, RelativeFileName = fileName, AssetType = AssetType.GameUI };
        return Start(item, ext, loadClassType, onLoadAssetItemAsync, evt, owner, priority);
    }

    public bool Contains(string assetName, AssetType assetType) =>
        ResourcesManager.instance.Contains(PathOf(assetType, assetName), Paths.GetAssetExtensionName(assetType));

    /// <summary>
    /// Fills in each "{0}" and lowers only the name: "ui/{0}/{0}" with "Main" gives "ui/main/main".
    /// A path without "{0}" comes back unchanged, whatever the name.
    /// </summary>
    public string getFilePath(string loadAssetPath, string fileName) => loadAssetPath.Replace("{0}", fileName.ToLowerInvariant());

    private static int Start(
        LoadAssetItem item, string ext, Type type, Action<LoadAssetItem>? done, AssetLoadedEvents evt, IOwner? owner,
        LoadPriority priority) =>
        ResourcesManager.instance.AsyncLoadResource(item.RelativeFileName, ext, type, item, priority, done, evt, owner);

    private string PathOf(AssetType assetType, string assetName) => getFilePath(Paths.GetRelativeDir(assetType), assetName);
}
