namespace Tessaroon.Client;

/// <summary>Fits the size that the interface was designed for to the shape of the device.</summary>
public sealed class AspectRatioInfo(Vector2 max, Vector2 min, Vector2 standard)
{
    /// <summary>The tallest shape allowed.</summary>
    public Vector2 MaxAspectRatio { get; set; } = max;

    /// <summary>The widest shape allowed.</summary>
    public Vector2 MinAspectRatio { get; set; } = min;

    public Vector2 StandardResolution { get; set; } = standard;
    public Vector2 NowResolution { get; set; } = standard;
    public float MaxAspectRatioValue { get; set; } = ratioValue(max.X, max.Y);
    public float MinAspectRatioValue { get; set; } = ratioValue(min.X, min.Y);
    public float StandardAspectRatioValue { get; set; } = ratioValue(standard.X, standard.Y);
    public float NowAspectRatioValue { get; set; } = ratioValue(standard.X, standard.Y);

    /// <summary>How much larger than the design the canvas is along the stretched axis.</summary>
    public float EnlargeMultiple { get; set; } = 1;

    public bool IsEnlargeWidth { get; set; } = true;

    /// <summary>Pixels of the device's height for each unit of the design's.</summary>
    public float RealMultiple { get; set; } = 1;

    public static float ratioValue(float x, float y) => x / y;

    public void CalculationNowResolution(float screenWidth, float screenHeight)
    {
        var shape = new Vector2(screenWidth, screenHeight);
        var ratio = ratioValue(screenWidth, screenHeight);
        if (ratio < MaxAspectRatioValue)
        {
            shape = MaxAspectRatio;
            ratio = MaxAspectRatioValue;
        }
        else if (ratio > MinAspectRatioValue)
        {
            shape = MinAspectRatio;
            ratio = MinAspectRatioValue;
        }

        NowAspectRatioValue = ratio;
        RealMultiple = screenHeight / StandardResolution.Y;
        IsEnlargeWidth = ratio >= StandardAspectRatioValue;
        var (kept, stretched) = IsEnlargeWidth ? (1, 0) : (0, 1);
        NowResolution = shape * StandardResolution[kept] / shape[kept];
        EnlargeMultiple = NowResolution[stretched] / StandardResolution[stretched];
    }
}
