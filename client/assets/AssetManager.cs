namespace Tessaroon.Client;

/// <summary>
/// What features load with. A template is a <see cref="SceneObject"/>, a picture a <see cref="Sprite"/>; what is missing is null.
/// A callback comes in a later frame, and not at all once its owner, by default the object whose method it is, has ended.
/// </summary>
public sealed partial class AssetManager : Singleton<AssetManager>
{
    public Material GraySharedMaterial => Material.Grey;

    private static LoadAssetManager Loads => LoadAssetManager.Instance;

    public Sprite? LoadSpriteItem(
        IconType icontp, string? spriteName, AssetType TargetAssetType = AssetType.IconObjectDictionary, AssetLoadedEvents evt = default) =>
        LoadSpriteItem(ObjectDictionary.NameOf(icontp), spriteName, TargetAssetType, evt);

    /// <summary>A picture that is named and missing is an error. An empty name means no picture.</summary>
    public Sprite? LoadSpriteItem(
        string icontp, string? spriteName, AssetType TargetAssetType = AssetType.IconObjectDictionary, AssetLoadedEvents evt = default)
    {
        var sprite = FindSprite(icontp, spriteName, TargetAssetType, evt);
        if (sprite is null && !string.IsNullOrEmpty(spriteName))
        {
            var isSetLoaded = ObjectDictionary.IconCache.ContainsKey(icontp);
            Gaps.Report(isSetLoaded ? $"There is no picture {icontp}/{spriteName}" : $"找不到图集:{icontp}");
        }

        return sprite;
    }

    /// <summary>For a picture that may well be missing, because the caller has another in its place.</summary>
    public Sprite? FindSprite(IconType icontp, string? spriteName) => FindSprite(ObjectDictionary.NameOf(icontp), spriteName);

    /// <inheritdoc cref="FindSprite(IconType, string?)"/>
    public Sprite? FindSprite(
        string icontp, string? spriteName, AssetType TargetAssetType = AssetType.IconObjectDictionary, AssetLoadedEvents evt = default)
    {
        if (ObjectDictionary.GetFromCache(icontp, spriteName) is { } cached) return cached;
        var set = Loads.Contains(icontp, TargetAssetType) ? Loads.LoadAssetItem<object>(TargetAssetType, icontp, evt) : null;
        return ObjectDictionary.Enter(icontp, set)?[spriteName];
    }

    /// <summary>The item holds the whole set: see <see cref="LoadAssetItem.GetOneSprite(string, string?)"/>.</summary>
    public int LoadOneSpriteAsync(string icontp, AssetType TargetAssetType, Action<LoadAssetItem>? onLoadOneFinished,
        AssetLoadedEvents evt = default, IOwner? owner = null) =>
        LoadOneAssetItemAsync<object>(icontp, TargetAssetType, onLoadOneFinished, evt, owner);

    public void LoadOneSpriteAsync(IconType icontp, AssetType TargetAssetType, Action<LoadAssetItem>? onLoadOneFinished,
        AssetLoadedEvents evt = default, IOwner? owner = null) =>
        LoadOneSpriteAsync(ObjectDictionary.NameOf(icontp), TargetAssetType, onLoadOneFinished, evt, owner);

    public T? LoadOneAssetItem<T>(string assetName, AssetType TargetAssetType, AssetLoadedEvents evt = default) where T : class =>
        Loads.LoadAssetItem<T>(TargetAssetType, assetName, evt);

    public T? LoadOneAssetItemWithPathAndExt<T>(string fileName, string ext, AssetLoadedEvents evt = default) where T : class =>
        ResourcesManager.instance.LoadResource<T>(fileName, ext, evt);

    /// <returns>The id for <see cref="ResourcesManager.CancelAsyncLoadProcessor"/>.</returns>
    public int LoadOneAssetItemAsync<T>(string assetName, AssetType TargetAssetType, Action<LoadAssetItem>? onLoadOneFinished,
        AssetLoadedEvents evt = default, IOwner? owner = null, LoadPriority priority = LoadPriority.eNormal) =>
        Loads.LoadAssetItemsAsync(TargetAssetType, typeof(T), assetName, onLoadOneFinished, evt, owner, priority);

    public void LoadOneAssetItemAsyncWithPathAndExt<T>(
        string fileName, string ext, Action<LoadAssetItem>? onLoadOneFinished, IOwner? owner = null,
        LoadPriority priority = LoadPriority.eNormal) =>
        Loads.LoadAssetItemsAsyncWithPathAndExt(fileName, ext, typeof(T), onLoadOneFinished, owner: owner, priority: priority);

    /// <summary>Calls back once for each name.</summary>
    public string[] LoadAssetItemsAsync(
        string[] fileNames, AssetType ats, Action<LoadAssetItem>? onLoadOneFinished, LoadPriority priority = LoadPriority.eNormal)
    {
        foreach (var name in fileNames) LoadOneAssetItemAsync<object>(name, ats, onLoadOneFinished, priority: priority);
        return fileNames;
    }

    public void UnloadAsset(object? obj, bool forceClear = false) => ResourcesManager.instance.UnLoadResource(obj);
}
