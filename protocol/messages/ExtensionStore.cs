using System.Buffers;

namespace Tessaroon.Protocol;

/// <summary>Whole fields that a contract does not declare, byte for byte and in the order of their arrival.</summary>
public sealed class ExtensionStore
{
    // The default first size of 256 bytes would let a body of many tiny records cost a hundred times its length.
    private readonly ArrayBufferWriter<byte> fields = new(initialCapacity: 8);

    public ReadOnlySpan<byte> Bytes => fields.WrittenSpan;

    internal void Append(ReadOnlySpan<byte> wholeFields) => fields.Write(wholeFields);
}
