namespace Tessaroon.Engine;

/// <summary>What slider and scroll bar share: a handle that a finger moves along a track, which is the handle's parent.</summary>
public abstract class TrackWidget : Selectable, IDragReceiver, IMoveReceiver
{
    /// <summary>From the finger to the handle's middle, so that a handle taken at its edge does not jump.</summary>
    private float grip;

    public TrackDirection Direction { get; set; }
    public Transform? Handle { get; set; }

    /// <summary>How far along it stands, from 0 to 1.</summary>
    [NotCopied]
    public abstract float Share { get; set; }

    /// <summary>The share of the track that the handle's own length takes from its way.</summary>
    private protected virtual float HandleShare => 0;

    private protected virtual float KeyStep => 0.1f;

    private protected virtual Transform Track => Handle?.Parent ?? Transform;

    private int AxisIndex => Direction is TrackDirection.LeftToRight or TrackDirection.RightToLeft ? 0 : 1;

    private bool IsReversed => Direction is TrackDirection.RightToLeft or TrackDirection.TopToBottom;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!WantsDrag(pointer)) return;
        pointer.DragsAtOnce = true;
        grip = Handle is not null && Handle.Rect.Contains(Handle.ScreenToLocal(pointer.Position)) ? Share - ShareAt(pointer) : 0;
        OnDrag(pointer);
    }

    public bool WantsDrag(PointerEvent pointer) => IsUsable && pointer.Button == PointerButton.Primary;

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (WantsDrag(pointer)) Share = ShareAt(pointer) + grip;
    }

    public virtual void OnMove(Vector2 direction)
    {
        if (IsUsable) Share += direction[AxisIndex] * (IsReversed ? -KeyStep : KeyStep);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowValue();
    }

    private protected abstract void ShowValue();

    /// <summary>Anchors a part between two shares of its parent, so that it is right at any size without being told.</summary>
    private protected void Span(Transform? part, float from, float to)
    {
        if (part is null) return;
        if (IsReversed) (from, to) = (1 - to, 1 - from);
        var (min, max) = (part.AnchorMin.WithElement(AxisIndex, from), part.AnchorMax.WithElement(AxisIndex, to));
        part.Place(min, max, part.Pivot, part.AnchoredPosition, part.SizeDelta);
    }

    private float ShareAt(PointerEvent pointer)
    {
        var track = Track;
        var length = track.Size[AxisIndex];
        if (length <= 0 || HandleShare >= 1) return Share;
        var along = (track.ScreenToLocal(pointer.Position) - track.Rect.Min)[AxisIndex] / length;
        return ((IsReversed ? 1 - along : along) - HandleShare / 2) / (1 - HandleShare);
    }
}
