namespace Tessaroon.Engine;

/// <summary>Nothing below its object is seen or hit outside of its rectangle. It costs no draw call.</summary>
public sealed class RectMask : Component, IDrawScope
{
    public Edges Padding { get; set; }

    internal Rect Area => Transform.Rect.Inset(Padding);
}
