/*
 * Runs from p0 to p1, which SetPoints takes from the front of its array.
 */
namespace Tessaroon.Client.engine_util;

/// <summary>A straight line.</summary>
public sealed class BezierCurve2 : BezierCurve
{
    public Vector2 p0, p1;

    public BezierCurve2() { }

    public BezierCurve2(params Vector2[] points) => SetPoints(points);

    public void SetPoints(params Vector2[] points)
    {
        // Checked first, so too short an array changes nothing.
        Demand(points, 2);
        p0 = points[0];
        p1 = points[1];
    }

    public override Vector2 Evaluate(float t) => Vector2.Lerp(p0, p1, t);
}
