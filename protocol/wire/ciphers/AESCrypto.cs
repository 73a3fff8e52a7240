using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>AES in CBC mode with zero fill. There is no fallback key: one that every copy holds protects nothing.</summary>
public static class AESCrypto
{
    /// <exception cref="CryptographicException">The config holds no key, or none of a valid size.</exception>
    public static Aes CreateCipher(CryptoKeyConfig keyConfig)
    {
        if (keyConfig is not { Type: CryptoType.AES, Key: { Length: 16 or 24 or 32 } key })
        {
            throw new CryptographicException("There is no AES key.");
        }

        var cipher = Aes.Create();
        cipher.Mode = CipherMode.CBC;
        cipher.Padding = PaddingMode.Zeros;
        cipher.Key = key;
        if (keyConfig is AESKeyConfig { IV: { Length: > 0 } vector }) cipher.IV = vector;

        return cipher;
    }

    /// <summary>Encrypts under a fresh vector, which is left in the config.</summary>
    public static byte[] Encrypt(byte[] data, AESKeyConfig keyConfig)
    {
        using var cipher = CreateCipher(keyConfig);
        cipher.GenerateIV();
        keyConfig.IV = cipher.IV;
        return cipher.EncryptCbc(data, keyConfig.IV, cipher.Padding);
    }

    /// <summary>Decrypts under the config's vector; the zeros that filled the last block stay.</summary>
    public static byte[] Decrypt(byte[] data, AESKeyConfig keyConfig)
    {
        using var cipher = CreateCipher(keyConfig);
        var vector = keyConfig.IV is { Length: > 0 } given ? given : throw new CryptographicException("There is no vector.");
        return cipher.DecryptCbc(data, vector, cipher.Padding);
    }
}
