namespace Tessaroon.Engine;

/// <summary>What a file is loaded as: the class that comes out, the usual extension, and the way from one to the other.</summary>
public sealed class AssetKind
{
    public static readonly AssetKind Template = new(typeof(SceneObject), AssetNames.TemplateExtension, (files, name, bytes, source) =>
        Engine.Template.Build(Element.Parse(bytes, files.Describe(name)), source));

    public static readonly AssetKind Theme =
        new(typeof(ViewTheme), AssetNames.TemplateExtension, (files, name, bytes, _) => ViewTheme.Read(files, name, bytes));
    public static readonly AssetKind Picture =
        new(typeof(Sprite), ".png", (files, name, bytes, _) => Sprite.FromEncoded(ShortName(name), bytes).ReadFrom(files.Describe(name)));
    public static readonly AssetKind PictureSet =
        new(typeof(PictureSet), AssetNames.TemplateExtension, (files, name, bytes, _) => new PictureSet(files, name, bytes));
    public static readonly AssetKind Sound =
        new(typeof(SoundClip), ".ogg", (files, name, bytes, _) => new SoundClip(ShortName(name), bytes, files.Describe(name)));
    public static readonly AssetKind Text = new(typeof(TextFile), ".bytes", (_, name, bytes, _) => new TextFile(ShortName(name), bytes));
    public static readonly AssetKind Manifest = new(typeof(AssetManifest), "", (_, _, bytes, _) => AssetManifest.Parse(bytes));

    /// <summary>A figure finds a picture among its own, and "set/Name" in that set.</summary>
    public static readonly AssetKind Figure = new(typeof(FigureData), AssetNames.FigureExtension, (files, name, bytes, source) =>
    {
        var ownSet = AssetNames.FileOf(Path.ChangeExtension(name, null) + AssetNames.FigurePictures, PictureSet);
        var own = (PictureSet?)files.Load(ownSet, PictureSet, source);
        return FigureData.Parse(TextFile.Decode(bytes), files.Describe(name), picture => own?.Find(picture) ?? source.Picture(picture));
    });

    private static readonly AssetKind[] All = [Template, Theme, Picture, PictureSet, Sound, Text, Manifest, Figure];

    private readonly Func<AssetShelf, string, byte[], IAssetSource, object?> make;

    private AssetKind(Type type, string extension, Func<AssetShelf, string, byte[], IAssetSource, object?> make) =>
        (Type, Extension, this.make) = (type, extension, make);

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

    /// <summary>Null when there is no such file.</summary>
    internal object? Read(AssetShelf files, string name, IAssetSource source) =>
        files.Read(name) is { } bytes ? make(files, name, bytes, source) : null;

    private static string ShortName(string name) => Path.GetFileNameWithoutExtension(name);
}
