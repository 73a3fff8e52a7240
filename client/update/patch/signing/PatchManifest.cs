using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>What the maker of a patch signs: which bytes, for which client, and its place among the patches.</summary>
/// <param name="Number">Grows with each patch. To go back, the old code is published under a new number.</param>
/// <param name="Slots">The <see cref="SlotsOfThisClient"/> of the client that it was made for.</param>
public sealed record PatchManifest(string Sha256, int Number, string ClientVersion, string Slots)
{
    /// <summary>The hash of all slots with their signatures; null in a build without slots.</summary>
    public static string? SlotsOfThisClient => typeof(PatchManifest).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .FirstOrDefault(each => each.Key == SlotNames.HashKey)?.Value;

    public static string HashOf(byte[] assembly) => Convert.ToHexString(SHA256.HashData(assembly));

    /// <summary>Two lines: the manifest as JSON, and the signature of that line.</summary>
    public byte[] Sign(ECDsa key)
    {
        var json = JsonSerializer.Serialize(this);
        var signature = key.SignData(Encoding.UTF8.GetBytes(json), HashAlgorithmName.SHA256);
        return Encoding.UTF8.GetBytes($"{json}\n{Convert.ToHexString(signature)}");
    }

    /// <param name="publicKeys">Each is a SubjectPublicKeyInfo in Base64.</param>
    /// <exception cref="PatchException">None of the keys has signed it.</exception>
    public static PatchManifest Open(byte[]? signed, IEnumerable<string> publicKeys)
    {
        var (json, signature) = LinesOf(signed);
        return publicKeys.Any(HasSigned)
            ? JsonSerializer.Deserialize<PatchManifest>(json)!
            : throw new PatchException("no key of this game has signed it");

        bool HasSigned(string publicKey)
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
            return key.VerifyData(Encoding.UTF8.GetBytes(json), Convert.FromHexString(signature), HashAlgorithmName.SHA256);
        }
    }

    /// <summary>The number that a manifest claims, whoever has signed it. For the maker's own files only.</summary>
    public static int NumberOf(byte[]? signed) => JsonSerializer.Deserialize<PatchManifest>(LinesOf(signed).Json)!.Number;

    private static (string Json, string Signature) LinesOf(byte[]? signed) =>
        Encoding.UTF8.GetString(signed ?? []).Split('\n') is [var json, var signature] && signature.All(char.IsAsciiHexDigit)
            ? (json, signature)
            : throw new PatchException("it is unsigned");
}
