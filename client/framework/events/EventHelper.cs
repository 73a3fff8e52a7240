namespace Tessaroon.Client;

/// <summary>Calls each listener of a callback; a failure goes to <see cref="OnException"/> and never reaches the caller.</summary>
public static class EventHelper
{
    private static readonly HostValues Values = new();

    /// <summary>Without a hook, failures are written to the log.</summary>
    public static Action<Exception>? OnException { get => Values.Get<Action<Exception>?>(null); set => Values.Set(value); }

    public static void Do(Action? action) => Each(action, 0, static (listener, _) => listener());

    public static void Do<T>(Action<T>? action, T argument) => Each(action, argument, static (listener, a) => listener(a));

    public static void Do<T1, T2>(Action<T1, T2>? action, T1 first, T2 second) =>
        Each(action, (first, second), static (listener, a) => listener(a.first, a.second));

    [Uncalled]
    public static void Do<T1, T2, T3>(Action<T1, T2, T3>? action, T1 first, T2 second, T3 third) =>
        Each(action, (first, second, third), static (listener, a) => listener(a.first, a.second, a.third));

    [Uncalled]
    public static void Do<T1, T2, T3, T4>(Action<T1, T2, T3, T4>? action, T1 first, T2 second, T3 third, T4 fourth) =>
        Each(action, (first, second, third, fourth), static (listener, a) => listener(a.first, a.second, a.third, a.fourth));

    /// <summary>Reports a failure and returns; nothing is thrown.</summary>
    public static void DoException(string message) => DoException(new InvalidOperationException(message));

    /// <inheritdoc cref="DoException(string)"/>
    public static void DoException(Exception exception) => (OnException ?? WriteToLog).Raise(exception);

    internal static void WriteToLog(Exception exception) =>
        EngineLog.Exception(exception.TargetSite is { } site ? $"{site.DeclaringType?.Name}.{site.Name}" : "Reported", exception);

    private static void Each<TListener, TState>(TListener? listeners, TState state, Action<TListener, TState> call)
        where TListener : Delegate =>
        Guarded.Each(listeners, state, call, DoException);
}
