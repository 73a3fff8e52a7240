namespace Tessaroon.Client;

/// <summary>The hooks through which one connection is driven. Its owner binds them; until then they do nothing.</summary>
public abstract class SendFacade<TOwner>
{
    private protected static readonly HostValues Values = new();

    [Uncalled] public static Action? SelectServer { get => Values.Get<Action?>(null); set => Values.Set(value); }
    public static Action<msg_base, bool>? SendWait { get => Values.Get<Action<msg_base, bool>?>(null); set => Values.Set(value); }

    /// <summary>Takes host, port, backup host and backup port.</summary>
    public static Action<string, int, string, int>? Connect
    {
        get => Values.Get<Action<string, int, string, int>?>(null);
        set => Values.Set(value);
    }

    public static Action? ReConnect { get => Values.Get<Action?>(null); set => Values.Set(value); }
    public static Action? Disconnect { get => Values.Get<Action?>(null); set => Values.Set(value); }

    /// <summary>Sends at once. While the connection does not stand, the request is dropped and never repeated.</summary>
    /// <param name="isWait">Watches for an answer; on the game connection the screen is covered meanwhile.</param>
    public static void Send(msg_base data, bool isWait) => SendWait?.Invoke(data, isWait);
}
