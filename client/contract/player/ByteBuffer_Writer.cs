using System.Text;

namespace Tessaroon.Client;

/// <summary>Appends numbers, texts and blocks to a stream: big-endian, with no gaps and no tags.</summary>
public sealed class ByteBuffer_Writer(MemoryStream stream, Encoding? encoding = null)
{
    private readonly MemoryStream stream = stream ?? throw new ArgumentNullException(nameof(stream), "MemoryStream == null");
    private readonly Encoding encoding = encoding ?? Encoding.UTF8;

    public ByteBuffer_Writer() : this(new MemoryStream()) { }

    /// <summary>Overwrites the array from its start, and fails when it is full.</summary>
    public ByteBuffer_Writer(byte[] bytes, Encoding? encoding = null) : this(new MemoryStream(bytes), encoding) { }

    public void Write(bool value) => Write((byte)(value ? 1 : 0));
    public void Write(byte value) => WriteNumber(value);
    public void Write(sbyte value) => WriteNumber(value);
    public void Write(char value) => WriteNumber(value);
    public void Write(short value) => WriteNumber(value);
    public void Write(ushort value) => WriteNumber(value);
    public void Write(int value) => WriteNumber(value);
    public void Write(uint value) => WriteNumber(value);
    public void Write(long value) => WriteNumber(value);
    public void Write(ulong value) => WriteNumber(value);
    public void Write(float value) => Write(BitConverter.SingleToInt32Bits(value));
    public void Write(double value) => Write(BitConverter.DoubleToInt64Bits(value));
    public void Write(byte[] block) => stream.Write(block);

    /// <summary>A 16-bit count of bytes, then the bytes.</summary>
    /// <exception cref="OverflowException">The count cannot hold the text; nothing is written.</exception>
    public void Write(string? text)
    {
        var bytes = encoding.GetBytes(text ?? "");
        Write(checked((ushort)bytes.Length));
        Write(bytes);
    }

    public byte[] ToBytes() => stream.ToArray();

    public byte[] ToBytesAndClose()
    {
        Close();
        return ToBytes();
    }

    public void Close() => stream.Dispose();

    private void WriteNumber<T>(T value) where T : IBinaryInteger<T>
    {
        Span<byte> bytes = stackalloc byte[value.GetByteCount()];
        value.WriteBigEndian(bytes);
        stream.Write(bytes);
    }
}
