namespace Tessaroon.Client;

/// <summary>The gesture that a step shows; L, R, T and B are the four sides.</summary>
public enum eGuideFingerOperate : byte
{
    None = 0,
    L_R = 1,
    R_L = 2,
    T_B = 3,
    B_T = 4,
    Click = 5,
    DragT_B = 6,
    DragB_T = 7,
}
