namespace Tessaroon.Protocol;

/// <summary>The message in a received frame. Its body lies in the receive buffer, so it is parsed before more bytes are taken.</summary>
public readonly ref struct Frame(int messageId, int sequence, ReadOnlySpan<byte> body)
{
    public int MessageId { get; } = messageId;

    public int Sequence { get; } = sequence;

    public ReadOnlySpan<byte> Body { get; } = body;
}
