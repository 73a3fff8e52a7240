namespace Tessaroon.Client;

public sealed partial class Window_GuideMask
{
    public void SetText2Pos_Y(float posY) => hint2.LocalPosition = hint2.LocalPosition with { Y = posY };

    /// <summary>Shows a long drag in the middle of the screen. The three actions are not called.</summary>
    public void SetFingerDrag(eGuideFingerOperate handType, Action? up = null, Action? down = null, Action? end = null)
    {
        ShowBackground(DragAlpha);
        SetHand(fingerDragPosition, handType switch
        {
            eGuideFingerOperate.B_T => eGuideFingerOperate.DragB_T,
            eGuideFingerOperate.T_B => eGuideFingerOperate.DragT_B,
            _ => handType,
        });
    }

    /// <summary>There is nothing to free: all of the mask ends with its view.</summary>
    public void Dispose() { }
}
