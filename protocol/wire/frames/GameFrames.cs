using System.Buffers;
using System.Buffers.Binary;

namespace Tessaroon.Protocol;

/// <summary>Frames of the game connection that carry a message: length, type, message id, sequence number and the payload.</summary>
public static class GameFrames
{
    public const int GreetingId = 1122;

    private const int ReconnectId = 115;
    private const int ReconnectResultId = 116;
    private const int PingId = 1109;
    private const int PingAnswerId = 1110;

    private const int TypeAt = 4;
    private const int IdAt = 5;
    private const int SequenceAt = 9;
    private const int PayloadAt = 13;

    public static byte TypeOf(ReadOnlySpan<byte> frame) => frame[TypeAt];

    /// <summary>What follows the type byte: the key offer or the key answer, which carry no message.</summary>
    public static ReadOnlySpan<byte> AfterType(ReadOnlySpan<byte> frame) => frame[IdAt..];

    /// <summary>The random vector of a data frame that has been read, by which it can be told from any other.</summary>
    public static ReadOnlySpan<byte> VectorOf(ReadOnlySpan<byte> frame) => PayloadCipher.VectorOf(frame[PayloadAt..]);

    /// <summary>The type in which a message travels. Pings and reconnects go plain, since the server may not know the key yet.</summary>
    public static byte TypeFor(int messageId) => messageId switch
    {
        PingId or PingAnswerId => MsgType.HEARTBEAT,
        ReconnectId or ReconnectResultId => MsgType.RECONNECT,
        _ => MsgType.DATA,
    };

    /// <summary>Appends a message in the type that belongs to its id.</summary>
    /// <exception cref="InvalidOperationException">The message must be encrypted and there is no key.</exception>
    public static void Write(IBufferWriter<byte> output, int messageId, int sequence, ReadOnlySpan<byte> body, PayloadCipher? cipher)
    {
        var type = TypeFor(messageId);
        if (type != MsgType.DATA)
        {
            var plain = Begin(output, type, messageId, sequence, body.Length);
            body.CopyTo(plain);
            output.Advance(PayloadAt + plain.Length);
            return;
        }

        if (cipher is null) throw new InvalidOperationException($"Message {messageId} cannot be sent: the connection has no key.");

        var payload = Begin(output, type, messageId, sequence, PayloadCipher.SealedSize(body.Length));
        cipher.Seal(body, payload);
        output.Advance(PayloadAt + payload.Length);
    }

    /// <summary>Appends the frame with which a server opens every connection.</summary>
    public static void WriteGreeting(IBufferWriter<byte> output, int sequence)
    {
        Begin(output, MsgType.CONNECT, GreetingId, sequence, 0);
        output.Advance(PayloadAt);
    }

    /// <summary>
    /// Reads a greeting, a plain message or a data frame, which is decrypted in place. Anybody on the path can forge a plain frame,
    /// so it may hold only the messages of its type; a greeting with another message reads as id 0 without a body.
    /// </summary>
    /// <exception cref="FrameException">The frame is cut short, forged or damaged, or it needs a key and there is none.</exception>
    public static Frame Read(Span<byte> frame, PayloadCipher? cipher)
    {
        if (frame.Length < PayloadAt) throw new FrameException($"a game frame of {frame.Length} bytes is shorter than its header");

        var type = TypeOf(frame);
        var id = BinaryPrimitives.ReadInt32BigEndian(frame[IdAt..]);
        var sequence = BinaryPrimitives.ReadInt32BigEndian(frame[SequenceAt..]);
        var payload = frame[PayloadAt..];
        return type switch
        {
            MsgType.DATA when cipher is null => throw new FrameException($"message {id} came before the connection had a key"),
            MsgType.DATA => new(id, sequence, cipher.Open(payload)),
            MsgType.CONNECT => id == GreetingId ? new(id, sequence, payload) : new(0, sequence, []),
            _ when type == TypeFor(id) => new(id, sequence, payload),
            _ => throw new FrameException($"message {id} does not belong in a frame of type {type}"),
        };
    }

    private static Span<byte> Begin(IBufferWriter<byte> output, byte type, int messageId, int sequence, int payloadSize)
    {
        var length = PayloadAt + payloadSize;
        var frame = output.GetSpan(length);
        BinaryPrimitives.WriteInt32BigEndian(frame, length);
        frame[TypeAt] = type;
        BinaryPrimitives.WriteInt32BigEndian(frame[IdAt..], messageId);
        BinaryPrimitives.WriteInt32BigEndian(frame[SequenceAt..], sequence);
        return frame[PayloadAt..length];
    }
}
