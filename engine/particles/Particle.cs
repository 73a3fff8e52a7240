namespace Tessaroon.Engine;

/// <summary>One living particle, in the space that its emitter simulates in.</summary>
public struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;

    /// <summary>Its width at birth; the height follows from the picture.</summary>
    public float Size;

    /// <summary>Degrees, and degrees a second.</summary>
    public float Rotation, Spin;

    /// <summary>Seconds. It dies when the age reaches the lifetime.</summary>
    public float Age, Lifetime;

    public Colour Colour;

    /// <summary>From 0 to 1, drawn at its birth: its first frame and its place in the sway.</summary>
    internal float Luck;
}
