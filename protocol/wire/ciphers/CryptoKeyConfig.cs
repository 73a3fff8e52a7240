namespace Tessaroon.Protocol;

/// <summary>The key of one game session, which outlives its connections.</summary>
public abstract class CryptoKeyConfig
{
    public byte Type { get; set; }

    public byte[]? Key { get; set; }

    /// <summary>The key as a key answer carries it.</summary>
    public abstract byte[] CreateCryptoData();
}
