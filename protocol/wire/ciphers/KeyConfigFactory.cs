namespace Tessaroon.Protocol;

/// <summary>Makes the key that a key answer describes, or none for a cipher that we do not speak.</summary>
public static class KeyConfigFactory
{
    public static CryptoKeyConfig? Create(byte alg, byte[] dataKey) =>
        alg == CryptoType.AES ? AESKeyConfig.DecodeCryptoData(dataKey) : null;
}
