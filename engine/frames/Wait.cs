namespace Tessaroon.Engine;

/// <summary>What a routine yields. Waits hold no state and can be shared; a routine may also yield another routine or its steps.</summary>
public sealed class Wait
{
    /// <summary>The same as yielding null.</summary>
    public static readonly Wait NextFrame = new();

    /// <summary>After this frame has been drawn; asked for at the end of a frame, the end of the next one.</summary>
    public static readonly Wait EndOfFrame = new();

    private Wait() { }

    internal float Length { get; private init; }
    internal bool IsUnscaled { get; private init; }
    internal Func<bool>? Condition { get; private init; }

    public static Wait Seconds(float seconds) => new() { Length = seconds };

    public static Wait UnscaledSeconds(float seconds) => new() { Length = seconds, IsUnscaled = true };

    /// <summary>Asks once a frame, from the next frame on.</summary>
    public static Wait Until(Func<bool> condition) => new() { Condition = condition };
}
