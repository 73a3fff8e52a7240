namespace Tessaroon.Engine;

// Sizes are settled as soon as anything changes, because layouts listen for them; only the matrix waits until it is read.
public sealed partial class Transform
{
    private static readonly Vector2 Middle = new(0.5f);

    private Vector2 anchorMin = Middle, anchorMax = Middle, pivot = Middle;
    private Vector2 sizeDelta = new(100), size = new(100);
    private Vector2 anchoredPosition;

    /// <summary>Where the pivot would be with an anchored position of zero, in the parent's space.</summary>
    private Vector2 anchorPoint;

    /// <summary>The lower left anchor, as shares of the parent's rectangle.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Reshape(ref anchorMin, value); }

    /// <summary>The upper right anchor, as shares of the parent's rectangle.</summary>
    public Vector2 AnchorMax { get => anchorMax; set => Reshape(ref anchorMax, value); }

    /// <summary>The point that positions name and that the object turns around, as shares of its own rectangle.</summary>
    public Vector2 Pivot { get => pivot; set => Reshape(ref pivot, value); }

    /// <summary>The size less what the anchors span.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Reshape(ref sizeDelta, value); }

    /// <summary>The real size; writing it keeps the anchors.</summary>
    public Vector2 Size { get => size; set => SizeDelta = value - AnchorSpan; }

    public float Width { get => size.X; set => SetSize(Axis.Horizontal, value); }
    public float Height { get => size.Y; set => SetSize(Axis.Vertical, value); }

    /// <summary>The rectangle in the object's own space, measured from its pivot.</summary>
    public Rect Rect => new(-pivot * size, size - pivot * size);

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set
        {
            anchoredPosition = value;
            Invalidate();
        }
    }

    /// <summary>From the parent's pivot to this pivot.</summary>
    public Vector2 LocalPosition { get => anchorPoint + anchoredPosition; set => AnchoredPosition = value - anchorPoint; }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin { get => anchoredPosition - sizeDelta * pivot; set => SetOffsets(value, OffsetMax); }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax { get => anchoredPosition + sizeDelta * (Vector2.One - pivot); set => SetOffsets(OffsetMin, value); }

    internal Vector2 AnchorPoint => anchorPoint;

    private Vector2 AnchorSpan => (Parent?.size ?? default) * (anchorMax - anchorMin);

    public void SetSize(Axis axis, float length) => SizeDelta = sizeDelta.WithElement((int)axis, length - AnchorSpan[(int)axis]);

    public void SetOffsets(Vector2 min, Vector2 max) => Place(anchorMin, anchorMax, pivot, min + (max - min) * pivot, max - min);

    /// <summary>Covers the parent, less the given margins.</summary>
    public void Stretch(Edges margins = default) =>
        Place(Vector2.Zero, Vector2.One, pivot, new Vector2(margins.Left, margins.Bottom) - margins.Total * pivot, -margins.Total);

    /// <summary>Sets the whole rectangle in one step, so that children and layouts hear of it once.</summary>
    public void Place(Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 anchoredPosition, Vector2 sizeDelta)
    {
        this.anchorMin = anchorMin;
        this.anchorMax = anchorMax;
        this.pivot = pivot;
        this.anchoredPosition = anchoredPosition;
        this.sizeDelta = sizeDelta;
        Reshape();
    }

    /// <summary>Takes over the other's rectangle, scale and rotation.</summary>
    public void CopyFrom(Transform other)
    {
        scale = other.scale;
        rotation = other.rotation;
        turn = other.turn;
        Place(other.anchorMin, other.anchorMax, other.pivot, other.anchoredPosition, other.sizeDelta);
    }

    private void Reshape(ref Vector2 setting, Vector2 value)
    {
        if (setting == value) return;
        setting = value;
        Reshape();
    }

    private void Reshape(bool childrenToo = true)
    {
        var oldSize = size;
        var around = Parent?.Rect ?? default;
        size = sizeDelta + AnchorSpan;
        anchorPoint = around.Min + around.Size * (anchorMin + (anchorMax - anchorMin) * pivot);
        Invalidate();

        var resized = !size.Equals(oldSize);
        for (var i = 0; (resized || childrenToo) && i < ChildCount; i++) children![i].Reshape(childrenToo: false);
        if (!resized) return;
        SceneObject.Notify(Steps.OnResized);
        Parent?.SceneObject.Notify(Steps.OnChildrenChanged);
    }
}
