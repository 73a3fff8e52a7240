namespace Tessaroon.Protocol;

/// <summary>One outgoing game frame before it is encoded: its type and everything behind the type byte.</summary>
public sealed class NetMsg(byte type)
{
    public byte Type { get; set; } = type;

    public byte[]? Data { get; set; }

    public int TotalSize => (Data?.Length ?? 0) + FrameCutter.LengthSize;
}
