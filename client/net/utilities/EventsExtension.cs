namespace Tessaroon.Client;

/// <summary>Calls a delegate that may be absent. Its errors reach the caller.</summary>
public static partial class EventsExtension
{
    public static void SafeInvoke(this Action? evt) => evt?.Invoke();

    public static void SafeInvoke<T1, T2>(this Action<T1, T2>? evt, T1 a, T2 b) => evt?.Invoke(a, b);

    public static void SafeInvoke<T1, T2, T3, T4>(this Action<T1, T2, T3, T4>? evt, T1 a, T2 b, T3 c, T4 d) => evt?.Invoke(a, b, c, d);
}
