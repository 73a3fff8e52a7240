namespace Tessaroon.Tools;

/// <summary>Finds the classes that implement an interface in its own assembly, so that nobody keeps a list of them.</summary>
internal static class Implementations
{
    public static IEnumerable<T> Of<T>() =>
        typeof(T).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(T)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type)!);
}
