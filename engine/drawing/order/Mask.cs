namespace Tessaroon.Engine;

/// <summary>
/// What lies below its object is seen only as far as the graphic on the object is opaque, with soft edges, and is hit only
/// within its rectangle. Of more than two nested pictures, the outer ones cut by their rectangles alone.
/// </summary>
public sealed class Mask : Component, IDrawScope
{
    public bool ShowGraphic { get; set; } = true;
}
