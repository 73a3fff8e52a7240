namespace Tessaroon.Engine;

/// <summary>
/// A part of the tree that can sort by itself and be switched off while its objects go on running: disabled, nothing in it
/// is drawn or hit. It is hit only with a <see cref="HitTester"/> beside it. The outermost canvas covers the screen.
/// </summary>
public sealed class Canvas : Component, IDrawScope
{
    /// <summary>Leaves the tree order and the masks above, and sorts by <see cref="Order"/>. The outermost canvas always does.</summary>
    public bool OverrideOrder { get; set; }

    /// <summary>Higher numbers lie on top; within one number the tree order decides.</summary>
    public int Order { get; set; }

    public bool IsOutermost => Transform.Parent?.SceneObject.GetAbove<Canvas>() is null;

    internal void CoverScreen()
    {
        if (!IsOutermost) return;
        var factor = Get<CanvasScaler>() is { Enabled: true } scaler ? scaler.Factor : 1;
        Transform.Scale = new(factor);
        Transform.Size = Display.Size / factor;
    }

    protected override void OnEnable() => CoverScreen();
}
