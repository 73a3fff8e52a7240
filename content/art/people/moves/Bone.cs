namespace Tessaroon.Art;

/// <summary>The parts that a figure is cut into, parents before children.</summary>
public enum Bone
{
    Torso, Head, BackHair, Cape,
    LeftUpper, LeftLower, LeftHand, LeftTool,
    RightUpper, RightLower, RightHand, RightTool,
    LeftLeg, LeftFoot, RightLeg, RightFoot,
}
