/*
 * Lays out the buttons whose doors are on offer. Show stores the entries, and Arrange throws the
 * old slots away and copies new ones. Each late frame compares the doors with the stored answers
 * and arranges anew when one differs.
 */
namespace Tessaroon.Client;

/// <summary>The plate at the lower edge, as wide as the buttons on offer. The middle one of an odd number stands on a medallion.</summary>
public sealed class Dock : Component
{
    private const float SlotWidth = 216, Ends = 80, PrepareAfterSeconds = 1;

    [Child("Plate")] private readonly Transform plate = null!;
    [Child("Slots")] private readonly Transform slots = null!;
    [Child("Plain")] private readonly SceneObject plainSlot = null!;
    [Child("Raised")] private readonly SceneObject raisedSlot = null!;

    private DockEntry[] entries = [];
    /// <summary>
    /// Runs parallel to entries, index by index.
    /// </summary>
    private bool[] isShown = [];

    public void Show(IEnumerable<DockEntry> all)
    {
        entries = [.. all];
        Arrange();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < entries.Length; i++)
        {
            if (entries[i].Door.IsOffered() != isShown[i]) Arrange();
        }
    }

    private void Arrange()
    {
        isShown = Array.ConvertAll(entries, entry => entry.Door.IsOffered());
        var shown = entries.Where((_, index) => isShown[index]).ToList();
        EngineUtil.ClearChildrenImmediate(slots);
        plate.SceneObject.Active = shown.Count > 0;
        plate.Width = shown.Count * SlotWidth + Ends;
        // Offsets are counted from the middle: three buttons get -1, 0 and 1, four get -1.5 to
        // 1.5, so only an odd number has a 0.
        foreach (var (index, entry) in shown.Index()) Add(entry, index - (shown.Count - 1) / 2f);
    }

    private void Add(DockEntry entry, float fromMiddle)
    {
        var slot = (fromMiddle == 0 ? raisedSlot : plainSlot).Copy(slots);
        slot.Name = entry.Icon;
        slot.Transform.SetAnchorPositionX(fromMiddle * SlotWidth);
        slot.Get<DockSlot>()!.Show(entry);
        slot.Active = true;
        // The new slot already counts as a child, so the first is prepared after one second, the
        // second after two, which spreads the work.
        DelayedCalls.Add(slot, PrepareAfterSeconds * slots.ChildCount, entry.Door.Prepare);
        entry.Door.Serve(slot.Get<GameButton>()!);
    }
}
