namespace Tessaroon.Engine;

/// <summary>How scrolled content feels along one axis. Each step is solved exactly, so the feel is the same at any frame rate.</summary>
internal static class ScrollPhysics
{
    public const float TopSpeed = 14000;

    /// <summary>A glide covers its first speed over this, in all.</summary>
    private const float Friction = 2.2f;

    private const float Stiffness = 14, Give = 0.55f, WheelRate = 18;
    private const float RestSpeed = 15, RestDistance = 0.25f;

    /// <summary>How far content follows a finger that pulls it past its end: ever less, and never out of the view.</summary>
    public static float Stretch(float pull, float view) => view > 0 ? pull * Give * view / (MathF.Abs(pull) * Give + view) : 0;

    /// <summary>The pull that a stretch stands for, so that content caught while it springs back stays under the finger.</summary>
    public static float Pull(float stretch, float view) => stretch * view / (Give * Math.Max(view - MathF.Abs(stretch), 1));

    public static (float Way, float Speed) Glide(float speed, float seconds)
    {
        var left = speed * MathF.Exp(-Friction * seconds);
        return ((speed - left) / Friction, MathF.Abs(left) < RestSpeed ? 0 : left);
    }

    /// <summary>Critically damped: back to the end as fast as can be without swinging.</summary>
    public static (float Stretch, float Speed) Spring(float stretch, float speed, float seconds)
    {
        var drift = speed + Stiffness * stretch;
        var decay = MathF.Exp(-Stiffness * seconds);
        var next = (Stretch: (stretch + drift * seconds) * decay, Speed: (speed - Stiffness * drift * seconds) * decay);
        return MathF.Abs(next.Stretch) < RestDistance && MathF.Abs(next.Speed) < RestSpeed ? default : next;
    }

    /// <summary>The part of the wheel's remaining way that one frame covers.</summary>
    public static float WheelStep(float way, float seconds) => MathF.Abs(way) < 1 ? way : way * (1 - MathF.Exp(-WheelRate * seconds));
}
