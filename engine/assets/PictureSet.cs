namespace Tessaroon.Engine;

/// <summary>Pictures that are loaded and released together. Each is read when it is first asked for.</summary>
public sealed class PictureSet : IDisposable
{
    private readonly Dictionary<string, PictureInfo> index = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Sprite> sprites = new(StringComparer.OrdinalIgnoreCase);
    private readonly AssetShelf files;
    private readonly string path;

    internal PictureSet(AssetShelf files, string indexFile, byte[] xml)
    {
        this.files = files;
        path = Path.ChangeExtension(indexFile, null);
        Name = Path.GetFileName(path);
        foreach (var picture in PictureIndex.Parse(xml, files.Describe(indexFile))) index.TryAdd(picture.Name, picture);
    }

    public string Name { get; }
    public IEnumerable<string> Names => index.Keys;

    /// <summary>Those that have been asked for.</summary>
    internal IEnumerable<Sprite> Sprites => sprites.Values;

    /// <summary>In any letter case. Null when the set has no such picture; a broken one is logged and draws nothing.</summary>
    public Sprite? Find(string name)
    {
        if (sprites.TryGetValue(name, out var sprite)) return sprite;
        return index.TryGetValue(name, out var picture) ? sprites[name] = Read(picture) : null;
    }

    public void Dispose()
    {
        foreach (var sprite in sprites.Values) sprite.Dispose();
        sprites.Clear();
        index.Clear();
    }

    private Sprite Read(PictureInfo picture)
    {
        var file = PictureIndex.FileOf(path, picture);
        var sprite = ContentError.Guard(files.Describe(file), () =>
            picture.ToSprite(files.Read(file) ?? throw new ContentError("The index lists it, but it is not there")));
        return sprite?.ReadFrom(files.Describe(file)) ?? Sprite.Missing($"{Name}/{picture.Name}");
    }
}
