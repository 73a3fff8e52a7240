namespace Tessaroon.Client;

/// <summary>Moves the upper and lower edge of its object by what the device's cut-outs take.</summary>
public abstract class ScreenEdges : Component
{
    protected static Edges Insets => SafeArea.Reported;

    protected void SetEdges(float top, float bottom) =>
        Transform.SetOffsets(Transform.OffsetMin with { Y = bottom }, Transform.OffsetMax with { Y = top });
}
