namespace Tessaroon.Client;

/// <summary>The bundle in which a patch travels: the assembly first, then its signed manifest.</summary>
public static class PatchBundle
{
    /// <summary>Below the folder of the bundles.</summary>
    public const string Folder = "assets/gameassets/materials/";

    /// <summary>A bundle is unpacked before anybody knows who made it, and a small one can claim to hold a lot.</summary>
    public const int LargestAsset = 16 << 20;

    public static byte[] Pack(byte[] assembly, byte[]? signedManifest)
    {
        var bundle = new AssetContainerWriter().Add("1.assembly", assembly);
        return (signedManifest is null ? bundle : bundle.Add("2.manifest", signedManifest)).ToBytes();
    }

    /// <exception cref="PatchException">The bundle is empty.</exception>
    public static byte[] AssemblyIn(AssetContainer bundle) => Read(bundle, asset: 0) ?? throw new PatchException("its bundle is empty");

    public static byte[]? ManifestIn(AssetContainer bundle) => Read(bundle, asset: 1);

    private static byte[]? Read(AssetContainer bundle, int asset) =>
        bundle.Names.ElementAtOrDefault(asset) is { } name ? bundle.Read(name, LargestAsset) : null;
}
