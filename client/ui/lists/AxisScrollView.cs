namespace Tessaroon.Client;

/// <summary>A scroll view with one way to go: downwards, or to the right if it is horizontal.</summary>
public abstract class AxisScrollView : ScrollView
{
    /// <summary>How far the content has moved from its start; it grows as the list scrolls forward.</summary>
    public float Position => Content is null ? 0 : Vector2.Dot(Content.AnchoredPosition, Forward);

    public float ViewSize => Along(Viewport.Size);

    /// <summary>Where the content goes when the list scrolls forward.</summary>
    protected Vector2 Forward => Horizontal ? -Vector2.UnitX : Vector2.UnitY;

    protected float Along(Vector2 size) => Horizontal ? size.X : size.Y;

    /// <summary>Moves forward without disturbing a drag or a glide.</summary>
    protected void Advance(float way) => Shift(Forward * way);
}
