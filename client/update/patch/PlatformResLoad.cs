namespace Tessaroon.Client;

/// <summary>Reads a patch out of its bundle: the copy below <see cref="RootPath"/> if there is one, else the packaged one.</summary>
public sealed class PlatformResLoad : IResLoad
{
    public const string Platfrom = CPathManager.Platform;

    public string RootPath { get; set; } = $"{CPathManager.Instance.outerResourcesPath}/{PatchBundle.Folder}";

    private static string PackagedRoot => $"{CPathManager.Instance.innerResourcesPath}/{PatchBundle.Folder}";

    public Stream? GetStream(string path)
    {
        Log.Info($"[ResLoad] filePath:{RootOf(path)}{path}");
        return Read(path, PatchBundle.AssemblyIn) is { } assembly ? new MemoryStream(assembly) : null;
    }

    public byte[]? GetManifest(string path) => Read(path, PatchBundle.ManifestIn);

    /// <summary>A loader for each copy that exists, the downloaded one first.</summary>
    internal static IEnumerable<IResLoad> Copies() => new PlatformResLoad[] { new(), new() { RootPath = PackagedRoot } }
        .Where(loader => File.Exists(loader.RootPath + hotMgr.ResName));

    internal static void FetchAgainIfDamaged(string path)
    {
        var isDownloaded = File.Exists(new PlatformResLoad().RootPath + path);
        if (isDownloaded && ResourcesUpdateManager.Instance.ForgetIfDamaged(PatchBundle.Folder + path))
            GameUpdateManager.CheckBundlesAtNextStart();
    }

    private string RootOf(string path) => File.Exists(RootPath + path) ? RootPath : PackagedRoot;

    /// <summary>A bundle that cannot be opened is logged by the container.</summary>
    private byte[]? Read(string path, Func<AssetContainer, byte[]?> asset)
    {
        using var bundle = AssetContainer.Open(RootOf(path), path);
        return bundle is null ? null : asset(bundle);
    }
}
