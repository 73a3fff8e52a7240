namespace Tessaroon.Client;

/// <summary>Places that a template holds ready for a list of changing length, such as rows, cells and stars.</summary>
internal static class Slots
{
    /// <summary>Shows the first so many and hides the rest.</summary>
    public static void ShowFirst(this IEnumerable<SceneObject> slots, int count)
    {
        foreach (var (index, slot) in slots.Index()) slot.Active = index < count;
    }

    /// <summary>Fills the first slots and hides the rest.</summary>
    public static void Fill<TItem>(this SceneObject[] slots, IReadOnlyList<TItem> items, Action<SceneObject, TItem> fill)
    {
        slots.ShowFirst(items.Count);
        foreach (var (slot, item) in slots.Zip(items)) fill(slot, item);
    }

    public static void Fill<TSlot, TItem>(this IReadOnlyList<TSlot> slots, IReadOnlyList<TItem> items, Action<TSlot, TItem> fill)
        where TSlot : Component
    {
        slots.Select(slot => slot.SceneObject).ShowFirst(items.Count);
        foreach (var (slot, item) in slots.Zip(items)) fill(slot, item);
    }
}
