namespace Tessaroon.Protocol;

/// <summary>A data frame taken apart, for looking at one by hand; connections read frames with <see cref="GameFrames"/>.</summary>
public sealed class DataMsg
{
    public byte PacketType { get; set; }

    public byte CompressType { get; set; }

    public int MessageId { get; set; }

    public int OpCode { get; set; }

    public short DataErrorType { get; set; }

    public byte[] Data { get; set; } = [];
}
