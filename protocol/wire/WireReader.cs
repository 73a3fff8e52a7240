/*
 * Steps through a body as pairs of key and value. After NextField returns true the caller must
 * consume the value exactly once, by a read, Skip or KeepUndeclared, or the next key is taken from
 * the wrong byte. Reads first compare the wire type with the one they need. The position lives in
 * the struct itself, so a reader is passed by ref; a copy would advance alone.
 */
using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Text;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>Walks the fields of one body. Every length is held against what is left before anything is allocated for it.</summary>
internal ref struct WireReader(ReadOnlySpan<byte> body)
{
    public const int HighestTag = (1 << 29) - 1;

    private readonly ReadOnlySpan<byte> body = body;
    private int position;
    private int fieldStart;
    private uint key;

    public readonly int Tag => (int)(key >> 3);

    private readonly WireType Type => (WireType)(key & 7);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool NextField()
    {
        if (position == body.Length) return false;

        fieldStart = position;
        var number = TakeVarint();
        // A key below 8 has tag 0, and one above 32 bits a tag over HighestTag. Key 26 is valid:
        // 26 >> 3 is tag 3 and 26 & 7 is wire type 2.
        if (number is < 8 or > uint.MaxValue) Fail("has no valid tag");

        key = (uint)number;
        return true;
    }

    /// <summary>
    /// Keeps the low 32 bits, so the ten-byte form of -1 comes back as -1.
    /// </summary>
    public int ReadInt32() => (int)ReadUInt64();

    public long ReadInt64() => (long)ReadUInt64();

    public uint ReadUInt32() => (uint)ReadUInt64();

    public bool ReadBool() => ReadUInt64() != 0;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public ulong ReadUInt64()
    {
        Expect(WireType.Varint);
        return TakeVarint();
    }

    public float ReadFloat()
    {
        Expect(WireType.Fixed32);
        return BinaryPrimitives.ReadSingleLittleEndian(Take(sizeof(float)));
    }

    public double ReadDouble()
    {
        Expect(WireType.Fixed64);
        return BinaryPrimitives.ReadDoubleLittleEndian(Take(sizeof(double)));
    }

    /// <summary>
    /// Malformed UTF-8 does not throw; it turns into replacement characters.
    /// </summary>
    public string ReadString() => Encoding.UTF8.GetString(ReadDelimited());

    public byte[] ReadBytes() => ReadDelimited().ToArray();

    // Needs no limit on depth: the generator refuses a contract that contains itself.
    public T ReadRecord<T>(T record)
        where T : msg_base => MessageCodec.Merge(record, ReadDelimited());

    public void KeepUndeclared(msg_base contract)
    {
        // Skipping first checks the value and moves the position behind it, so the slice holds key
        // and value whole.
        Skip();
        contract.GetExtensionObject(createIfMissing: true)!.Append(body[fieldStart..position]);
    }

    public void Skip()
    {
        switch (Type)
        {
            case WireType.Varint:
                TakeVarint();
                break;
            case WireType.Fixed64:
                Take(sizeof(double));
                break;
            case WireType.Delimited:
                ReadDelimited();
                break;
            case WireType.Fixed32:
                Take(sizeof(float));
                break;
            default:
                FailOnType();
                break;
        }
    }

    private ReadOnlySpan<byte> ReadDelimited()
    {
        Expect(WireType.Delimited);
        return Take(TakeVarint());
    }

    private readonly void Expect(WireType type)
    {
        if (Type != type) FailOnType();
    }

    private ReadOnlySpan<byte> Take(ulong count)
    {
        // Compared as ulong before the cast, since a length of 2^32 + 1 would shrink to 1 as an
        // int.
        if (count > (ulong)(body.Length - position)) Fail("is cut off");

        var bytes = body.Slice(position, (int)count);
        position += bytes.Length;
        return bytes;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private ulong TakeVarint() => (uint)position < (uint)body.Length && body[position] < 0x80 ? body[position++] : TakeLongVarint();

    private ulong TakeLongVarint()
    {
        var rest = body[position..];
        var value = 0UL;
        for (var index = 0; index < rest.Length && index < WireWriter.LongestVarint; index++)
        {
            // Seven bits per byte, lowest first: AC 02 gives 44 + (2 << 7) = 300. Of a tenth byte
            // only the lowest bit fits.
            value |= (ulong)(rest[index] & 0x7F) << (7 * index);
            if (rest[index] < 0x80)
            {
                position += index + 1;
                return value;
            }
        }

        Fail("holds a number that does not end");
        return 0;
    }

    [DoesNotReturn]
    private readonly void FailOnType() => Fail($"cannot have wire type {(int)Type} under tag {Tag}");

    /// <summary>
    /// A nested record is a body of its own, so both numbers count within that record.
    /// </summary>
    [DoesNotReturn]
    private readonly void Fail(string reason) =>
        throw new MessageFormatException($"The field at byte {fieldStart} of a contract of {body.Length} bytes {reason}.");
}
