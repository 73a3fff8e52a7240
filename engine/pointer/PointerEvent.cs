namespace Tessaroon.Engine;

/// <summary>One finger or mouse button from press to release, in screen pixels. All events of a press are given the same object.</summary>
public sealed class PointerEvent
{
    public int Id { get; init; } = Input.MouseId;
    public PointerButton Button { get; init; }
    public bool IsTouch => Id != Input.MouseId;
    public Vector2 Position { get; set; }
    public Vector2 PressPosition { get; set; }

    /// <summary>The way since the last move; in begin drag, since the press.</summary>
    public Vector2 Delta { get; set; }

    /// <summary>Pixels a second over the last moments, known in end drag. Zero if the pointer had come to rest.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>In a scroll event: notches of the wheel, positive y away from the player.</summary>
    public Vector2 Wheel { get; set; }

    /// <summary>2 for a double click, and so on.</summary>
    public int ClickCount { get; set; } = 1;

    /// <summary>The topmost object under the pointer now.</summary>
    public SceneObject? Hit { get; set; }

    /// <summary>The topmost object under the pointer at the press.</summary>
    public SceneObject? PressHit { get; set; }

    /// <summary>Who gets the drag of this press. A receiver may name another, and from begin drag on must hand it the begin.</summary>
    public SceneObject? DragTarget { get; set; }

    /// <summary>Who gets the click of this press. A receiver that wants none takes it away.</summary>
    public SceneObject? ClickTarget { get; set; }

    /// <summary>What the quick run of clicks to which this press belongs is meant for. Null as long as it has met nothing that takes clicks.</summary>
    internal object? Aim { get; set; }

    /// <summary>Since when the run has met only what it is not meant for. Null while that has not happened.</summary>
    internal float? UnansweredSince { get; set; }

    /// <summary>Set in down by what must follow the finger from the first pixel, such as a slider.</summary>
    public bool DragsAtOnce { get; set; }

    /// <summary>In down: the press is heard only now that it is a drag. Its click was meant for something else, and does not count.</summary>
    public bool IsLate => Position != PressPosition;

    public bool IsDragging { get; internal set; }

    /// <summary>In up and end drag: the press was not released but cut short, as when the window loses the focus. That is no tap.</summary>
    public bool IsCancelled { get; internal set; }

    /// <summary>The direction in which the pointer is farther from the press.</summary>
    public Axis DragAxis =>
        MathF.Abs(Position.X - PressPosition.X) > MathF.Abs(Position.Y - PressPosition.Y) ? Axis.Horizontal : Axis.Vertical;
}
