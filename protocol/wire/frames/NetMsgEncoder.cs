namespace Tessaroon.Protocol;

/// <summary>Puts the length and the type in front of a frame's data.</summary>
public static class NetMsgEncoder
{
    public static byte[] Encode(NetMsg msg)
    {
        var length = msg.TotalSize + sizeof(byte);
        using var frame = new ByteArray(length);
        frame.WriteIntB(length);
        frame.WriteByteB(msg.Type);
        frame.WriteBytes(msg.Data ?? []);
        return frame.Bytes;
    }
}
