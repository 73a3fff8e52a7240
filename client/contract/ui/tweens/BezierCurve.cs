namespace Tessaroon.Client.engine_util;

/// <summary>A curve in the plane. It starts at 0 and ends at 1; other values lead beyond its ends.</summary>
public abstract class BezierCurve
{
    public abstract Vector2 Evaluate(float t);

    protected void Demand(Vector2[] points, int count)
    {
        if (points.Length < count) throw new ArgumentException($"{GetType().Name} must have {count} points.");
    }
}
