using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Client;

/// <summary>
/// A cipher keyed by bytes or by passwords. A failure is logged and gives null or false. Its derivation of keys is weak and it
/// authenticates nothing: it is for data in this format, not for new secrets.
/// </summary>
public abstract class Crypter<T>(T algorithm) : IDisposable where T : SymmetricAlgorithm
{
    private const int SaltLength = 32;

    public byte[] Key { get => algorithm.Key; set => algorithm.Key = value; }
    public byte[] IV { get => algorithm.IV; set => algorithm.IV = value; }

    public void GenerateKeyAndIV()
    {
        algorithm.GenerateKey();
        algorithm.GenerateIV();
    }

    /// <summary>Derives both with the client setting "CRYPTER_SALT", which has 32 characters.</summary>
    public bool SetPasswords(string keyPassword, string ivPassword) => Failures.LoggedAsDefault(() =>
    {
        var salt = ConfClientSetting.Get("CRYPTER_SALT")?.value;
        if (salt?.Length != SaltLength) throw new CryptographicException($"The client setting CRYPTER_SALT needs {SaltLength} characters");
        Key = Derive(keyPassword, salt, algorithm.LegalKeySizes[0].MinSize);
        IV = Derive(ivPassword, salt, algorithm.LegalBlockSizes[0].MinSize);
        return true;
    });

    public byte[]? Encrypt(byte[] data) => Failures.LoggedAsDefault(() =>
    {
        byte[] counted = [0, 0, 0, 0, .. data];
        BinaryPrimitives.WriteInt32LittleEndian(counted, data.Length);
        return algorithm.EncryptCbc(counted, IV);
    });

    public byte[]? Decrypt(byte[] data) => Failures.LoggedAsDefault(() =>
    {
        var counted = algorithm.DecryptCbc(data, IV);
        return BinaryPrimitives.TryReadUInt32LittleEndian(counted, out var length) && length <= counted.Length - sizeof(int)
            ? counted.AsSpan(sizeof(int), (int)length).ToArray()
            : throw new CryptographicException("data corrupted.");
    });

    public bool Encrypt(Stream from, Stream to) => Copy(from, to, algorithm.CreateEncryptor);

    public bool Decrypt(Stream from, Stream to) => Copy(from, to, algorithm.CreateDecryptor);

    public void Dispose() => algorithm.Clear();

    // PBKDF1 with two rounds.
    private static byte[] Derive(string password, string salt, int bits) =>
        SHA1.HashData(SHA1.HashData([.. Encoding.UTF8.GetBytes(password), .. Encoding.ASCII.GetBytes(salt)]))[..(bits / 8)];

    private static bool Copy(Stream from, Stream to, Func<ICryptoTransform> direction) => Failures.LoggedAsDefault(() =>
    {
        using var transform = direction();
        using var output = new CryptoStream(to, transform, CryptoStreamMode.Write, leaveOpen: true);
        from.CopyTo(output, 10 * transform.InputBlockSize);
        return true;
    });
}
