namespace Tessaroon.Protocol;

/// <summary>Seals a single body. A connection keeps a <see cref="PayloadCipher"/> instead, which is set up only once.</summary>
public static class DataMsgEncoder
{
    /// <summary>The payload of a data frame, or null without an AES key.</summary>
    public static byte[]? Encrypt2(byte[] databuff, CryptoKeyConfig? dataKeyConfig)
    {
        if (dataKeyConfig is not { Type: CryptoType.AES }) return null;

        using var cipher = new PayloadCipher(dataKeyConfig);
        var payload = new byte[PayloadCipher.SealedSize(databuff.Length)];
        cipher.Seal(databuff, payload);
        return payload;
    }

    public static void Encrypt(NetMsg msg, CryptoKeyConfig? dataKeyConfig) =>
        msg.Data = Encrypt2(msg.Data ?? [], dataKeyConfig) ?? msg.Data;
}
