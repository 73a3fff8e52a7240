namespace Tessaroon.Engine;

/// <summary>Moves its content within the content's parent by finger, wheel, bar or code. Lists and pages override its steps.</summary>
public partial class ScrollView : Component
{
    private (Vector2 Position, Rect Range)? told;

    /// <summary>With the horizontal and the vertical position, late in each frame in which the content moved or changed its size.</summary>
    public event Action<Vector2>? Changed;

    public Transform? Content { get; set; }

    /// <summary>The rectangle in which the content is seen: its parent, which usually carries the mask.</summary>
    public Transform Viewport => Content?.Parent ?? Transform;

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public ScrollMovement Movement { get; set; }

    /// <summary>Whether the content glides on after the finger lets go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Canvas units for one notch of the wheel; with 0 the wheel goes to the view around this one.</summary>
    public float WheelStep { get; set; } = 220;

    public ScrollBar? HorizontalBar { get; set => Connect(ref field, value, FollowHorizontalBar); }
    public ScrollBar? VerticalBar { get; set => Connect(ref field, value, FollowVerticalBar); }

    /// <summary>Switches a bar off while all of the content is seen.</summary>
    public bool HidesIdleBars { get; set; }

    /// <summary>Of the content, in its units a second.</summary>
    [NotCopied]
    public Vector2 Velocity { get; set; }

    /// <summary>0 at the left end, 1 at the right; beyond these while stretched, and 0 if all is seen.</summary>
    [NotCopied]
    public float HorizontalPosition { get => ShareAlong(0); set => ScrollTo(0, value); }

    /// <summary>0 at the bottom, 1 at the top; beyond these while stretched, and 0 if all is seen.</summary>
    [NotCopied]
    public float VerticalPosition { get => ShareAlong(1); set => ScrollTo(1, value); }

    /// <summary>1 for each axis that scrolls, 0 for the others.</summary>
    private Vector2 Axes => new(Convert.ToSingle(Horizontal), Convert.ToSingle(Vertical));

    /// <summary>The anchored positions at which the content leaves no gap. Content smaller than the view rests by its pivot.</summary>
    protected virtual Rect Range
    {
        get
        {
            if (Content is null) return default;
            var view = Viewport.Rect;
            var extent = Vector2.Max(Content.Size * Vector2.Abs(Content.Scale), view.Size);
            var highest = view.Min + extent * Content.Pivot - Content.AnchorPoint;
            return new(highest - (extent - view.Size), highest);
        }
    }

    /// <summary>Ends a glide and what is left of a turn of the wheel.</summary>
    public void StopMovement()
    {
        Velocity = default;
        wheelWay = default;
    }

    /// <summary>Every move of the content goes through here. An axis that does not scroll is left as it is.</summary>
    protected virtual void SetContentPosition(Vector2 position)
    {
        if (Content is null) return;
        var now = Content.AnchoredPosition;
        if (!Horizontal) position.X = now.X;
        if (!Vertical) position.Y = now.Y;
        if (position != now) Content.AnchoredPosition = position;
    }

    protected override void OnEnable()
    {
        HorizontalBar?.Changed += FollowHorizontalBar;
        VerticalBar?.Changed += FollowVerticalBar;
    }

    protected override void OnDisable()
    {
        HorizontalBar?.Changed -= FollowHorizontalBar;
        VerticalBar?.Changed -= FollowVerticalBar;
        drag = null;
        StopMovement();
    }

    protected override void OnLateFrame()
    {
        if (!Content.IsAlive) return;
        if (!IsDragging) Coast(Content.AnchoredPosition, Math.Min(Time.UnscaledDelta, Time.LongestFrame));

        var state = (Content.AnchoredPosition, Range);
        if (state == told) return;
        told = state;
        ShowOnBar(HorizontalBar, 0);
        ShowOnBar(VerticalBar, 1);
        Changed.Raise(new(HorizontalPosition, VerticalPosition));
    }

    private float ShareAlong(int axis)
    {
        var range = Range;
        return Content is not null && range.Size[axis] > 0.01f ? (range.Max - Content.AnchoredPosition)[axis] / range.Size[axis] : 0;
    }

    private void ScrollTo(int axis, float share)
    {
        if (Content is null || !float.IsFinite(share)) return;

        // Rows added in the statement before must count.
        if (Content.SceneObject.ActiveInHierarchy) Layout.RebuildAllNow();
        else Layout.RebuildNow(Content);
        Velocity = Velocity.WithElement(axis, 0);
        wheelWay = wheelWay.WithElement(axis, 0);
        SetContentPosition(Content.AnchoredPosition.WithElement(axis, float.Lerp(Range.Max[axis], Range.Min[axis], share)));
    }

    private void ShowOnBar(ScrollBar? bar, int axis)
    {
        if (bar is null || Content is null) return;
        var view = Viewport.Size[axis];
        bar.Size = (view - MathF.Abs(Overshoot(Content.AnchoredPosition)[axis])) / (view + Range.Size[axis]);
        bar.SetSilently(ShareAlong(axis));
        if (HidesIdleBars) bar.SceneObject.Active = Range.Size[axis] > 0.5f;
    }

    private void Connect(ref ScrollBar? slot, ScrollBar? bar, Action<float> follow)
    {
        if (IsRunning)
        {
            slot?.Changed -= follow;
            bar?.Changed += follow;
        }

        slot = bar;
        told = null;
    }

    private void FollowHorizontalBar(float share) => HorizontalPosition = share;

    private void FollowVerticalBar(float share) => VerticalPosition = share;
}
