using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Makes the key for patches, and puts a signed patch into the folder of a content server.</summary>
public sealed class PatchCommand : ICommand
{
    public string Name => "patch";

    public string Usage => """
        patch key FILE
            makes a private key, and prints the setting with its public half
        patch pack ASSEMBLY KEY NUMBER FOLDER
            signs a patch for this build and puts it into a content folder, which begins as the packaged data without bundles
        """;

    public int Run(string[] arguments)
    {
        try
        {
            switch (arguments)
            {
                case ["key", var file]:
                    Console.WriteLine($"\"PatchKeys\": [\"{MakeKey(file)}\"],");
                    return 0;
                case ["pack", var assembly, var key, var text, var folder] when int.TryParse(text, CultureInfo.InvariantCulture, out var n):
                    Console.WriteLine($"Patch {n} is part of asset version {Pack(assembly, key, n, folder)} in {folder}");
                    return 0;
                default:
                    return 2;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or CryptographicException or ArgumentException
            or JsonException or PatchException)
        {
            Console.Error.WriteLine($"error: {error.Message}");
            return 1;
        }
    }

    /// <summary>Never overwrites a file: games in the field may know only the old key.</summary>
    /// <returns>The public key.</returns>
    public static string MakeKey(string file)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;

        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var writer = new StreamWriter(file, options);
        writer.WriteLine(key.ExportPkcs8PrivateKeyPem());
        return Convert.ToBase64String(key.ExportSubjectPublicKeyInfo());
    }

    /// <returns>The folder's new asset version, by which clients know that there is something to fetch.</returns>
    private static int Pack(string assemblyFile, string keyFile, int number, string folder)
    {
        var slots = PatchManifest.SlotsOfThisClient ?? throw new PatchException("This build has no patch slots.");
        var assembly = File.ReadAllBytes(assemblyFile);
        var bundle = Path.Combine(folder, AssetNames.ContainerFolder, PatchBundle.Folder, hotMgr.ResName);
        if (NumberIn(bundle) is var last && number <= last)
        {
            // Each game would give up the patch that it has, and refuse this one.
            throw new PatchException($"The number must be higher than {last}.");
        }

        using var key = ECDsa.Create();
        key.ImportFromPem(File.ReadAllText(keyFile));

        var versionFile = Path.Combine(folder, GameUpdateManager.GameVersionTxt);
        if (!File.Exists(versionFile)) CopyPackagedData(folder);

        var version = JsonSerializer.Deserialize<VersionData>(File.ReadAllText(versionFile))!;
        var manifest = new PatchManifest(PatchManifest.HashOf(assembly), number, version.GameVersion, slots);
        SafeFile.Write(bundle, PatchBundle.Pack(assembly, manifest.Sign(key)));
        SafeFile.Write(versionFile, JsonSerializer.SerializeToUtf8Bytes(version with { AssetVersion = version.AssetVersion + 1 }));
        return version.AssetVersion + 1;
    }

    private static int NumberIn(string bundleFile)
    {
        using var bundle = AssetContainer.Open(Path.GetDirectoryName(bundleFile)!, Path.GetFileName(bundleFile));
        return bundle is null ? 0 : PatchManifest.NumberOf(PatchBundle.ManifestIn(bundle));
    }

    /// <summary>Of the bundles only the manifest: a game fetches every bundle in the folder, even those it came with.</summary>
    private static void CopyPackagedData(string folder)
    {
        if (!Directory.Exists(ContentFolders.Data)) throw new PatchException("There is no packaged data yet. Build the game first.");
        var bundles = Path.GetFullPath(Path.Combine(ContentFolders.Data, AssetNames.ContainerFolder));
        var files = Directory.GetFiles(ContentFolders.Data, "*", SearchOption.AllDirectories)
            .Where(file => !file.StartsWith(bundles, StringComparison.Ordinal))
            .Append(Path.Combine(bundles, AssetNames.ManifestContainer));
        foreach (var file in files)
        {
            var copy = Path.Combine(folder, Path.GetRelativePath(ContentFolders.Data, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }
}
