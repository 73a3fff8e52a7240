using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>Where a job puts what it makes. Nothing is written unless the whole job succeeds.</summary>
public sealed class Output(BuildFolders folders, RenderCache cache)
{
    /// <summary>For whatever takes long to make.</summary>
    public RenderCache Cache => cache;

    internal Dictionary<string, byte[]> Files { get; } = [];
    internal Dictionary<string, string[]> Containers { get; } = [];
    internal Dictionary<string, string[]> Mentions { get; } = [];

    /// <summary>A file of the packaged folder that is no container, such as a table.</summary>
    public void Save(string name, byte[] bytes) => Add(folders.Data, name, bytes);

    /// <summary>The container of an asset path, and the asset paths whose containers it needs.</summary>
    public void Pack(string path, AssetContainerWriter files, params IEnumerable<string> needs)
    {
        var container = AssetNames.ContainerOf(path);
        Containers.Add(container, [.. needs.Select(AssetNames.ContainerOf).Distinct().Where(needed => needed != container)]);
        Save($"{AssetNames.ContainerFolder}/{container}", files.ToBytes());
    }

    /// <summary>Asset paths that a container needs if they exist, which only the whole build can tell.</summary>
    public void Mention(string path, IEnumerable<string> paths) =>
        Mentions.Add(AssetNames.ContainerOf(path), [.. paths.Select(AssetNames.ContainerOf)]);

    /// <summary>Packs what has no source file, and leaves it as plain files too, for the development source.</summary>
    public void PackRendered(string path, AssetContainerWriter files, params IEnumerable<string> needs)
    {
        Pack(path, files, needs);
        foreach (var (name, bytes) in files.Files) Add(folders.Rendered, name, bytes);
    }

    /// <summary>A file that other builds take, and the game does not.</summary>
    public void SaveRendered(string name, byte[] bytes) => Add(folders.Rendered, name, bytes);

    private void Add(string folder, string name, byte[] bytes)
    {
        if (!AssetNames.StaysInside(name)) throw new ArgumentException($"'{name}' leaves its folder", nameof(name));
        Files.Add(Path.GetFullPath(name, folder), bytes);
    }
}
