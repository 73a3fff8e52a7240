/*
 * Rebuilds the row of buttons from a list of entries. Show removes the old slots, sizes the plate
 * and passes each entry to Add, which copies a template, fills it and connects it to the entry's
 * Open and Prepare.
 */
namespace Tessaroon.Client;

/// <summary>The plate at the lower edge, as wide as its buttons. The middle one of an odd number stands on a medallion.</summary>
public sealed class Dock : Component
{
    private const float SlotWidth = 216, Ends = 80, PrepareAfterSeconds = 1;

    public Transform Plate = null!;
    public Transform Slots = null!;
    public SceneObject PlainSlot = null!;
    public SceneObject RaisedSlot = null!;

    public void Show(IReadOnlyList<DockEntry> entries)
    {
        while (Slots.ChildCount > 0) Slots.Children[0].SceneObject.DestroyNow();
        Plate.SceneObject.Active = entries.Count > 0;
        Plate.Width = entries.Count * SlotWidth + Ends;
        // Three entries get -1, 0 and 1, and four get -1.5 to 1.5, so only an odd number has a 0,
        // which Add takes for the raised slot.
        foreach (var (index, entry) in entries.Index()) Add(entry, index - (entries.Count - 1) / 2f);
    }

    private void Add(DockEntry entry, float fromMiddle)
    {
        var slot = (fromMiddle == 0 ? RaisedSlot : PlainSlot).Copy(Slots);
        slot.Name = entry.Icon;
        slot.Transform.SetAnchorPositionX(fromMiddle * SlotWidth);
        slot.Find<Image>("Face/Icon")!.Sprite = AssetManager.Instance.LoadSpriteItem("icons", entry.Icon);
        slot.Get<GameButton>()!.Clicked += entry.Open;
        slot.Active = true;
        // The new slot is counted already, so the first entry is prepared after 1 second, the
        // second after 2, and the work is spread out.
        DelayedCalls.Add(slot, PrepareAfterSeconds * Slots.ChildCount, entry.Prepare);
        slot.Find<LanguageText>("Label")!.SetKey(entry.Label);
        if (entry.Badge != 0) RedDotManager.Instance.AddPoint(entry.Badge, slot.Find<RedDot>("Face/RedDot")!);
    }
}
