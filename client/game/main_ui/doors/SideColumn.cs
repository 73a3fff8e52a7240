/*
 * Makes one slot for each entry in Show and keeps it. From then on every late frame only switches
 * the slots on or off and stacks the visible ones from the top.
 */
namespace Tessaroon.Client;

/// <summary>The round buttons at the right edge. Those on offer stand one below the other, without gaps.</summary>
public sealed class SideColumn : Component
{
    private const float PlainStep = 156, TimedStep = 190;

    [Child("Slots")] private readonly Transform slotParent = null!;
    [Child("Sample")] private readonly SceneObject sample = null!;

    private SideSlot[] slots = [];

    public void Show(IEnumerable<SideEntry> entries)
    {
        EngineUtil.ClearChildrenImmediate(slotParent);
        slots = [.. entries.Select(Add)];
        OnLateFrame();
    }

    protected override void OnEnable() => OnLateFrame();

    protected override void OnLateFrame()
    {
        var top = 0f;
        foreach (var slot in slots)
        {
            slot.SceneObject.Active = slot.IsOffered;
            if (!slot.SceneObject.Active) continue;
            slot.Follow(top);
            // Read after Follow, which switches the clock. A timed slot followed by two plain ones
            // puts them at 0, 190 and 346.
            top += slot.HasClock ? TimedStep : PlainStep;
        }
    }

    private SideSlot Add(SideEntry entry)
    {
        var slot = sample.Copy(slotParent).Get<SideSlot>()!;
        slot.SceneObject.Name = entry.Icon;
        slot.Show(entry);
        return slot;
    }
}
