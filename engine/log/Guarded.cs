namespace Tessaroon.Engine;

/// <summary>Calls every listener of a callback in turn; one that fails is logged by name and the rest go on.</summary>
public static class Guarded
{
    public static void Raise(this Action? listeners) => Each(listeners, 0, static (listener, _) => listener());

    public static void Raise<T>(this Action<T>? listeners, T argument) => Each(listeners, argument, static (listener, a) => listener(a));

    public static void Raise<T1, T2>(this Action<T1, T2>? listeners, T1 first, T2 second) =>
        Each(listeners, (first, second), static (listener, a) => listener(a.first, a.second));

    /// <summary>For callbacks of any other shape; the state spares the call a closure.</summary>
    /// <param name="failed">Takes a listener's exception in place of the log.</param>
    public static void Each<TListener, TState>(
        TListener? listeners, TState state, Action<TListener, TState> call, Action<Exception>? failed = null) where TListener : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener, state);
            }
            catch (Exception exception)
            {
                if (failed is not null) failed(exception);
                else EngineLog.Exception($"{listener.Method.DeclaringType?.Name}.{listener.Method.Name}", exception);
            }
        }
    }
}
