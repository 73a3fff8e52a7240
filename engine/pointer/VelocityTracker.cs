namespace Tessaroon.Engine;

/// <summary>Tells from a pointer's last places how fast it was when it let go.</summary>
public sealed class VelocityTracker
{
    private const double Memory = 0.08, Rest = 0.06;

    private readonly List<(double Time, Vector2 Position)> trail = [];

    public Vector2 Velocity => trail is [var first, .., var last] && Time.ExactUnscaled - last.Time < Rest
        ? (last.Position - first.Position) / (float)(last.Time - first.Time)
        : default;

    public void Clear() => trail.Clear();

    public void Add(Vector2 position)
    {
        var now = Time.ExactUnscaled;
        if (trail.Count > 0 && trail[^1].Time == now) trail.RemoveAt(trail.Count - 1);
        trail.Add((now, position));
        while (trail.Count > 2 && now - trail[0].Time > Memory) trail.RemoveAt(0);
    }
}
