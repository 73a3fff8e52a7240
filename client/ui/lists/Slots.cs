namespace Tessaroon.Client;

/// <summary>Places that a template holds ready for a list of changing length, such as rows, cells and stars.</summary>
internal static class Slots
{
    /// <summary>Shows the first so many and hides the rest.</summary>
    public static void ShowFirst(this IReadOnlyList<SceneObject> slots, int count)
    {
        // Cards do this while their list scrolls, where an enumerator would be garbage.
        for (var i = 0; i < slots.Count; i++) slots[i].Active = i < count;
    }

    /// <summary>Fills the first slots and hides the rest.</summary>
    public static void Fill<TSlot, TItem>(this IReadOnlyList<TSlot> slots, IReadOnlyList<TItem> items, Action<TSlot, TItem> fill)
        where TSlot : Component
    {
        for (var i = 0; i < slots.Count; i++) slots[i].SceneObject.Active = i < items.Count;
        for (var i = 0; i < slots.Count && i < items.Count; i++) fill(slots[i], items[i]);
    }
}
