namespace Tessaroon.Client;

/// <summary>A button of the right column, with a clock below it while its feature has one.</summary>
public sealed class SideSlot : Component
{
    [Child("Icon")] private readonly Image icon = null!;
    [Child("Time")] private readonly SceneObject clock = null!;
    [Child("Time/Text")] private readonly Text timeLeft = null!;

    private SideEntry entry = null!;
    private float home;
    private long shownSeconds;

    public bool IsOffered => entry.IsShown;

    public bool HasClock => clock.Active;

    public void Show(SideEntry shown)
    {
        entry = shown;
        home = Transform.AnchoredPosition.Y;
        icon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", entry.Icon);
        entry.Door.Serve(Get<GameButton>()!);
    }

    /// <param name="top">How far it stands below the upper end of the column.</param>
    public void Follow(float top)
    {
        if (Transform.AnchoredPosition.Y != home - top) Transform.SetAnchorPositionY(home - top);
        var seconds = entry.SecondsLeft?.Invoke() ?? 0;
        clock.Active = seconds > 0;
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        timeLeft.Value = TimeHelper.ToTimeText9(seconds).TrimEnd();
    }
}
