/*
 * Walks forward through the bytes of one table file, turning them into numbers, texts and arrays.
 * Nothing in the data marks types or columns, so callers must read values in exactly the order
 * they were written. Each read goes through Take, which checks the remaining bytes before moving
 * the position. Texts and arrays start with a 16-bit count. The last decoded text is kept between
 * calls, so an instance is not for concurrent use.
 */
using System.Buffers.Binary;
using System.Text;

namespace Tessaroon.Config;

/// <summary>Reads the little-endian values of an inflated table file; a bad length gives an <see cref="InvalidDataException"/>.</summary>
public sealed class ReadStream
{
    /// <summary>
    /// May be less than the buffer's size, since a rented buffer can hold unrelated bytes after the
    /// data.
    /// </summary>
    private readonly int length;
    /// <summary>
    /// Starts as an empty range, which no non-empty text equals, so the first one is decoded.
    /// </summary>
    private Range lastTextBytes;
    private string lastText = "";

    public ReadStream(byte[] bytes)
        : this(bytes, bytes.Length)
    {
    }

    internal ReadStream(byte[] bytes, int length)
    {
        buffer = bytes;
        this.length = length;
    }

    public byte[] buffer { get; }

    public int pos { get; private set; }

    public bool ReadBool() => Take(1)[0] != 0;

    public short ReadShort() => BinaryPrimitives.ReadInt16LittleEndian(Take(sizeof(short)));

    public int ReadInt() => BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int)));

    public long ReadLong() => BinaryPrimitives.ReadInt64LittleEndian(Take(sizeof(long)));

    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(sizeof(float)));

    public double ReadDouble() => BinaryPrimitives.ReadDoubleLittleEndian(Take(sizeof(double)));

    /// <summary>With <paramref name="translate"/>, each backslash followed by "n" becomes a line feed.</summary>
    public string ReadString(bool translate = true)
    {
        var bytes = Take(ReadShort());
        if (bytes.IsEmpty) return "";

        // Languages that fall back to English repeat the cell before them; sharing it saves most of the text table's memory.
        if (!bytes.SequenceEqual(buffer.AsSpan(lastTextBytes)))
        {
            lastTextBytes = (pos - bytes.Length)..pos;
            lastText = Encoding.UTF8.GetString(bytes);
        }

        // The cache keeps the untranslated text, so calls with either setting can share it.
        return translate && bytes.Contains((byte)'\\') ? lastText.Replace("\\n", "\n", StringComparison.Ordinal) : lastText;
    }

    public int[] ReadIntArray() => ReadArray(sizeof(int), static rs => rs.ReadInt());

    public float[] ReadFloatArray() => ReadArray(sizeof(float), static rs => rs.ReadFloat());

    public string[] ReadStringArray() => ReadArray(sizeof(short), static rs => rs.ReadString());

    public void CheckOutOfBound(int count)
    {
        // Subtracting keeps a huge count from overflowing, as pos + count could.
        if (count < 0 || count > length - pos) throw new InvalidDataException("stream read out of bound");
    }

    private T[] ReadArray<T>(int leastElementSize, Func<ReadStream, T> readElement)
    {
        var count = ReadShort();
        // Checked before allocating: a count of 1000 ints needs 4000 bytes left, and a negative
        // count fails too.
        CheckOutOfBound(count * leastElementSize);
        T[] elements = count == 0 ? [] : new T[count];
        for (var index = 0; index < elements.Length; index++) elements[index] = readElement(this);

        return elements;
    }

    private ReadOnlySpan<byte> Take(int count)
    {
        CheckOutOfBound(count);
        pos += count;
        return buffer.AsSpan(pos - count, count);
    }
}
