/*
 * Keeps one memory stream behind a binary reader and a binary writer, so reads and writes move the
 * same position. Numbers pass through the little-endian reader and writer, and the B variants
 * reverse their bytes on top of that. After writing, Position must be set back before the same
 * data can be read, while Bytes gives the content from any position. NetMsgEncoder builds its
 * frames this way.
 */
using System.Buffers.Binary;
using System.Text;

namespace Tessaroon.Protocol;

/// <summary>A growing buffer with one position for reads and writes. Names that end in B are big-endian, the others little.</summary>
public class ByteArray : IDisposable
{
    /// <summary>
    /// Made from a capacity and not over a caller's array, so it can grow and permits the GetBuffer
    /// call in Bytes.
    /// </summary>
    private readonly MemoryStream _stream;
    private readonly BinaryReader _reader;
    private readonly BinaryWriter _writer;
    private bool disposedValue;

    public ByteArray()
        : this(0)
    {
    }

    /// <summary>
    /// The size only reserves capacity: the content starts empty, and Bytes leaves unused room out.
    /// </summary>
    public ByteArray(int buffSize)
    {
        _stream = new MemoryStream(buffSize);
        _reader = new BinaryReader(_stream, Encoding.UTF8);
        _writer = new BinaryWriter(_stream, Encoding.UTF8);
    }

    public ByteArray(byte[] buff)
        : this(buff, 0, buff.Length)
    {
    }

    public ByteArray(byte[] buff, int start, int size)
        : this(size)
    {
        // Copies the bytes, so later changes to the caller's array do not show here. The write
        // leaves the position at the end, hence the rewind before the first read.
        _stream.Write(buff, start, size);
        _stream.Position = 0;
    }

    /// <summary>
    /// May be set beyond the end: ReadAvailable is then false, ReadBytes gives nothing, and a write
    /// fills the gap with zeros.
    /// </summary>
    public int Position
    {
        get => (int)_stream.Position;
        set => _stream.Position = value;
    }

    public bool ReadAvailable => _stream.Position < _stream.Length;

    /// <summary>A copy of the whole content, wherever the position stands.</summary>
    public byte[] Bytes => _stream.GetBuffer()[..(int)_stream.Length];

    /// <summary>
    /// Like the other fixed-size reads, it throws EndOfStreamException when too few bytes are left.
    /// </summary>
    public bool ReadBool() => _reader.ReadBoolean();

    public byte ReadByte() => _reader.ReadByte();

    public sbyte ReadSByte() => _reader.ReadSByte();

    public short ReadShort() => _reader.ReadInt16();

    public ushort ReadUshort() => _reader.ReadUInt16();

    public int ReadInt() => _reader.ReadInt32();

    public uint ReadUint() => _reader.ReadUInt32();

    public long ReadLong() => _reader.ReadInt64();

    public ulong ReadUlong() => _reader.ReadUInt64();

    public float ReadFloat() => _reader.ReadSingle();

    public double ReadDouble() => _reader.ReadDouble();

    public byte ReadByteB() => ReadByte();

    /// <summary>
    /// The bytes 01 02 are read as 0x0201 and reversed to 0x0102, which is 258.
    /// </summary>
    public short ReadShortB() => BinaryPrimitives.ReverseEndianness(ReadShort());

    public ushort ReadUShortB() => BinaryPrimitives.ReverseEndianness(ReadUshort());

    public int ReadIntB() => BinaryPrimitives.ReverseEndianness(ReadInt());

    public uint ReadUIntB() => BinaryPrimitives.ReverseEndianness(ReadUint());

    public long ReadLongB() => BinaryPrimitives.ReverseEndianness(ReadLong());

    public ulong ReadULongB() => BinaryPrimitives.ReverseEndianness(ReadUlong());

    /// <summary>Reads UTF-8 behind a count of seven bits a byte.</summary>
    public string ReadString() => _reader.ReadString();

    /// <summary>Reads UTF-8 behind a little-endian count of four bytes.</summary>
    public string ReadUTF() => Encoding.UTF8.GetString(ReadBytes(ReadInt()));

    /// <summary>Gives fewer bytes when the data ends first; a wild count from a peer therefore reserves no memory.</summary>
    public byte[] ReadBytes(int length) => _reader.ReadBytes((int)Math.Min(length, Math.Max(0, _stream.Length - _stream.Position)));

    public void WriteByte(byte value) => _writer.Write(value);

    public void WriteSByte(sbyte value) => _writer.Write(value);

    public void WriteShort(short value) => _writer.Write(value);

    public void WriteUshort(ushort value) => _writer.Write(value);

    public void WriteInt(int value) => _writer.Write(value);

    public void WriteUint(uint value) => _writer.Write(value);

    public void WriteLong(long value) => _writer.Write(value);

    public void WriteUlong(ulong value) => _writer.Write(value);

    public void WriteByteB(byte value) => WriteByte(value);

    public void WriteShortB(short value) => WriteShort(BinaryPrimitives.ReverseEndianness(value));

    public void WriteUShortB(ushort value) => WriteUshort(BinaryPrimitives.ReverseEndianness(value));

    /// <summary>
    /// The value 5 is reversed to 0x05000000, which the little-endian writer puts out as 00 00 00
    /// 05.
    /// </summary>
    public void WriteIntB(int value) => WriteInt(BinaryPrimitives.ReverseEndianness(value));

    public void WriteUIntB(uint value) => WriteUint(BinaryPrimitives.ReverseEndianness(value));

    public void WriteLongB(long value) => WriteLong(BinaryPrimitives.ReverseEndianness(value));

    public void WriteULongB(ulong value) => WriteUlong(BinaryPrimitives.ReverseEndianness(value));

    /// <summary>
    /// Puts the UTF-8 byte count first, seven bits a byte, so ReadString reads it back and ReadUTF
    /// does not.
    /// </summary>
    public void WriteString(string value) => _writer.Write(value);

    /// <summary>
    /// Writes no count, so whoever reads must know the length from elsewhere.
    /// </summary>
    public void WriteBytes(byte[] value) => _writer.Write(value);

    /// <summary>
    /// Copies the whole of the other stream, whatever its position, to the current position here.
    /// </summary>
    public void WriteStream(MemoryStream stream) => stream.WriteTo(_stream);

    public void Dispose()
    {
        Dispose(true);
        GC.SuppressFinalize(this);
    }

    protected virtual void Dispose(bool disposing)
    {
        if (disposing && !disposedValue)
        {
            _writer.Dispose();
            _reader.Dispose();
            _stream.Dispose();
        }

        disposedValue = true;
    }
}
