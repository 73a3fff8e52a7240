/*
 * Compares floats and vectors within a tolerance, meets rays with planes, makes level directions
 * and draws a box for debugging. Only the drawing depends on isDebug.
 */
namespace Tessaroon.Client;

public static partial class SysUtil
{
    private const float Tolerance = 0.00001f;

    public static bool IsEqual(float f1, float f2) => Math.Abs(f1 - f2) < Tolerance;

    public static bool IsEqualXZ(Vector3 a, Vector3 b) => IsEqual(a.X, b.X) && IsEqual(a.Z, b.Z);

    public static bool IsEqual(Vector3 a, Vector3 b) => IsEqualXZ(a, b) && IsEqual(a.Y, b.Y);

    public static bool RaycastPlane((Vector3 Origin, Vector3 Direction) ray, Plane plane, out Vector3 pos) =>
        RaycastPlane(ray.Origin, ray.Direction, plane, out pos);

    public static bool RaycastPlane(Vector3 from, Vector3 dir, Plane plane, out Vector3 pos)
    {
        // Solves for the multiple of dir that reaches the plane. With the plane y = 0, from (0,
        // 10, 0) and dir (0, -2, 0) it is -10 / -2 = 5.
        var distance = -Plane.DotCoordinate(plane, from) / Plane.DotNormal(plane, dir);
        // A parallel ray divides by zero, and the infinity or NaN counts as a miss, as does a
        // plane behind the start.
        var hits = float.IsFinite(distance) && distance > 0;
        pos = hits ? from + dir * distance : default;
        return hits;
    }

    public static Vector3 MakeOrientation(Vector3 target, Vector3 from)
    {
        var level = (target - from) with { Y = 0 };
        // A target straight above or below leaves no level direction, and normalizing zero would
        // give NaN.
        return level == default ? default : Vector3.Normalize(level);
    }

    /// <summary>Shows the edges of a box in world units for a frame, seen from the front.</summary>
    public static void DrawDebugBounds((Vector3 Min, Vector3 Max) bound, Matrix4x4 mtx, Colour col)
    {
        if (!isDebug) return;
        var box = new SceneObject("DebugBounds", DeveloperKeys.Install().Transform);
        DelayedCalls.Add(box, Time.UnscaledDelta, box.Destroy);

        // The three bits of a corner's number say on which axes it lies at the far side.
        for (var corner = 0; corner < 8; corner++)
        {
            for (var axis = 1; axis < 8; axis *= 2)
            {
                // Each edge is drawn only from its near end, so it comes once: corner 1 gives the
                // edges to 3 and 5.
                if ((corner & axis) != 0) continue;
                new SceneObject("Edge", box.Transform).Add(new Line { Points = [At(corner), At(corner | axis)], Colour = col });
            }
        }

        // Corner 5 has bits 1 and 4, so it is far in x and z and near in y.
        Vector2 At(int corner) => Units.PerWorldUnit *
            Vector3.Transform(Vector3.Lerp(bound.Min, bound.Max, new Vector3(corner & 1, corner >> 1 & 1, corner >> 2)), mtx).AsVector2();
    }
}
