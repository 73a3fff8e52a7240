using System.Text.Json;

namespace Tessaroon.Engine;

/// <summary>Lists every container with the containers that it needs directly.</summary>
public sealed class AssetManifest
{
    private static readonly JsonSerializerOptions Layout = new() { WriteIndented = true, NewLine = "\n" };

    private readonly SortedDictionary<string, string[]> dependencies;

    /// <exception cref="InvalidDataException">A name leaves its folder, or containers need each other: counts could never fall.</exception>
    public AssetManifest(IDictionary<string, string[]> dependencies)
    {
        this.dependencies = new(dependencies, StringComparer.Ordinal);
        var sound = new HashSet<string>();
        foreach (var container in Containers) Check(container, [], sound);
    }

    public IEnumerable<string> Containers => dependencies.Keys;

    public static AssetManifest Parse(byte[] json) =>
        new(JsonSerializer.Deserialize<Dictionary<string, string[]>>(json) ?? throw new InvalidDataException("The manifest is empty"));

    public IReadOnlyList<string> DependenciesOf(string container) => dependencies.GetValueOrDefault(container) ?? [];

    /// <summary>To be saved as <see cref="AssetNames.ManifestContainer"/>.</summary>
    public AssetContainerWriter Pack() =>
        new AssetContainerWriter().Add(AssetNames.ManifestAsset, JsonSerializer.Serialize(dependencies, Layout));

    private void Check(string container, string[] way, HashSet<string> sound)
    {
        if (sound.Contains(container)) return;
        if (!AssetNames.StaysInside(container)) throw new InvalidDataException($"'{container}' leaves its folder");
        if (way.Contains(container)) throw new InvalidDataException($"Containers need each other: {string.Join(" > ", way)} > {container}");
        foreach (var needed in DependenciesOf(container)) Check(needed, [.. way, container], sound);
        sound.Add(container);
    }
}
