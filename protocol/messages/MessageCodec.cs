using System.Buffers;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>Turns contracts into protocol-buffers bodies and back, on any thread.</summary>
public static class MessageCodec
{
    public static byte[] Write(msg_base message)
    {
        using var writer = WireWriter.Borrow();
        writer.WriteBody(message);
        return writer.Written.ToArray();
    }

    /// <summary>Appends the body to <paramref name="output"/> and allocates nothing itself.</summary>
    public static void Write(msg_base message, IBufferWriter<byte> output)
    {
        using var writer = WireWriter.Borrow();
        writer.WriteBody(message);
        output.Write(writer.Written);
    }

    /// <exception cref="MessageFormatException">The body is damaged, or a field is not of its member's kind.</exception>
    public static T Read<T>(ReadOnlySpan<byte> body)
        where T : msg_base, new() => Merge(new T(), body);

    /// <summary>Reads a body into an existing contract: single values are replaced, lists grow, records are merged in turn.</summary>
    /// <exception cref="MessageFormatException">The body is damaged; <paramref name="target"/> is then partly filled.</exception>
    public static T Merge<T>(T target, ReadOnlySpan<byte> body)
        where T : msg_base
    {
        var reader = new WireReader(body);
        target.ReadFields(ref reader);
        return target;
    }
}
