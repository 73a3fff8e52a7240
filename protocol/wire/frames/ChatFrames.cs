/*
 * Encodes and decodes chat frames, whose header is three big-endian integers in twelve bytes.
 * Write puts a whole frame into the caller's buffer writer. Read takes a whole frame, length
 * included, and returns a Frame whose body is a slice of it, not a copy.
 */
using System.Buffers;
using System.Buffers.Binary;

namespace Tessaroon.Protocol;

/// <summary>Frames of the chat connection: length, message id, sequence number and the plain body.</summary>
public static class ChatFrames
{
    private const int IdAt = 4;
    private const int SequenceAt = 8;
    private const int BodyAt = 12;

    public static void Write(IBufferWriter<byte> output, int messageId, int sequence, ReadOnlySpan<byte> body)
    {
        // The length counts its own four bytes, as FrameCutter expects: a body of 5 bytes gives
        // 17.
        var length = BodyAt + body.Length;
        var frame = output.GetSpan(length);
        BinaryPrimitives.WriteInt32BigEndian(frame, length);
        BinaryPrimitives.WriteInt32BigEndian(frame[IdAt..], messageId);
        BinaryPrimitives.WriteInt32BigEndian(frame[SequenceAt..], sequence);
        body.CopyTo(frame[BodyAt..]);
        // GetSpan may give more room than asked for, so only the frame's own length is committed.
        output.Advance(length);
    }

    /// <exception cref="FrameException">The frame is shorter than its header.</exception>
    public static Frame Read(ReadOnlySpan<byte> frame) => frame.Length < BodyAt
        ? throw new FrameException($"a chat frame of {frame.Length} bytes is shorter than its header")
        : new(
            BinaryPrimitives.ReadInt32BigEndian(frame[IdAt..]),
            BinaryPrimitives.ReadInt32BigEndian(frame[SequenceAt..]),
            frame[BodyAt..]);
}
