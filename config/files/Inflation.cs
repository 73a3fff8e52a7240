using System.Buffers;
using System.IO.Compression;

namespace Tessaroon.Config;

/// <summary>Inflates a stored table file piece by piece.</summary>
internal sealed class Inflation(Stream stored) : IDisposable
{
    private const int BytesPerStep = 64 * 1024;

    private readonly DeflateStream source = new(stored, CompressionMode.Decompress, leaveOpen: true);

    // Borrowed: large buffers that are thrown away bring on a full collection, and the next one has to wait for its end.
    private byte[] buffer = ArrayPool<byte>.Shared.Rent(BytesPerStep);
    private int length;

    public static byte[] Whole(Stream stored)
    {
        using var inflation = new Inflation(stored);
        while (inflation.Advance())
        {
        }

        return inflation.buffer[..inflation.length];
    }

    /// <summary>Inflates the next piece; false at the end of the file.</summary>
    public bool Advance()
    {
        if (length == buffer.Length)
        {
            if (length >= TableFile.SizeLimit) throw new InvalidDataException($"the file inflates to {TableFile.SizeLimit} bytes or more");

            var larger = ArrayPool<byte>.Shared.Rent(length * 2);
            buffer.CopyTo(larger, 0);
            Replace(larger);
        }

        var count = source.Read(buffer, length, Math.Min(BytesPerStep, buffer.Length - length));
        length += count;
        return count > 0;
    }

    /// <summary>Good until this is disposed.</summary>
    public ReadStream Read() => new(buffer, length);

    public void Dispose()
    {
        source.Dispose();
        Replace([]);
    }

    private void Replace(byte[] next)
    {
        ArrayPool<byte>.Shared.Return(buffer);
        buffer = next;
    }
}
