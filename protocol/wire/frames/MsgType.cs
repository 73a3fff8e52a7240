namespace Tessaroon.Protocol;

/// <summary>The byte that follows the length in every frame of the game connection.</summary>
public static class MsgType
{
    public const byte DATA = 0;
    public const byte CONNECT = 1;
    public const byte RECONNECT = 2;
    public const byte ESTABLISH = 3;
    public const byte DISCONNECT = 4;
    public const byte HEARTBEAT = 187;
    public const byte ERROR = 255;
}
