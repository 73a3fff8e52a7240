namespace Tessaroon.Client;

/// <summary>The bundle in which a patch travels: the assembly first, then its signed manifest.</summary>
public static class PatchBundle
{
    /// <summary>Below the folder of the bundles.</summary>
    public const string Folder = "assets/gameassets/materials/";

    public static byte[] Pack(byte[] assembly, byte[]? signedManifest)
    {
        var bundle = new AssetContainerWriter().Add("1.assembly", assembly);
        return (signedManifest is null ? bundle : bundle.Add("2.manifest", signedManifest)).ToBytes();
    }
}
