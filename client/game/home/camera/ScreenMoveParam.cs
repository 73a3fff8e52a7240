namespace Tessaroon.Client;

/// <summary>How a map camera feels and how far it goes. A range holds its lower end in X and its upper end in Y.</summary>
public sealed class ScreenMoveParam
{
    private const float ScaleSlack = 0.1f, SafeBand = 500;

    public float middleMoveRate = 0.05f, distantMoveRate = 0.22f;
    public float scaleDelta = 0.0015f, scaleSpeed = 12, scaleStartParam = 2;
    public float operateMoveSpeed = 900;
    public float springbackSpeedRate = 0.32f, springbackMoveMinSpeed = 3, springbackMoveSpeed = 10;
    public float inertiaAccSpeed = 3.6f;

    /// <summary>In pixels a sixtieth of a second.</summary>
    public Vector2 inertiaStartSpeedRange = new(2, 80);

    public Vector2 scaleRange, scaleOuterRange, xRange, yRange;
    public float outerRangeRate;
    public Vector2 rectLimitScaleRateRange = new(1.2f, 1.5f);
    public float exceedRangeMoveRate = 0.3f;
    public float lerpMoveStopDistance = 10;

    /// <summary>With <see cref="skipMoveBottom"/> the band of the screen that the interface leaves free.</summary>
    public float SkipMoveTop => Display.Height - SafeBand;

    public float skipMoveBottom => SafeBand;

    public void SetRange(Vector2 scale, Vector2 x, Vector2 y)
    {
        scaleRange = scale;
        scaleOuterRange = scale + new Vector2(-ScaleSlack, ScaleSlack);
        xRange = x;
        yRange = y;
    }
}
