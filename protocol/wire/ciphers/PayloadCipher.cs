using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Tessaroon.Protocol;

/// <summary>The payload of data frames: checksum, plain length, vector, cipher text. One thread may seal while another opens.</summary>
public sealed class PayloadCipher(CryptoKeyConfig key) : IDisposable
{
    private const int BlockSize = 16;
    private const int LengthAt = 4;
    private const int VectorAt = 8;
    private const int TextAt = VectorAt + BlockSize;

    private readonly Aes sealer = AESCrypto.CreateCipher(key);
    private readonly Aes opener = AESCrypto.CreateCipher(key);

    public static int SealedSize(int bodySize) => TextAt + (bodySize + BlockSize - 1) / BlockSize * BlockSize;

    public static ReadOnlySpan<byte> VectorOf(ReadOnlySpan<byte> payload) => payload[VectorAt..TextAt];

    /// <summary>Fills the first <see cref="SealedSize"/> bytes of <paramref name="payload"/>.</summary>
    public void Seal(ReadOnlySpan<byte> body, Span<byte> payload)
    {
        var vector = payload[VectorAt..TextAt];
        BinaryPrimitives.WriteUInt32BigEndian(payload, CRC32.GetCRC32(body));
        BinaryPrimitives.WriteInt32BigEndian(payload[LengthAt..], body.Length);
        RandomNumberGenerator.Fill(vector);
        if (!body.IsEmpty) sealer.EncryptCbc(body, vector, payload[TextAt..], PaddingMode.Zeros);
    }

    /// <summary>Decrypts in place and gives the body.</summary>
    /// <exception cref="FrameException">The lengths do not fit together, or the checksum is wrong.</exception>
    public ReadOnlySpan<byte> Open(Span<byte> payload)
    {
        if (payload.Length < TextAt || (payload.Length - TextAt) % BlockSize != 0)
        {
            throw new FrameException($"AESCrypto.Decrypt error {payload.Length} bytes are no header with whole blocks behind it");
        }

        var text = payload[TextAt..];
        var size = BinaryPrimitives.ReadInt32BigEndian(payload[LengthAt..]);
        if (size < 0 || size > text.Length)
        {
            throw new FrameException($"a body of {size} bytes cannot lie in a cipher text of {text.Length}");
        }

        if (!text.IsEmpty) opener.DecryptCbc(text, VectorOf(payload), text, PaddingMode.None);

        var body = text[..size];
        return CRC32.GetCRC32(body) == BinaryPrimitives.ReadUInt32BigEndian(payload) ? body : throw new FrameException("crc check error");
    }

    public void Dispose()
    {
        sealer.Dispose();
        opener.Dispose();
    }
}
