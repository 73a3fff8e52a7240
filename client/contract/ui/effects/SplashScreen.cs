namespace Tessaroon.Client;

/// <summary>Enlarges a background until it covers a screen of any shape, with a little to spare.</summary>
public sealed class SplashScreen : Component
{
    private const float Spare = 1.03f;

    public Image BgImage = null!;

    protected override void OnAwake() => BgImage.Transform.Size *= LayerManager.Instance.UIAspectRatioInfo.EnlargeMultiple * Spare;
}
