namespace Tessaroon.Engine;

/// <summary>Scales the outermost canvas on its object so that it is as wide or as high as the size that it was designed for.</summary>
public sealed class CanvasScaler : Component
{
    public Vector2 ReferenceSize
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    } = new(Units.DesignWidth, Units.DesignHeight);

    /// <summary>0 matches the width, 1 the height.</summary>
    public float Match
    {
        get;
        set
        {
            field = value;
            Apply();
        }
    }

    public float Factor => MathF.Pow(Display.Size.X / ReferenceSize.X, 1 - Match) * MathF.Pow(Display.Size.Y / ReferenceSize.Y, Match);

    protected override void OnEnable() => Apply();

    private void Apply()
    {
        if (IsRunning) Get<Canvas>()?.CoverScreen();
    }
}
