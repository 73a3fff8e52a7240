namespace Tessaroon.Client;

/// <summary>A note that stands above or below what it explains, points at it, and keeps within the screen.</summary>
public abstract class TipBubble : Component
{
    public const float NoLeaning = 0.5f;

    private const float Margin = 14, ArrowReach = 34, ArrowOverlap = 8, Corner = 64;
    private const float TallestControl = 420;
    private const float StartScale = 0.85f, PopSeconds = 0.2f;

    [Child("Arrow")] private readonly Transform arrow = null!;

    private Tween? popIn;

    /// <summary>1 hangs the tip below its point and 0 stands it above; with <see cref="NoLeaning"/> it chooses its side itself.</summary>
    public float Leaning { get; set; } = NoLeaning;

    private Transform Room => Transform.Parent!;

    /// <summary>A line without words takes no room.</summary>
    protected static void Write(Text line, string? words)
    {
        line.Value = words ?? "";
        line.SceneObject.Active = !string.IsNullOrEmpty(words);
    }

    protected void PopUpAtWorld(Vector2 point) => PopUp(Room.WorldToLocal(point));

    /// <param name="point">From the middle of the screen. Beside the control that is being touched, it only tells the side.</param>
    protected void PopUp(Vector2 point)
    {
        var target = TouchedControl() ?? new Rect(point, point);
        var wantsBelow = Leaning == NoLeaning ? point.Y < target.Centre.Y - 1 : Leaning > NoLeaning;
        Layout.RebuildNow(Transform);
        Place(target, wantsBelow);
        popIn?.Kill();
        Transform.Scale = new(StartScale);
        popIn = Transform.ScaleTo(1, PopSeconds).Eased(Ease.InOutBack).Unscaled();
    }

    private static float Within(float value, float least, float most) => Math.Max(least, Math.Min(value, most));

    private Rect? TouchedControl()
    {
        if (!Input.IsHeld(PointerButton.Primary) && !Input.WasReleased(PointerButton.Primary)) return null;
        var finger = Room.ScreenToLocal(Input.PointerPosition);

        // The note itself may still lie there, from its last showing.
        var hit = PointerHits.At(Input.PointerPosition, untouchableToo: false).FirstOrDefault(each => !each.Transform.IsWithin(Transform));
        var control = (hit?.GetAbove<IClickReceiver>() as Component)?.SceneObject;

        // A whole row that explains itself has a sign for it.
        var bounds = (control?.Find("Info") ?? control)?.Transform.BoundsIn(Room);
        return bounds is { Height: <= TallestControl } ? bounds : new Rect(finger, finger);
    }

    private void Place(Rect target, bool wantsBelow)
    {
        var screen = Room.Rect.Inset(SafeArea.Insets).Inset(new(Margin, Margin, Margin, Margin));
        var size = Transform.Size;
        var roomBelow = target.Min.Y - screen.Min.Y;
        var roomAbove = screen.Max.Y - target.Max.Y;
        var wantedRoom = wantsBelow ? roomBelow : roomAbove;
        var below = wantedRoom >= size.Y + ArrowReach ? wantsBelow : roomBelow > roomAbove;

        var left = Within(target.Centre.X - size.X / 2, screen.Min.X, screen.Max.X - size.X);
        var foot = Within(below ? target.Min.Y - ArrowReach - size.Y : target.Max.Y + ArrowReach, screen.Min.Y, screen.Max.Y - size.Y);

        // The pivot lies at the arrow, so the tip scales up from there.
        var root = new Vector2(Within(target.Centre.X - left, Corner, size.X - Corner) / size.X, below ? 1 : 0);
        Transform.Pivot = root;
        Transform.LocalPosition = new Vector2(left, foot) + root * size;
        arrow.Place(root, root, new(0.5f, 1), new(0, below ? -ArrowOverlap : ArrowOverlap), arrow.SizeDelta);
        arrow.Scale = new(1, below ? -1 : 1);
    }
}
