using System.Collections;

namespace Tessaroon.Client;

/// <summary>Walks and folds sequences, and makes a map of an argument list.</summary>
public static class ToolFuncs
{
    /// <param name="args">Keys and values in turn. A last key without a value maps to null.</param>
    public static Hashtable HashMap(params object[] args)
    {
        var map = new Hashtable();
        foreach (var pair in args.Chunk(2)) map.Add(pair[0], pair.ElementAtOrDefault(1));
        return map;
    }

    public static void ForEach<T>(IEnumerable<T> list, Action<T> action)
    {
        foreach (var element in list) action(element);
    }

    public static void ForEach<T>(IEnumerable list, Action<T> action) => ForEach(list.Cast<T>(), action);

    public static U FoldL<T, U>(IEnumerable<T> list, Func<U, T, U> accmulator, U startValue) => list.Aggregate(startValue, accmulator);
}
