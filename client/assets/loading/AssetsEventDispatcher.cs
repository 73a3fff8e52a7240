/*
 * Keeps one chain of listeners per event key, in an array indexed by the key's number, and calls
 * the chain when an asset is announced.
 */
namespace Tessaroon.Client;

/// <summary>Announces assets that had to be downloaded first.</summary>
public sealed class AssetsEventDispatcher
{
    private readonly AssetLoadEvent?[] events = new AssetLoadEvent?[(int)AssetLoadedEvents.count];

    public delegate void AssetLoadEvent(string relativeFile, string remoteFile, object? asset, bool success);

    [Uncalled]
    public void addEventListener(AssetLoadedEvents key, AssetLoadEvent listener) => events[(int)key] += listener;

    [Uncalled]
    public void removeEventListener(AssetLoadedEvents key, AssetLoadEvent listener)
    {
        if (events[(int)key] is null) Log.Error($"没有这个事件定义:{key}");
        events[(int)key] -= listener;
    }

    /// <summary>
    /// False when nobody listens or the key lies outside the array, as count does. True says only
    /// that there were listeners, not that the asset loaded.
    /// </summary>
    public bool dispatchEvent(AssetLoadedEvents key, string relativeFile, string remoteFile, object? asset, bool success)
    {
        if (events.ElementAtOrDefault((int)key) is not { } listeners) return false;
        Guarded.Each(listeners, 0, (listener, _) => listener(relativeFile, remoteFile, asset, success), EventHelper.DoException);
        return true;
    }
}
