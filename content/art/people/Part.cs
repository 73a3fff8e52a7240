namespace Tessaroon.Art;

/// <summary>One part of a figure: its picture with the joint at the origin, and where that joint sits on the parent.</summary>
public sealed record Part(Bone Bone, Bone? Parent, SKPoint Joint, SKPicture Picture)
{
    /// <summary>The room that a part may take around its joint.</summary>
    public static readonly SKRect Room = new(-200, -200, 200, 200);

    public SKRect Bounds() => Extent.Of(Room, pen => pen.Canvas.DrawPicture(Picture)) ?? default;
}
