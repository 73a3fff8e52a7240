namespace Tessaroon.Art;

/// <summary>
/// The two-to-one view in ground units: a plot is 100 by 100, x runs to the lower right, y to the lower left, z up.
/// A cube in these units looks like a cube.
/// </summary>
public static class Iso
{
    public const float Across = 1.3f, Down = 0.65f, Up = 1.6f;

    /// <summary>Lays a flat drawing on the ground.</summary>
    public static readonly SKMatrix Ground = new(Across, -Across, 0, Down, Down, 0, 0, 0, 1);

    public static SKPoint At(float x, float y, float z = 0) => new((x - y) * Across, (x + y) * Down - z * Up);

    public static SKPath Lay(SKPath flat, float z = 0)
    {
        var laid = new SKPath(flat);
        laid.Transform(Ground);
        laid.Offset(0, -z * Up);
        return laid;
    }
}
