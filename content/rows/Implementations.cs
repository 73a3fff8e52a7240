namespace Tessaroon.Rows;

/// <summary>Finds the row sets and rules of this project, so that nobody keeps a list of them.</summary>
internal static class Implementations
{
    /// <summary>In the order of their names, which makes the table files the same on every machine.</summary>
    public static IEnumerable<T> Of<T>() =>
        from type in typeof(T).Assembly.GetTypes().OrderBy(each => each.Name, StringComparer.Ordinal)
        where !type.IsAbstract && type.IsAssignableTo(typeof(T))
        select (T)Activator.CreateInstance(type)!;
}
