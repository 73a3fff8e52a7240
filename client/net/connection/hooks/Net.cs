namespace Tessaroon.Client;

/// <summary>The way to the game server.</summary>
public sealed class Net : SendFacade<NetManager>
{
    public static Action<int, byte[], bool>? HotSendWait { get => Values.Get<Action<int, byte[], bool>?>(null); set => Values.Set(value); }
    public static Action? HandShakeSuccess { get => Values.Get<Action?>(null); set => Values.Set(value); }

    /// <inheritdoc cref="SendFacade{TOwner}.Send"/>
    /// <remarks>Generic classes have no patch slots, so the method stands here too.</remarks>
    public static new void Send(msg_base data, bool isWait) => SendFacade<NetManager>.Send(data, isWait);

    /// <summary>Sends a body that is already written.</summary>
    [Uncalled]
    public static void Send(int msgId, byte[] buf, bool isWait) => HotSendWait?.Invoke(msgId, buf, isWait);
}
