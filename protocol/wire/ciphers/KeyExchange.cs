using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>The two frames in which a client offers its public key and the server answers with the key of the session.</summary>
public static class KeyExchange
{
    public static NetMsg Offer(RSAKeyConfig clientKey)
    {
        using var offer = new ByteArray();
        WriteCounted(offer, clientKey.PublicKeyBytes);
        offer.WriteBytes([1, 1]);
        return new NetMsg(MsgType.CONNECT) { Data = offer.Bytes };
    }

    /// <summary>Wraps <paramref name="key"/> for the sender of an offer, given as the bytes behind its type.</summary>
    /// <exception cref="FrameException">The offer holds no public key of the agreed size.</exception>
    public static NetMsg Answer(ReadOnlySpan<byte> offer, CryptoKeyConfig key)
    {
        using var offered = new ByteArray(offer.ToArray());
        using var clientKey = RSA.Create();
        using var answer = new ByteArray();
        WriteCounted(answer, []);
        answer.WriteByteB(key.Type);
        WriteCounted(answer, key.CreateCryptoData());
        try
        {
            clientKey.ImportSubjectPublicKeyInfo(ReadCounted(offered), out _);
            return clientKey.KeySize == RSACrypto.KEY_SIZE
                ? new NetMsg(MsgType.ESTABLISH) { Data = RSACrypto.Encrypt(answer.Bytes, clientKey) }
                : throw new FrameException($"the offered key has {clientKey.KeySize} bits");
        }
        catch (Exception error) when (error is CryptographicException or EndOfStreamException)
        {
            throw new FrameException("the key offer holds no public key", error);
        }
    }

    /// <summary>Unwraps the key of an answer, given as the bytes behind its type.</summary>
    /// <exception cref="FrameException">The answer was not made for <paramref name="clientKey"/>, or it holds no AES key.</exception>
    public static CryptoKeyConfig ReadAnswer(ReadOnlySpan<byte> answer, RSAKeyConfig clientKey)
    {
        try
        {
            using var plain = new ByteArray(RSACrypto.Decrypt(answer.ToArray(), clientKey));
            ReadCounted(plain);
            var algorithm = plain.ReadByteB();
            return KeyConfigFactory.Create(algorithm, ReadCounted(plain))
                ?? throw new FrameException($"the key answer names cipher {algorithm}, which is not AES");
        }
        catch (Exception error) when (error is CryptographicException or EndOfStreamException)
        {
            throw new FrameException("the key answer cannot be read", error);
        }
    }

    private static void WriteCounted(ByteArray target, byte[] bytes)
    {
        target.WriteShortB((short)bytes.Length);
        target.WriteBytes(bytes);
    }

    private static byte[] ReadCounted(ByteArray source) => source.ReadBytes(source.ReadUShortB());
}
