namespace Tessaroon.Engine;

/// <summary>
/// How content is named. The asset path "GameAssets/Sound/Click" is the file "assets/gameassets/sound/click.ogg"
/// in the container "assets/gameassets/sound/click.pack".
/// </summary>
public static class AssetNames
{
    public const string ContainerSuffix = ".pack";
    public const string TemplateExtension = ".xml";
    public const string FigureExtension = ".figure";
    public const string ViewDirectory = "Views";
    public const string FigureDirectory = "Figures";
    public const string ArtifactDirectory = "ArtifactFigures";

    /// <summary>Where the containers lie, below the packaged folder and below the folder of downloads.</summary>
    public const string ContainerFolder = "gameassets/android/assetbundles";

    public const string ManifestContainer = "assetbundles";
    public const string ManifestAsset = "AssetBundleManifest";

    public const string Root = "GameAssets/";
    public const string Views = Root + ViewDirectory + "/";
    public const string Figures = Root + FigureDirectory + "/";
    public const string PictureSets = Root + "IconObjectDictionary/";
    public const string Sounds = Root + "Sound/";
    public const string Music = Root + "Music/";

    /// <summary>The theme shares its container with the pieces.</summary>
    public const string Theme = Views + "theme";

    /// <summary>Added to a figure's path, the set of its own pictures, which shares its container.</summary>
    public const string FigurePictures = "/pictures";

    private const string Prefix = "assets/";

    /// <summary>The one spelling of a path or a file name: lower case, forward slashes, no spaces, below "assets/".</summary>
    public static string Normalise(string path)
    {
        var name = path.ToLowerInvariant().Replace('\\', '/').Replace(' ', '_');
        return name.StartsWith(Prefix, StringComparison.Ordinal) ? name : Prefix + name;
    }

    public static string FileOf(string path, AssetKind kind) => Normalise(path) + kind.Extension;

    public static string ContainerOf(string path) => Normalise(path) + ContainerSuffix;

    public static bool IsPiece(string name) => name.StartsWith(Prefix + Views + "pieces/", StringComparison.OrdinalIgnoreCase);

    /// <summary>Whether a relative name stays inside whatever folder it is joined to, on any system.</summary>
    public static bool StaysInside(string name) =>
        name.AsSpan().IndexOfAny(':', '\0') < 0 && name.Split('/', '\\').All(part => part.TrimEnd('.', ' ') != "");
}
