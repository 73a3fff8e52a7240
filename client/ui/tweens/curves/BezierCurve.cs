namespace Tessaroon.Client.engine_util;

/// <summary>A way through the plane, from 0 to 1 and beyond.</summary>
public abstract class BezierCurve
{
    public abstract Vector2 Evaluate(float t);

    protected void Demand(Vector2[] points, int count)
    {
        if (points.Length < count) throw new ArgumentException($"{GetType().Name} must have {count} points.");
    }
}
