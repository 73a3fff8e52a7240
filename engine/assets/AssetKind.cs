namespace Tessaroon.Engine;

/// <summary>What a file is loaded as: the class that comes out, the usual extension, and the way from one to the other.</summary>
public sealed class AssetKind
{
    public static readonly AssetKind Template = new(typeof(SceneObject), AssetNames.TemplateExtension, (files, name, bytes) =>
    {
        var root = Element.Parse(bytes, files.Describe(name));
        return (_, source) => Engine.Template.Build(root, source);
    });

    public static readonly AssetKind Theme = Plain(AssetNames.TemplateExtension, ViewTheme.Read);
    public static readonly AssetKind Picture =
        Plain(".png", (files, name, bytes) => Sprite.FromEncoded(ShortName(name), bytes).ReadFrom(files.Describe(name)));
    public static readonly AssetKind PictureSet =
        Plain(AssetNames.TemplateExtension, (files, name, bytes) => new PictureSet(files, name, bytes));
    public static readonly AssetKind Sound =
        Plain(".ogg", (files, name, bytes) => new SoundClip(ShortName(name), bytes, files.Describe(name)));
    public static readonly AssetKind Text = Plain(".bytes", (_, name, bytes) => new TextFile(ShortName(name), bytes));
    public static readonly AssetKind Manifest = Plain("", (_, _, bytes) => AssetManifest.Parse(bytes));

    /// <summary>A figure finds a picture among its own, and "set/Name" in that set.</summary>
    public static readonly AssetKind Figure = new(typeof(FigureData), AssetNames.FigureExtension, (files, name, bytes) => (shelf, source) =>
    {
        var ownSet = AssetNames.FileOf(Path.ChangeExtension(name, null) + AssetNames.FigurePictures, PictureSet);
        var own = (PictureSet?)shelf.Load(ownSet, PictureSet, source);
        return FigureData.Parse(TextFile.Decode(bytes), files.Describe(name), picture => own?.Find(picture) ?? source.Picture(picture));
    });

    private static readonly AssetKind[] All = [Template, Theme, Picture, PictureSet, Sound, Text, Manifest, Figure];

    private readonly Func<IAssetFiles, string, byte[], Finish> parse;

    private AssetKind(Type type, string extension, Func<IAssetFiles, string, byte[], Finish> parse) =>
        (Type, Extension, this.parse) = (type, extension, parse);

    /// <summary>The part of a load that needs the main thread, because it makes objects or asks for other assets.</summary>
    internal delegate object? Finish(AssetShelf shelf, IAssetSource source);

    public Type Type { get; }
    public string Extension { get; }

    public static AssetKind Of(Type type) => Find(type) ?? throw new ArgumentException($"No asset is loaded as {type.Name}", nameof(type));

    public static AssetKind? Find(Type type)
    {
        foreach (var kind in All)
            if (kind.Type == type) return kind;
        return null;
    }

    public override string ToString() => Type.Name;

    /// <summary>The part of a load that any thread can do. Null when there is no such file.</summary>
    internal Finish? Prepare(IAssetFiles files, string name) => files.Read(name) is { } bytes ? parse(files, name, bytes) : null;

    private static string ShortName(string name) => Path.GetFileNameWithoutExtension(name);

    private static AssetKind Plain<T>(string extension, Func<IAssetFiles, string, byte[], T> read) where T : class =>
        new(typeof(T), extension, (files, name, bytes) =>
        {
            var asset = read(files, name, bytes);
            return (_, _) => asset;
        });
}
