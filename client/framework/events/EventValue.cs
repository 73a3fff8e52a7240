namespace Tessaroon.Client;

/// <summary>Hands the values of an event to a listener that names their types. If they are others, the log says so.</summary>
internal static class EventValue
{
    public static void Unpack<T>(string key, object? value, Action<T> listener)
    {
        if (value is T only) listener(only);
        else Report(key, value, listener);
    }

    public static void Unpack<T1, T2>(string key, object? value, Action<T1, T2> listener)
    {
        if (value is object[] and [T1 first, T2 second]) listener(first, second);
        else Report(key, value, listener);
    }

    public static void Unpack<T1, T2, T3>(string key, object? value, Action<T1, T2, T3> listener)
    {
        if (value is object[] and [T1 first, T2 second, T3 third]) listener(first, second, third);
        else Report(key, value, listener);
    }

    public static void Unpack<T1, T2, T3, T4>(string key, object? value, Action<T1, T2, T3, T4> listener)
    {
        if (value is object[] and [T1 first, T2 second, T3 third, T4 fourth]) listener(first, second, third, fourth);
        else Report(key, value, listener);
    }

    private static void Report(string key, object? value, Delegate listener)
    {
        var brought = value is object?[] several ? several : [value];
        var expected = listener.Method.GetParameters().Select(each => each.ParameterType.Name);
        EngineLog.Error(
            $"{key} brings ({string.Join(", ", brought.Select(each => each?.GetType().Name ?? "null"))}), "
            + $"but {listener.Method.DeclaringType?.Name}.{listener.Method.Name} takes ({string.Join(", ", expected)})");
    }
}
