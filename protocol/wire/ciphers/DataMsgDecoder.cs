using System.Diagnostics;
using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>Opens a single payload. What cannot be opened is traced and stays as it is.</summary>
public static class DataMsgDecoder
{
    public static void Decrypt(DataMsg msg, CryptoKeyConfig? dataKeyConfig)
    {
        if (dataKeyConfig is null) Trace.TraceError("dataKeyConfig is null");

        if (dataKeyConfig is not { Type: CryptoType.AES }) return;

        try
        {
            using var cipher = new PayloadCipher(dataKeyConfig);
            msg.Data = cipher.Open(msg.Data.ToArray()).ToArray();
        }
        catch (Exception error) when (error is FrameException or CryptographicException)
        {
            Trace.TraceError("dataKeyConfig is exception==={0}", error.Message);
        }
    }
}
