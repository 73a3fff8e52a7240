using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>Builds one body in a single pass, in a buffer that its thread uses again. A null value writes no field.</summary>
internal sealed class WireWriter : IDisposable
{
    public const int LongestVarint = 10;

    private const int LargestKeptBuffer = 1 << 20;

    [ThreadStatic]
    private static WireWriter? spare;

    private byte[] buffer = new byte[1024];
    private int length;

    public ReadOnlySpan<byte> Written => buffer.AsSpan(0, length);

    public static WireWriter Borrow()
    {
        var writer = spare ?? new WireWriter();
        spare = null;
        return writer;
    }

    public void Dispose()
    {
        length = 0;
        spare = buffer.Length <= LargestKeptBuffer ? this : null;
    }

    public void WriteBody(msg_base contract)
    {
        contract.WriteMembers(this);
        if (contract.GetExtensionObject(createIfMissing: false) is { } undeclared) Put(undeclared.Bytes);
    }

    // Signed numbers are sign-extended to 64 bits, so an int takes the overload for long and a uint needs its own.
    public void Write(int tag, long value) => Write(tag, (ulong)value);

    public void Write(int tag, uint value) => Write(tag, (ulong)value);

    public void Write(int tag, bool value) => Write(tag, value ? 1UL : 0UL);

    public void Write(int tag, ulong value)
    {
        PutKey(tag, WireType.Varint);
        PutVarint(value);
    }

    public void Write(int tag, float value)
    {
        PutKey(tag, WireType.Fixed32);
        BinaryPrimitives.WriteSingleLittleEndian(buffer.AsSpan(length), value);
        length += sizeof(float);
    }

    public void Write(int tag, double value)
    {
        PutKey(tag, WireType.Fixed64);
        BinaryPrimitives.WriteDoubleLittleEndian(buffer.AsSpan(length), value);
        length += sizeof(double);
    }

    public void Write(int tag, string? value)
    {
        if (value is not null)
        {
            var start = BeginDelimited(tag);
            MakeRoom(Encoding.UTF8.GetMaxByteCount(value.Length));
            length += Encoding.UTF8.GetBytes(value, buffer.AsSpan(length));
            EndDelimited(start);
        }
    }

    public void Write(int tag, byte[]? value)
    {
        if (value is not null)
        {
            var start = BeginDelimited(tag);
            Put(value);
            EndDelimited(start);
        }
    }

    public void Write(int tag, msg_base? record)
    {
        if (record is not null)
        {
            var start = BeginDelimited(tag);
            WriteBody(record);
            EndDelimited(start);
        }
    }

    // One byte is left for the length, which is nearly always enough. Moving the few longer values
    // afterwards costs less than measuring every record before it is written.
    private int BeginDelimited(int tag)
    {
        PutKey(tag, WireType.Delimited);
        return ++length;
    }

    private void EndDelimited(int start)
    {
        var size = length - start;
        var extra = BitOperations.Log2((uint)size) / 7;
        if (extra > 0)
        {
            MakeRoom(extra);
            buffer.AsSpan(start, size).CopyTo(buffer.AsSpan(start + extra));
        }

        length = start - 1;
        PutVarint((ulong)size);
        length += size;
    }

    /// <summary>Also makes room for the number or length that follows every key.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void PutKey(int tag, WireType type)
    {
        MakeRoom(2 * LongestVarint);
        PutVarint(((uint)tag << 3) | (uint)type);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void PutVarint(ulong value)
    {
        var bytes = buffer;
        var end = length;
        for (; value >= 0x80; value >>= 7) bytes[end++] = (byte)(value | 0x80);

        bytes[end] = (byte)value;
        length = end + 1;
    }

    private void Put(ReadOnlySpan<byte> bytes)
    {
        MakeRoom(bytes.Length);
        bytes.CopyTo(buffer.AsSpan(length));
        length += bytes.Length;
    }

    private void MakeRoom(int count)
    {
        if (buffer.Length - length < count) Array.Resize(ref buffer, checked(2 * (length + count)));
    }
}
