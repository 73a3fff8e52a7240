using System.Buffers.Binary;

namespace Tessaroon.Game.Tests;

/// <summary>A frame of the game connection as anybody on the line sees it.</summary>
public sealed record WireFrame(bool ToServer, byte[] Bytes)
{
    /// <summary>The class name of its message, or "offer" and "key" for the two frames that carry none.</summary>
    public string Name => (GameFrames.TypeOf(Bytes), ToServer) switch
    {
        (MsgType.CONNECT, true) => "offer",
        (MsgType.ESTABLISH, _) => "key",
        _ => MsgHandler.GetMsgdef(BinaryPrimitives.ReadInt32BigEndian(GameFrames.AfterType(Bytes))),
    };
}
