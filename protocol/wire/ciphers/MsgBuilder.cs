using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>The client's side of the key exchange, with the key pair of its latest offer.</summary>
public static class MsgBuilder
{
    private const int PieceSize = 116;

    public static RSAKeyConfig? clientRsaKeyConfig { get; private set; }

    public static NetMsg BuildConnectMsg() => BuildConnectMsg(out _);

    /// <param name="pair">What the answer is read with, also when another connection has made its offer meanwhile.</param>
    public static NetMsg BuildConnectMsg(out RSAKeyConfig pair)
    {
        pair = NewKeyPair();
        return KeyExchange.Offer(pair);
    }

    /// <summary>Only proves that an answer fits the latest offer; <see cref="KeyExchange.ReadAnswer"/> gives its key.</summary>
    public static void DecryptServerAesKey(byte[] datas) =>
        RSACrypto.Decrypt(datas, clientRsaKeyConfig ?? throw new InvalidOperationException("No key has been offered."));

    /// <summary>A new public key that only the holder of <see cref="RSACrypto.ServerPublicKey"/> can read.</summary>
    public static byte[] GetPublicKey()
    {
        using var serverKey = RSA.Create();
        serverKey.ImportSubjectPublicKeyInfo(Convert.FromBase64String(RSACrypto.ServerPublicKey), out _);
        return [.. NewKeyPair().PublicKeyBytes.Chunk(PieceSize).SelectMany(piece => RSACrypto.Encrypt(piece, serverKey))];
    }

    private static RSAKeyConfig NewKeyPair() => clientRsaKeyConfig = RSACrypto.CreateRSAKey();
}
