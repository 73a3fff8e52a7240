namespace Tessaroon.Server;

/// <summary>For lists that are stored and must not grow for ever.</summary>
internal static class Lists
{
    /// <summary>Drops the first entries of a longer list.</summary>
    public static void KeepLatest<T>(this List<T> list, int count) => list.RemoveRange(0, Math.Max(0, list.Count - count));
}
