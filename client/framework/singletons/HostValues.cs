using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Tessaroon.Client;

/// <summary>Backs static properties that go back to their first value when the host ends.</summary>
/// <example><c>public static int Port { get => Values.Get(8780); set => Values.Set(value); }</c></example>
public sealed class HostValues
{
    private readonly ConcurrentDictionary<string, object?> values = [];

    public T Get<T>(T initial, [CallerMemberName] string name = "") => values.TryGetValue(name, out var value) ? (T)value! : initial;

    public void Set<T>(T value, [CallerMemberName] string name = "")
    {
        if (values.IsEmpty) Singletons.AtEnd(values.Clear);
        values[name] = value;
    }
}
