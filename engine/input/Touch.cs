namespace Tessaroon.Engine;

/// <summary>A finger in this frame, in screen pixels. A quick tap has begun and ended in the same one.</summary>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta, bool Began, bool Ended);
