/*
 * Encodes fields at once into the extension store, which WireWriter later copies into the body, as
 * no member is declared. Single writes wrap their value in an array of one, and all end in Append.
 * Writing a tag twice keeps both fields, of which a single read in MsgbaseReader takes the last.
 */
using Tessaroon.Protocol;

namespace Utils;

/// <summary>A request without a class, built field by field in the order of the calls. A null writes nothing.</summary>
public sealed class MsgbaseWriter(int msgId) : msg_base
{
    private int MsgId { get; } = msgId;

    public override int _msgid() => MsgId;

    public void WriteInt(int tag, int value) => WriteIntArray(tag, [value]);

    public void WriteLong(int tag, long value) => WriteLongArray(tag, [value]);

    public void WriteFloat(int tag, float value) => WriteFloatArray(tag, [value]);

    public void WriteDouble(int tag, double value) => WriteDoubleArray(tag, [value]);

    public void WriteBool(int tag, bool value) => WriteBoolArray(tag, [value]);

    public void WriteString(int tag, string? value) => WriteStringArray(tag, [value]);

    public void WriteObject(int tag, MsgbaseWriter? value) => WriteObjectArray(tag, [value]);

    /// <summary>
    /// An int takes the writer's overload for long, so -1 is sign-extended and fills ten bytes.
    /// </summary>
    public void WriteIntArray(int tag, int[]? values) => Append(tag, values, (writer, value) => writer.Write(tag, value));

    public void WriteLongArray(int tag, long[]? values) => Append(tag, values, (writer, value) => writer.Write(tag, value));

    public void WriteFloatArray(int tag, float[]? values) => Append(tag, values, (writer, value) => writer.Write(tag, value));

    public void WriteDoubleArray(int tag, double[]? values) => Append(tag, values, (writer, value) => writer.Write(tag, value));

    public void WriteBoolArray(int tag, bool[]? values) => Append(tag, values, (writer, value) => writer.Write(tag, value));

    public void WriteStringArray(int tag, string?[]? values) => Append(tag, values, (writer, value) => writer.Write(tag, value));

    /// <summary>
    /// Each record is encoded during the call, so fields added to it afterwards do not reach this
    /// message.
    /// </summary>
    public void WriteObjectArray(int tag, MsgbaseWriter?[]? values) => Append(tag, values, (writer, value) => writer.Write(tag, value));

    private void Append<T>(int tag, T[]? values, Action<WireWriter, T> encode)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(tag);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(tag, WireReader.HighestTag);
        using var writer = WireWriter.Borrow();
        foreach (var value in values ?? []) encode(writer, value);

        // Written points into the borrowed buffer, so the bytes are stored before the writer is
        // given back. If encoding throws, the store gets none of them.
        GetExtensionObject(createIfMissing: true)!.Append(writer.Written);
    }
}
