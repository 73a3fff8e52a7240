namespace Tessaroon.Art;

/// <summary>Proportions of a body. Lengths are in picture units; a grown person is about 200 high.</summary>
public sealed record Build(float Shoulder, float Belly, float Torso, float Leg, float Limb = 1, float Head = 1)
{
    public static readonly Build
        Child = new(28, 27, 46, 20, 0.86f, 0.96f),
        Slim = new(31, 26, 58, 36, 0.9f),
        Normal = new(36, 31, 60, 36),
        Stout = new(39, 44, 60, 28, 1.06f),
        Broad = new(47, 36, 64, 34, 1.22f),
        Giant = new(58, 54, 74, 32, 1.45f, 1.08f);

    /// <summary>How high the middle of the face stands above the ground.</summary>
    public float FaceHeight => Torso + 38 * Head + Leg + 14 * Limb;
}
