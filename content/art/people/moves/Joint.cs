namespace Tessaroon.Art;

/// <summary>
/// The columns of a pose. Left and right are sides of the screen, for a figure that looks right.
/// Angles are degrees, positive turns forward. Held things and feet are given against the screen (0 is upright, or flat
/// on the ground), everything else against its parent. Hop lifts the figure off the ground.
/// </summary>
public enum Joint
{
    Lean, Head,
    LeftUpper, LeftLower, LeftTool,
    RightUpper, RightLower, RightTool,
    LeftLeg, LeftFoot, RightLeg, RightFoot,
    Hop,
}
