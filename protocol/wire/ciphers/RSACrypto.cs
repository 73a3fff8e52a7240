using System.Diagnostics;
using System.Numerics;
using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>RSA as the servers speak it: 1024 bits, public exponent 3, one PKCS#1 v1.5 block at a time.</summary>
public static class RSACrypto
{
    public const int KEY_SIZE = 1024;

    private const int Exponent = 3;

    /// <summary>A setting: the server's SubjectPublicKeyInfo in base64, for <see cref="MsgBuilder.GetPublicKey"/>.</summary>
    public static string ServerPublicKey { get; set; } = "";

    /// <summary>Takes some tens of milliseconds, so it is not for the main thread.</summary>
    public static RSAKeyConfig CreateRSAKey()
    {
        var primes = new List<BigInteger>();
        foreach (var q in RandomPrimes().Where(prime => (prime - 1) % Exponent != 0))
        {
            var p = primes.Find(earlier => (earlier * q).GetBitLength() == KEY_SIZE);
            if (!p.IsZero) return new RSAKeyConfig(RSA.Create(PairOf(p, q)));

            primes.Add(q);
        }

        throw new UnreachableException();
    }

    public static byte[] Encrypt(byte[] data, RSAKeyConfig config) => Encrypt(data, config.KeyPair);

    public static byte[] Encrypt(byte[] data, RSA key) => key.Encrypt(data, RSAEncryptionPadding.Pkcs1);

    public static byte[] Decrypt(byte[] data, RSAKeyConfig config) => config.KeyPair.Decrypt(data, RSAEncryptionPadding.Pkcs1);

    // The platform makes keys only with exponent 65537, but its primes are well tested and every second one suits exponent 3.
    private static IEnumerable<BigInteger> RandomPrimes()
    {
        while (true)
        {
            using var donor = RSA.Create(KEY_SIZE);
            var parameters = donor.ExportParameters(includePrivateParameters: true);
            yield return new BigInteger(parameters.P, isUnsigned: true, isBigEndian: true);
            yield return new BigInteger(parameters.Q, isUnsigned: true, isBigEndian: true);
        }
    }

    private static RSAParameters PairOf(BigInteger p, BigInteger q)
    {
        const int Whole = KEY_SIZE / 8;
        const int Half = Whole / 2;

        // Both p - 1 and q - 1 leave 1 when divided by 3, and so does their product: this division has no remainder.
        var d = (2 * (p - 1) * (q - 1) + 1) / Exponent;
        return new RSAParameters
        {
            Exponent = [Exponent],
            Modulus = BigEndian(p * q, Whole),
            D = BigEndian(d, Whole),
            P = BigEndian(p, Half),
            Q = BigEndian(q, Half),
            DP = BigEndian(d % (p - 1), Half),
            DQ = BigEndian(d % (q - 1), Half),
            InverseQ = BigEndian(BigInteger.ModPow(q, p - 2, p), Half),
        };
    }

    private static byte[] BigEndian(BigInteger value, int size)
    {
        var bytes = value.ToByteArray(isUnsigned: true, isBigEndian: true);
        return [.. new byte[size - bytes.Length], .. bytes];
    }
}
