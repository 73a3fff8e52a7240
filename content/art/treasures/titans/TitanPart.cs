namespace Tessaroon.Art;

/// <summary>
/// A moving piece of a titan, drawn where it belongs on the titan's own 500 by 600. It turns around its pivot; a jaw slides instead.
/// </summary>
public sealed record TitanPart(float PivotX, float PivotY, Action<Pen> Draw)
{
    /// <param name="draw">Is told whether the titan sleeps.</param>
    public TitanPart(float pivotX, float pivotY, Action<Pen, bool> draw) : this(pivotX, pivotY, pen => draw(pen, false)) =>
        DrawAsleep = pen => draw(pen, true);

    /// <summary>Null for a part that looks the same in its sleep.</summary>
    public Action<Pen>? DrawAsleep { get; }
}
