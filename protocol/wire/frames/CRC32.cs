using System.Buffers.Binary;
using System.IO.Hashing;

namespace Tessaroon.Protocol;

/// <summary>The checksum of IEEE 802.3, which every data frame carries over its plain body.</summary>
public static class CRC32
{
    public static uint GetCRC32(ReadOnlySpan<byte> data) => Crc32.HashToUInt32(data);

    /// <summary>The checksum with its most significant byte first.</summary>
    public static byte[] GetCRC32Bytes(ReadOnlySpan<byte> data)
    {
        var bytes = new byte[sizeof(uint)];
        BinaryPrimitives.WriteUInt32BigEndian(bytes, GetCRC32(data));
        return bytes;
    }
}
