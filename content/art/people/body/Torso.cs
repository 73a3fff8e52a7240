namespace Tessaroon.Art;

/// <summary>The body between neck and hips; the origin is between the hips.</summary>
public static class Torso
{
    public static SKPath Shape(Build build)
    {
        var s = build.Shoulder;
        var b = build.Belly;
        var h = build.Torso;
        return Shapes.Drawn(path =>
        {
            path.MoveTo(-12, -h);
            path.CubicTo(-s * 0.7f, -h, -s, -h * 0.92f, -s, -h * 0.74f);
            path.CubicTo(-s - 1, -h * 0.5f, -b - 1, -h * 0.48f, -b, -h * 0.2f);
            path.CubicTo(-b + 1, 5, -14, 9, 2, 9);
            path.CubicTo(16, 9, b - 1, 5, b, -h * 0.2f);
            path.CubicTo(b + 1, -h * 0.48f, s, -h * 0.5f, s - 1, -h * 0.74f);
            path.CubicTo(s - 1, -h * 0.92f, s * 0.7f, -h, 14, -h);
            path.Close();
        });
    }

    public static void Draw(PeoplePen p, bool rear)
    {
        var build = p.Who.Build;
        var outfit = p.Who.Outfit;
        p.Fit = SKMatrix.CreateScale(Math.Max(build.Shoulder, build.Belly) / 36, build.Torso / 60);
        (rear ? outfit.Rear ?? outfit.Front : outfit.Front)(p);
        p.Fit = SKMatrix.Identity;
    }
}
