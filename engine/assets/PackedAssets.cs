namespace Tessaroon.Engine;

/// <summary>The plainest source over containers: it opens each when it is first needed and closes all of them together.</summary>
/// <param name="packagedFolder">The folder that holds <see cref="AssetNames.ContainerFolder"/>.</param>
public sealed class PackedAssets(string packagedFolder) : IAssetSource, IDisposable
{
    private readonly string folder = Path.Combine(packagedFolder, AssetNames.ContainerFolder);
    private readonly Dictionary<string, AssetContainer?> open = [];

    public object? Load(string path, AssetKind kind)
    {
        var name = kind == AssetKind.Manifest ? AssetNames.ManifestContainer : AssetNames.ContainerOf(path);
        if (!open.TryGetValue(name, out var container)) open[name] = container = AssetContainer.Open(folder, name);
        return container?.Load(AssetNames.FileOf(path, kind), kind, this);
    }

    public void Dispose()
    {
        foreach (var container in open.Values) container?.Dispose();
        open.Clear();
    }
}
