using System.Globalization;
using System.Text;

namespace Tessaroon.Client;

/// <summary>Decides whether a patch may run. It then has all rights of the game, so this check is the only fence.</summary>
internal static class PatchCheck
{
    /// <summary>A file of its own, because a log-out empties the settings.</summary>
    private static string NumberFile => Path.Combine(Host.Current.DataFolder, "patch-number.txt");

    private static int LastNumber =>
        int.TryParse(CFileSytem.ReadAStringFile(NumberFile), CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <exception cref="PatchException">With the reason.</exception>
    public static PatchManifest Pass(byte[] assembly, byte[]? signedManifest)
    {
        var manifest = PatchManifest.Open(signedManifest, GameConfigManager.Instance.PatchKeys);
        Require(manifest.Sha256 == PatchManifest.HashOf(assembly), "it has been changed since it was signed");
        Require(manifest.ClientVersion == GlobalConstants.ClientVersion, $"it is made for another client, {manifest.ClientVersion}");
        Require(manifest.Slots == PatchManifest.SlotsOfThisClient, "it is made for another build of this client");
        Require(manifest.Number >= LastNumber, $"number {manifest.Number} is older than the last, {LastNumber}");
        return manifest;
    }

    public static void Remember(PatchManifest accepted)
    {
        if (accepted.Number == LastNumber) return;
        var text = accepted.Number.ToString(CultureInfo.InvariantCulture);
        UpdateFiles.Try(NumberFile, () => SafeFile.Write(NumberFile, Encoding.UTF8.GetBytes(text)));
    }

    private static void Require(bool holds, string otherwise)
    {
        if (!holds) throw new PatchException(otherwise);
    }
}
