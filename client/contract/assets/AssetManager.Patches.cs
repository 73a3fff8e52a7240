namespace Tessaroon.Client;

public sealed partial class AssetManager
{
    public Shader? GrayShader => ShaderManager.FindShader(ShaderManager.shaderNames[(int)ShaderType.Gray]);

    // A material is a value, so a shared one and a new one are the same.
    public Material GrayMaterial => Material.Grey;

    public Material GrayNewMaterial => Material.Grey;

    public AsyncResourcesLoadResult LoadAsyncResourcesLoadResultWithPathAndExt<T>(
        string path, string ext, LoadPriority priority = LoadPriority.eNormal, AssetLoadedEvents evt = default) =>
        ResourcesManager.instance.AsyncLoadResource<T>(path, ext, priority, evt);

    /// <summary>Whether it is loaded.</summary>
    public bool HasAssetItem(string assetName, AssetType TargetAssetType) => Loads.HasAssetItem(assetName, TargetAssetType);

    public string[] filterSameNameAndHasAsset(string[] fileNames, AssetType ats) =>
        filterSameNameAndHasAsset(fileNames, Array.ConvertAll(fileNames, _ => ats));

    public string[] filterSameNameAndHasAsset(string[] fileNames, AssetType[] ats) =>
        [.. NotLoaded(fileNames, ats).Select(each => each.Name)];

    /// <summary>The load itself goes on, for others that wait for it.</summary>
    public void CancelAsyncLoad(string? fileName, Action<LoadAssetItem>? cb) => ResourcesManager.instance.CancelCallback(fileName, cb);

    /// <summary>Loads, and answers, only the names that are not loaded yet.</summary>
    public string[] LoadAssetItemsAsync(string[] fileNames, AssetType[] ats, Action<LoadAssetItem>? onLoadOneFinished)
    {
        var wanted = NotLoaded(fileNames, ats);
        foreach (var (name, type) in wanted) LoadOneAssetItemAsync<object>(name, type, onLoadOneFinished);
        return [.. wanted.Select(each => each.Name)];
    }

    private (string Name, AssetType Type)[] NotLoaded(string[] names, AssetType[] types) =>
        [.. names.Zip(types).Distinct().Where(each => !HasAssetItem(each.First, each.Second))];
}
