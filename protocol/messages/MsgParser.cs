using Tessaroon.Protocol;
using Utils;

namespace msg;

/// <summary>Reads what a server sent: an answer or push by its id, anything else as a <see cref="MsgbaseReader"/> with id 0.</summary>
public static class MsgParser
{
    /// <exception cref="MessageFormatException">The body cannot be read.</exception>
    public static msg_base Parse(int msgid, ReadOnlySpan<byte> body) =>
        MessageCodec.Merge(MessageFactory.NewAnswer(msgid) ?? new MsgbaseReader(), body);

    /// <summary>Takes everything from the stream's position to its end as the body.</summary>
    /// <exception cref="MessageFormatException">The body cannot be read.</exception>
    public static msg_base Parse(int msgid, Stream body)
    {
        using var bytes = new MemoryStream();
        body.CopyTo(bytes);
        return Parse(msgid, bytes.GetBuffer().AsSpan(0, (int)bytes.Length));
    }
}
