namespace Tessaroon.Art;

/// <summary>
/// Where the parts of a titan stand. Angles are degrees: Lean and Head turn clockwise, arms are lifted outwards.
/// Jaw is how far it drops, Rise how far the whole titan leaves the ground, Breath stretches the body by a share.
/// </summary>
public readonly record struct TitanPose(float Lean, float Head, float Jaw, float LeftArm, float RightArm, float Rise = 0, float Breath = 0)
{
    private static readonly TitanPose[] Blow =
    [
        new(0, 0, 0, 0, 0),
        new(-3, -6, 8, 70, 84, 4, 0.02f),
        new(-5, -8, 28, 104, 116, 16, 0.04f),
        new(5, 6, 44, 6, -4, 0, -0.06f),
        new(3, 4, 30, 10, 4, 0, -0.02f),
        new(0, 0, 0, 0, 0),
    ];

    /// <summary>Slow breathing; the time runs from 0 to 1 and repeats.</summary>
    public static TitanPose Idle(float time)
    {
        var slow = MathF.Sin(time * MathF.Tau);
        var late = MathF.Sin((time - 0.15f) * MathF.Tau);
        return new(slow, -1.5f * late, 4 + 4 * late, 4 + 4 * late, 4 - 4 * slow, 0, 0.012f * slow);
    }

    /// <summary>Deep breaths through a nearly shut mouth, with the head on one side; the time runs from 0 to 1 and repeats.</summary>
    public static TitanPose Sleep(float time)
    {
        var breath = MathF.Sin(time * MathF.Tau);
        return new(0, 9 + breath, -34 + 6 * breath, 2, 2, 0, 0.025f * breath);
    }

    /// <summary>Both arms up, a shout, and down with everything; the time runs from 0 to 1.</summary>
    public static TitanPose Strike(float time)
    {
        var place = Math.Clamp(time, 0, 1) * (Blow.Length - 1);
        var step = Math.Min((int)place, Blow.Length - 2);
        var part = place - step;
        part = part * part * (3 - 2 * part);
        var (a, b) = (Blow[step], Blow[step + 1]);
        return new(Mix(a.Lean, b.Lean), Mix(a.Head, b.Head), Mix(a.Jaw, b.Jaw), Mix(a.LeftArm, b.LeftArm), Mix(a.RightArm, b.RightArm),
            Mix(a.Rise, b.Rise), Mix(a.Breath, b.Breath));

        float Mix(float from, float to) => from + (to - from) * part;
    }
}
