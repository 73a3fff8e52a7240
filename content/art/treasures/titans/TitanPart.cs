namespace Tessaroon.Art;

/// <summary>
/// A moving piece of a titan, drawn where it belongs on the titan's own 500 by 600. It turns around its pivot; a jaw slides instead.
/// </summary>
public sealed record TitanPart(float PivotX, float PivotY, Action<Pen> Draw);
