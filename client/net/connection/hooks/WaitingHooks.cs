namespace Tessaroon.Client;

/// <summary>Hooks for whoever wants to show more of one connection than the game itself does.</summary>
public abstract partial class WaitingHooks<TOwner>
{
    private static readonly HostValues Values = new();

    public static Action? HideWaiting { get => Values.Get<Action?>(null); set => Values.Set(value); }

    /// <summary>Takes seconds, and what to do when they pass without <see cref="HideWaiting"/>.</summary>
    public static Action<float, Action>? ShowWaitingWithTimeout
    {
        get => Values.Get<Action<float, Action>?>(null);
        set => Values.Set(value);
    }
}
