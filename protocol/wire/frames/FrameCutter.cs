using System.Buffers.Binary;

namespace Tessaroon.Protocol;

/// <summary>Cuts a connection's bytes into frames without copying. It grows with what arrives, not with what is announced.</summary>
public sealed class FrameCutter(int longestFrame = FrameCutter.LongestFrame, int initialSize = 4096)
{
    public const int LengthSize = sizeof(int);
    public const int LongestFrame = 262_144 + LengthSize;

    private byte[] buffer = new byte[initialSize];
    private int start;
    private int end;

    /// <summary>How many bytes wait for the rest of their frame.</summary>
    public int Pending => end - start;

    /// <summary>Room to receive into, never empty; <see cref="Advance"/> says how much came. Frames cut earlier become invalid.</summary>
    public Memory<byte> GetSpace()
    {
        if (start > 0)
        {
            buffer.AsSpan(start, Pending).CopyTo(buffer);
            end = Pending;
            start = 0;
        }

        if (end == buffer.Length) Array.Resize(ref buffer, Math.Max(2 * end, LengthSize));

        return buffer.AsMemory(end);
    }

    public void Advance(int count) => end += count;

    /// <summary>Takes bytes that were received elsewhere.</summary>
    public void Append(ReadOnlySpan<byte> bytes)
    {
        while (!bytes.IsEmpty)
        {
            var space = GetSpace().Span;
            var count = Math.Min(space.Length, bytes.Length);
            bytes[..count].CopyTo(space);
            Advance(count);
            bytes = bytes[count..];
        }
    }

    /// <summary>Gives the next whole frame, length included.</summary>
    /// <exception cref="FrameException">The next frame announces a length that no frame may have.</exception>
    public bool TryCut(out Span<byte> frame)
    {
        frame = default;
        if (Pending < LengthSize) return false;

        var length = BinaryPrimitives.ReadInt32BigEndian(buffer.AsSpan(start));
        if (length <= LengthSize || length > longestFrame)
        {
            throw new FrameException(length > longestFrame ? $"Too long package length! ({length})" : $"no frame has length {length}");
        }

        if (Pending < length) return false;

        frame = buffer.AsSpan(start, length);
        start += length;
        return true;
    }

    public void Clear()
    {
        start = 0;
        end = 0;
    }
}
