namespace Tessaroon.Protocol;

/// <summary>The ciphers that a key answer can name.</summary>
public static class CryptoType
{
    public const byte NULL = 0;
    public const byte AES = 1;
}
