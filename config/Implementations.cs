namespace Tessaroon.Config;

/// <summary>
/// Finds the classes that derive from a class or implement an interface, so that nobody keeps a list of them. It has nothing to do with
/// tables and stands here because client, server, content and tools all see this project.
/// </summary>
public static class Implementations
{
    /// <summary>One of each class in the assembly of <typeparamref name="T"/>, in the order of their names on every machine.</summary>
    public static IEnumerable<T> Of<T>() =>
        from type in typeof(T).Assembly.GetTypes().OrderBy(each => each.Name, StringComparer.Ordinal)
        where type.IsAssignableTo(typeof(T)) && type != typeof(T) && !type.IsAbstract
        select (T)Activator.CreateInstance(type)!;
}
