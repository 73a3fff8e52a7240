using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>An AES key and the form in which it travels in a key answer.</summary>
public sealed class AESKeyConfig : CryptoKeyConfig
{
    public AESKeyConfig() => Type = CryptoType.AES;

    public byte EncryptType { get; set; }

    /// <summary>3 is a key of 32 bytes, 2 one of 24, anything else one of 16.</summary>
    public byte KeyType { get; set; }

    public byte[]? IV { get; set; }

    /// <summary>A fresh key of 128 bits.</summary>
    public static AESKeyConfig CreateRandom() => new() { EncryptType = 1, KeyType = 1, Key = RandomNumberGenerator.GetBytes(16) };

    /// <exception cref="EndOfStreamException">The data ends before the key does.</exception>
    public static AESKeyConfig DecodeCryptoData(byte[] bytes)
    {
        using var data = new ByteArray(bytes);
        var config = new AESKeyConfig { EncryptType = data.ReadByteB(), KeyType = data.ReadByteB() };
        var size = config.KeyType switch
        {
            3 => 32,
            2 => 24,
            _ => 16,
        };
        data.ReadShortB();
        config.Key = data.ReadBytes(size);
        return config.Key.Length == size ? config : throw new EndOfStreamException("The key is cut short.");
    }

    public override byte[] CreateCryptoData() => [EncryptType, KeyType, 0, 0, .. Key ?? []];
}
