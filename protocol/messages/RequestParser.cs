using Utils;

namespace Tessaroon.Protocol;

/// <summary>Reads what a client sent: a request by its id, anything else as a <see cref="MsgbaseReader"/> with id 0.</summary>
public static class RequestParser
{
    /// <exception cref="MessageFormatException">The body cannot be read.</exception>
    public static msg_base Parse(int msgid, ReadOnlySpan<byte> body) =>
        MessageCodec.Merge(MessageFactory.NewRequest(msgid) ?? new MsgbaseReader(), body);
}
