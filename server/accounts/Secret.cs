using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Server;

/// <summary>Tokens and session ids. They are stored only as hashes, so the data folder lets nobody in.</summary>
internal static class Secret
{
    public static string New() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    public static byte[] Hash(string? secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret ?? ""));

    public static bool Equal(string? one, string? other) => CryptographicOperations.FixedTimeEquals(Hash(one), Hash(other));

    /// <summary>Hides a key under a token that serves for no other key. Doing it twice gives the key back.</summary>
    public static byte[] Veil(byte[] key, string token) => [.. key.Zip(Hash($"key of {token}"), (one, other) => (byte)(one ^ other))];
}
