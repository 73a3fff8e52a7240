using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Rules;

/// <summary>Proves that a report of a payment comes from the store account of the player who made the order.</summary>
public static class StoreSignature
{
    /// <summary>The hash of the account's SDK token, which is all that the server keeps of it.</summary>
    public static byte[] KeyOf(string sdkToken) => SHA256.HashData(Encoding.UTF8.GetBytes(sdkToken));

    /// <summary>The order is enough to sign: it fixes player, pack and amount, and is granted only once.</summary>
    public static string Of(byte[] key, string orderId) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes($"paid {orderId}")));
}
