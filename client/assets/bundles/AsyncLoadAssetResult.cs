namespace Tessaroon.Client;

/// <summary>The load of one bundle and of the assets that are wanted from it.</summary>
public sealed class AsyncLoadAssetResult : AsyncLoadResult
{
    public enum LoadStage
    {
        None,
        LoadingAssetBundle,
        LoadingAsset,
    }

    public LoadStage m_loadStage { get; internal set; }

    internal Dictionary<string, AssetToLoad> Wanted { get; } = [];

    public object? GetAsset(string assetName) => Wanted.GetValueOrDefault(assetName)?.Asset;

    internal sealed record AssetToLoad(Type Type)
    {
        public object? Asset { get; set; }
    }
}
