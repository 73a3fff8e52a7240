namespace Tessaroon.Engine;

/// <summary>The source for development: templates as they are being written, and what the builder has rendered as plain files.</summary>
public sealed class FolderAssets : AssetShelf, IAssetSource
{
    private readonly string contentFolder;
    private readonly string? renderedFolder;
    private Dictionary<string, string> files;

    /// <param name="contentFolder">Holds "views" and "effects".</param>
    /// <param name="renderedFolder">Holds files under their asset names.</param>
    public FolderAssets(string contentFolder, string? renderedFolder = null)
    {
        this.contentFolder = contentFolder;
        this.renderedFolder = renderedFolder;
        files = Scan();
    }

    public override IEnumerable<string> Names => files.Keys;

    /// <summary>Only what was found inside the folders can be read, whatever the name says.</summary>
    public override byte[]? Read(string name) => files.TryGetValue(name, out var file) ? File.ReadAllBytes(file) : null;

    public override string Describe(string name) => files.GetValueOrDefault(name, name);

    public object? Load(string path, AssetKind kind) => Load(AssetNames.FileOf(path, kind), kind, this);

    /// <summary>Releases all that was loaded and looks at the folders again.</summary>
    public void Reload()
    {
        Release();
        files = Scan();
    }

    private Dictionary<string, string> Scan()
    {
        var found = new Dictionary<string, string>();
        Add(renderedFolder, "*", "");
        Add(Path.Combine(contentFolder, "views"), "*" + AssetNames.TemplateExtension, AssetNames.Views);
        Add(Path.Combine(contentFolder, "effects"), "*" + AssetNames.TemplateExtension, AssetNames.Root);
        return found;

        void Add(string? folder, string pattern, string prefix)
        {
            if (!Directory.Exists(folder)) return;
            foreach (var file in Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories))
                found[AssetNames.Normalise(prefix + Path.GetRelativePath(folder, file))] = file;
        }
    }
}
