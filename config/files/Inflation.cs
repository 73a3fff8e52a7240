using System.Buffers;
using System.IO.Compression;

namespace Tessaroon.Config;

/// <summary>Inflates a stored table file.</summary>
internal sealed class Inflation(Stream stored) : IDisposable
{
    private const int BytesAtFirst = 64 * 1024;

    // Borrowed: large buffers that are thrown away bring on a full collection, and the next one has to wait for its end.
    private byte[] buffer = ArrayPool<byte>.Shared.Rent(BytesAtFirst);
    private int length;

    public static byte[] Whole(Stream stored)
    {
        using var inflation = new Inflation(stored);
        inflation.Read();
        return inflation.buffer[..inflation.length];
    }

    /// <summary>All that the file holds; good until this is disposed.</summary>
    public ReadStream Read()
    {
        using var source = new DeflateStream(stored, CompressionMode.Decompress, leaveOpen: true);
        while (source.Read(buffer, length, buffer.Length - length) is > 0 and var count)
        {
            length += count;
            if (length >= TableFile.SizeLimit) throw new InvalidDataException($"the file inflates to {TableFile.SizeLimit} bytes or more");
            if (length == buffer.Length) Grow();
        }

        return new(buffer, length);
    }

    public void Dispose() => Replace([]);

    private void Grow()
    {
        var larger = ArrayPool<byte>.Shared.Rent(length * 2);
        buffer.CopyTo(larger, 0);
        Replace(larger);
    }

    private void Replace(byte[] next)
    {
        ArrayPool<byte>.Shared.Return(buffer);
        buffer = next;
    }
}
