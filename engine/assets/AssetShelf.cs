namespace Tessaroon.Engine;

/// <summary>Makes assets out of files, each once, and keeps them until it is disposed together with all of them.</summary>
public abstract class AssetShelf : IOwner, IDisposable
{
    private readonly Dictionary<(string Name, AssetKind Kind), object?> loaded = [];

    /// <summary>Of all files, normalised.</summary>
    public abstract IEnumerable<string> Names { get; }
    public bool IsDestroyed { get; private set; }

    /// <summary>The pictures that it has handed out, alone or from sets.</summary>
    public IEnumerable<Sprite> Sprites =>
        loaded.Values.OfType<PictureSet>().SelectMany(set => set.Sprites).Concat(loaded.Values.OfType<Sprite>());

    /// <summary>Null when there is no such file.</summary>
    /// <param name="name">Normalised.</param>
    public abstract byte[]? Read(string name);

    /// <summary>What a message calls the file, so that a developer can open it.</summary>
    public abstract string Describe(string name);

    /// <summary>Null when there is no such file, or when it is broken, which is logged.</summary>
    /// <param name="name">With its extension, in any letter case.</param>
    /// <param name="source">Where a template or a figure finds what it names.</param>
    public object? Load(string name, AssetKind kind, IAssetSource source)
    {
        name = AssetNames.Normalise(name);
        if (IsDestroyed) return null;
        if (loaded.TryGetValue((name, kind), out var asset)) return asset;

        // Entered as missing first, so that a template that holds itself is a mistake and not an endless descent.
        loaded[(name, kind)] = null;
        return loaded[(name, kind)] = ContentError.Guard(Describe(name), () => kind.Read(this, name, source));
    }

    /// <summary>Destroys the templates and frees the pictures. Copies of the templates live on.</summary>
    public void Dispose()
    {
        IsDestroyed = true;
        Release();
        GC.SuppressFinalize(this);
    }

    /// <summary>Ends like <see cref="Dispose"/>, but templates and pictures go on serving whoever still holds them.</summary>
    public void Retire()
    {
        foreach (var sprite in Sprites) sprite.Retire();
        loaded.Clear();
        IsDestroyed = true;
    }

    protected void Release()
    {
        foreach (var asset in loaded.Values)
        {
            (asset as SceneObject)?.DestroyNow();
            (asset as IDisposable)?.Dispose();
        }
        loaded.Clear();
    }
}
