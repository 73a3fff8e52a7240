using System.Collections.Concurrent;
using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>Knows which callbacks a component class overrides, so that thousands of still pictures cost no calls.</summary>
internal static class StepTable
{
    private static readonly ConcurrentDictionary<Type, Steps> Known = [];

    public static Steps Of(Type type) => Known.GetOrAdd(type, Read);

    private static Steps Read(Type type) => Enum.GetValues<Steps>()
        .Where(step => type.GetMethod(step.ToString(), BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])
            is { } method
            && method.DeclaringType != typeof(Component))
        .Aggregate(Steps.None, (all, step) => all | step);
}
