/*
 * Takes big-endian values one after another from a byte array. Every read goes through Take, which
 * checks the range and moves contentIndex on. Values must be read in the order and with the types
 * they were written in, since the data holds no tags to check against.
 */
using System.Buffers.Binary;
using System.Text;

namespace Tessaroon.Client;

/// <summary>Reads what a <see cref="ByteBuffer_Writer"/> wrote. A read beyond the end fails and does not move on.</summary>
public sealed class ByteBuffer_Reader(byte[] contentBytes, Encoding? encoding = null)
{
    private bool isClosed;

    public int contentIndex { get; private set; }
    public int Remaining => contentBytes.Length - contentIndex;

    public bool ReadBoolean() => ReadByte() != 0;
    public byte ReadByte() => Take(1)[0];
    public sbyte ReadSByte() => (sbyte)ReadByte();
    public char ReadChar() => (char)ReadUInt16();
    public short ReadInt16() => BinaryPrimitives.ReadInt16BigEndian(Take(2));
    public ushort ReadUInt16() => BinaryPrimitives.ReadUInt16BigEndian(Take(2));
    public int ReadInt32() => BinaryPrimitives.ReadInt32BigEndian(Take(4));
    public uint ReadUInt32() => BinaryPrimitives.ReadUInt32BigEndian(Take(4));
    public long ReadInt64() => BinaryPrimitives.ReadInt64BigEndian(Take(8));
    public ulong ReadUInt64() => BinaryPrimitives.ReadUInt64BigEndian(Take(8));
    public float ReadSingle() => BinaryPrimitives.ReadSingleBigEndian(Take(4));
    public double ReadDouble() => BinaryPrimitives.ReadDoubleBigEndian(Take(8));
    /// <summary>
    /// The 16-bit prefix counts bytes, not characters: a single é in UTF-8 has the prefix 2.
    /// </summary>
    public string ReadString() => (encoding ?? Encoding.UTF8).GetString(Take(ReadUInt16()));
    public byte[] ReadBytes(int count) => Take(count).ToArray();
    public void Close() => isClosed = true;

    private ReadOnlySpan<byte> Take(int count)
    {
        ObjectDisposedException.ThrowIf(isClosed, this);
        // AsSpan throws before contentIndex moves, so keep this order. The span is a view of
        // contentBytes, which is why ReadBytes copies it.
        var taken = contentBytes.AsSpan(contentIndex, count);
        contentIndex += count;
        return taken;
    }
}
