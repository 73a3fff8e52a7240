namespace Tessaroon.Client;

/// <summary>The round buttons at the right edge. Those on offer stand one below the other, without gaps.</summary>
public sealed class SideColumn : Component
{
    private const float PlainStep = 156, TimedStep = 190;

    [Child("Slots")] private readonly Transform Slots = null!;
    [Child("Sample")] private readonly SceneObject Sample = null!;

    private Slot[] slots = [];

    public void Show(IEnumerable<SideEntry> entries)
    {
        EngineUtil.ClearChildrenImmediate(Slots);
        slots = [.. entries.Select(Add)];
        OnLateFrame();
    }

    protected override void OnEnable() => OnLateFrame();

    protected override void OnLateFrame()
    {
        var top = 0f;
        foreach (var slot in slots)
        {
            slot.Button.Active = slot.Entry.IsShown;
            if (!slot.Button.Active) continue;
            slot.Follow(top);
            top += slot.Clock.Active ? TimedStep : PlainStep;
        }
    }

    private Slot Add(SideEntry entry)
    {
        var button = Sample.Copy(Slots);
        button.Name = entry.Icon;
        button.Find<Image>("Icon")!.Sprite = AssetManager.Instance.LoadSpriteItem("icons", entry.Icon);
        entry.Door.Serve(button.Get<GameButton>()!);
        return new(entry, button, button.Find("Time")!, button.Find<Text>("Time/Text")!);
    }

    private sealed record Slot(SideEntry Entry, SceneObject Button, SceneObject Clock, Text Label)
    {
        private readonly float home = Button.Transform.AnchoredPosition.Y;
        private long shownSeconds;

        public void Follow(float top)
        {
            if (Button.Transform.AnchoredPosition.Y != home - top) Button.Transform.SetAnchorPositionY(home - top);
            var seconds = Entry.SecondsLeft?.Invoke() ?? 0;
            Clock.Active = seconds > 0;
            if (seconds == shownSeconds) return;
            shownSeconds = seconds;
            Label.Value = TimeHelper.ToTimeText9(seconds).TrimEnd();
        }
    }
}
