/*
 * Keeps four static callbacks in Values, each with null as its default, so whoever calls one must
 * allow for its absence.
 */
namespace Tessaroon.Client;

public abstract partial class WaitingHooks<TOwner>
{
    public static Action? ShowWaiting { get => Values.Get<Action?>(null); set => Values.Set(value); }
    public static Action<int, int>? PrintErrorCode { get => Values.Get<Action<int, int>?>(null); set => Values.Set(value); }
    public static Action? MustUpdateNewVersion { get => Values.Get<Action?>(null); set => Values.Set(value); }
    public static Action<string>? DebugLogAction { get => Values.Get<Action<string>?>(null); set => Values.Set(value); }
}
