namespace Tessaroon.Client;

/// <summary>Joins lists.</summary>
public static class ArrayUtils
{
    /// <param name="bonus">Goes between the two, if there is one.</param>
    public static List<T> ListPlus<T>(IEnumerable<T> l1, IEnumerable<T> l2, T? bonus = default) =>
        bonus is null ? [.. l1, .. l2] : [.. l1, bonus, .. l2];
}
