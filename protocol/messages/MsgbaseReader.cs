/*
 * Looks up fields by tag in a body that has no contract. Merging leaves every field as raw bytes
 * in the extension store, because no member is declared, and each read walks that store from its
 * start and decodes the matches. A value of another wire type than the read expects thus fails at
 * the read, not at the parse.
 */
using Tessaroon.Protocol;

namespace Utils;

/// <summary>A body without a class, read field by field. A single read gives a tag's last value, or the default.</summary>
public sealed class MsgbaseReader : msg_base
{
    /// <summary>
    /// A ref parameter does not fit Func, hence a delegate of its own.
    /// </summary>
    private delegate T Decoder<out T>(ref WireReader reader);

    public int ReadInt(int tag) => Last(ReadIntArray(tag));

    public long ReadLong(int tag) => Last(ReadLongArray(tag));

    public float ReadFloat(int tag) => Last(ReadFloatArray(tag));

    public double ReadDouble(int tag) => Last(ReadDoubleArray(tag));

    public bool ReadBool(int tag) => Last(ReadBoolArray(tag));

    public string? ReadString(int tag) => Last(ReadStringArray(tag));

    public MsgbaseReader? ReadObject(int tag) => Last(ReadObjectArray(tag));

    public int[]? ReadIntArray(int tag) => All(tag, (ref reader) => reader.ReadInt32());

    public long[]? ReadLongArray(int tag) => All(tag, (ref reader) => reader.ReadInt64());

    public float[]? ReadFloatArray(int tag) => All(tag, (ref reader) => reader.ReadFloat());

    public double[]? ReadDoubleArray(int tag) => All(tag, (ref reader) => reader.ReadDouble());

    public bool[]? ReadBoolArray(int tag) => All(tag, (ref reader) => reader.ReadBool());

    public string[]? ReadStringArray(int tag) => All(tag, (ref reader) => reader.ReadString());

    public MsgbaseReader[]? ReadObjectArray(int tag) => All(tag, (ref reader) => reader.ReadRecord(new MsgbaseReader()));

    /// <summary>
    /// All gives null, never an empty array, when the tag is absent, so a last element exists here.
    /// </summary>
    private static T? Last<T>(T[]? values) => values is null ? default : values[^1];

    private T[]? All<T>(int tag, Decoder<T> decode)
    {
        List<T>? values = null;
        var reader = new WireReader(GetExtensionObject(createIfMissing: false) is { } store ? store.Bytes : []);
        while (reader.NextField())
        {
            if (reader.Tag == tag) (values ??= []).Add(decode(ref reader));
            else reader.Skip();
        }

        return values?.ToArray();
    }
}
