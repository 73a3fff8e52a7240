namespace Tessaroon.Client;

/// <summary>Keeps the list of the extra fonts that the player's language needs beside the game's own.</summary>
/// <remarks>No such font comes with the game: the engine takes missing letters from the system's fonts.</remarks>
public sealed class DoFont : Singleton<DoFont>
{
    private const string rootAssetDir = AssetNames.Root + "Fonts/";
    private const string Always = "OpenSans_ExtraBold SDF", Chinese = "DroidSansFallbackBold SDF", Korean = "GothicA1-Medium SDF";

    private static readonly string[] _allFontNames =
        ["droidsansfallbackbold_sdf", "droidsansfallbackbold_sdf_1", "gothica1-black_sdf", "gothica1-medium_sdf", "tahomabd_sdf"];

    private readonly List<(string Name, object? Asset)> fallbacks = [(Always, null)];

    /// <summary>Keeps the bundles of the extra fonts from being loaded.</summary>
    public bool _dofilter { get; set; }

    public IEnumerable<string> Fallbacks => fallbacks.Select(font => font.Name);

    /// <summary>The name under which a bundle is opened; empty for one that must not be.</summary>
    public static string FilterFont(string name)
    {
        if (Existing is not { _dofilter: true }) return name;
        return _allFontNames.Any(font => name.Contains(font, StringComparison.Ordinal)) ? "" : name.ToLowerInvariant();
    }

    public void AdjustFont()
    {
        _dofilter = false;
        attach(PlayerModel.Instance.LanguageSetting switch { "Chinese" => Chinese, "Korean" => Korean, _ => "" });
    }

    [Uncalled]
    public void AttachAllFont()
    {
        _dofilter = false;
        foreach (var name in (string[])[Chinese, "GothicA1-Black SDF", Korean, "tahomabd SDF"]) attachOnly(name);
    }

    public void attach(string? fontName)
    {
        Reset();
        attachOnly(fontName);
    }

    public void attachOnly(string? fontName)
    {
        if (string.IsNullOrEmpty(fontName) || Fallbacks.Any(name => name.Contains(fontName, StringComparison.Ordinal))) return;
        fallbacks.Add((fontName, loadTMFAsset<object>(fontName, ".asset")));
    }

    public void Reset()
    {
        foreach (var (_, asset) in fallbacks.Where(font => font.Name != Always && font.Asset is not null))
        {
            AssetManager.Instance.UnloadAsset(asset);
        }

        fallbacks.RemoveAll(font => font.Name != Always);
    }

    public T? loadTMFAsset<T>(string resourceRelativeFile, string ext) where T : class =>
        ResourcesManager.instance.Contains(rootAssetDir + resourceRelativeFile, ext)
            ? AssetManager.Instance.LoadOneAssetItemWithPathAndExt<T>(rootAssetDir + resourceRelativeFile, ext)
            : null;
}
