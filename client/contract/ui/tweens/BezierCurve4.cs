/*
 * Runs from p0 to p3, drawn toward p1 early and p2 late.
 */
namespace Tessaroon.Client.engine_util;

/// <summary>A cubic Bézier curve.</summary>
public sealed class BezierCurve4 : BezierCurve
{
    public Vector2 p0, p1, p2, p3;

    public BezierCurve4() { }

    public BezierCurve4(params Vector2[] points) => SetPoints(points);

    public void SetPoints(params Vector2[] points)
    {
        Demand(points, 4);
        p0 = points[0];
        p1 = points[1];
        p2 = points[2];
        p3 = points[3];
    }

    /// <summary>
    /// The four weights add up to 1: at t = 0.5 they are 0.125, 0.375, 0.375 and 0.125.
    /// </summary>
    public override Vector2 Evaluate(float t) => (1 - t) * (1 - t) * ((1 - t) * p0 + 3 * t * p1) + t * t * (3 * (1 - t) * p2 + t * p3);
}
