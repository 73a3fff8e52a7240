namespace Tessaroon.Client;

/// <summary>What the owner of one connection reports, on the main thread.</summary>
public abstract class ConnectionEvents<TOwner>
{
    private static readonly HostValues Values = new();

    public static Action? OnConnect { get => Values.Get<Action?>(null); set => Values.Set(value); }
    public static Action? OnReconnect { get => Values.Get<Action?>(null); set => Values.Set(value); }

    /// <summary>Never raised: a failed connect is <see cref="OnConnectTimeOut"/>, whatever its cause.</summary>
    [Uncalled] public static Action? OnConnectFailed { get => Values.Get<Action?>(null); set => Values.Set(value); }

    public static Action? OnReConnectFailed { get => Values.Get<Action?>(null); set => Values.Set(value); }
    public static Action? OnConnectTimeOut { get => Values.Get<Action?>(null); set => Values.Set(value); }
    public static Action? OnDisConnect { get => Values.Get<Action?>(null); set => Values.Set(value); }
}
