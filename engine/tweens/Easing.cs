namespace Tessaroon.Engine;

/// <summary>The curves behind the names of <see cref="Ease"/>.</summary>
public static class Easing
{
    /// <summary>Makes the back easings swing a tenth too far.</summary>
    public const float UsualOvershoot = 1.70158f;

    /// <summary>How far a motion has come after a share of its time: exactly 0 at the start and exactly 1 at the end.</summary>
    public static float At(this Ease ease, float time, float overshoot = UsualOvershoot)
    {
        if (time <= 0) return 0;
        if (time >= 1) return 1;
        return ease switch
        {
            Ease.Linear => time,
            Ease.Smooth => time * time * (3 - 2 * time),
            Ease.Jump => 0,
            _ => OfFamily(ease, time, overshoot),
        };
    }

    private static float OfFamily(Ease ease, float time, float overshoot)
    {
        var family = ease - (int)ease % 3;
        if (ease == family) return In(family, time, overshoot);
        if (ease == family + 1) return 1 - In(family, 1 - time, overshoot);

        // Each half covers half the way, so it has to swing further to overshoot by as much.
        overshoot *= 1.525f;
        return time < 0.5f ? In(family, 2 * time, overshoot) / 2 : 1 - In(family, 2 - 2 * time, overshoot) / 2;
    }

    private static float In(Ease family, float t, float overshoot) => family switch
    {
        Ease.InSine => 1 - float.CosPi(t / 2),
        Ease.InQuadratic => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuartic => t * t * t * t,
        Ease.InQuintic => t * t * t * t * t,
        Ease.InExponential => float.Exp2(10 * t - 10),
        Ease.InCircular => 1 - MathF.Sqrt(1 - t * t),
        Ease.InBack => t * t * ((overshoot + 1) * t - overshoot),
        Ease.InElastic => float.Exp2(10 * t - 10) * float.CosPi((t - 1) * 20 / 3),
        _ => 1 - Bounces(1 - t),
    };

    /// <summary>A fall and three hops, each a quarter as high as the one before.</summary>
    private static float Bounces(float time)
    {
        var t = time * 2.75f;
        var (top, height) = t switch { < 1 => (0f, 1f), < 2 => (1.5f, 1 / 4f), < 2.5f => (2.25f, 1 / 16f), _ => (2.625f, 1 / 64f) };
        return (t - top) * (t - top) + 1 - height;
    }
}
