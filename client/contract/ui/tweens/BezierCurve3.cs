/*
 * Bends from p0 to p2, with p1 pulling the middle toward itself.
 */
namespace Tessaroon.Client.engine_util;

/// <summary>A quadratic Bézier curve.</summary>
public sealed class BezierCurve3 : BezierCurve
{
    public Vector2 p0, p1, p2;

    public BezierCurve3() { }

    public BezierCurve3(params Vector2[] points) => SetPoints(points);

    public void SetPoints(params Vector2[] points)
    {
        Demand(points, 3);
        p0 = points[0];
        p1 = points[1];
        p2 = points[2];
    }

    /// <summary>
    /// At t = 0.5 the weights of p0, p1 and p2 are 0.25, 0.5 and 0.25.
    /// </summary>
    public override Vector2 Evaluate(float t) => (1 - t) * ((1 - t) * p0 + 2 * t * p1) + t * t * p2;
}
