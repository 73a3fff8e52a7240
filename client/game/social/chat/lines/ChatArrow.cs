namespace Tessaroon.Client;

/// <summary>The way back to the newest line. It flickers once there is something new to read down there.</summary>
public sealed class ChatArrow : Component
{
    private const float blentRate = 0.5f, flickerSpeed = 1.5f;

    public bool isFlicker { get; private set; }

    private Image flickerImage => field ??= Get<Image>()!;

    public void SetFlicker(bool isShow)
    {
        isFlicker = isShow;
        if (!isShow) flickerImage.Material = Material.Normal;
    }

    protected override void OnFrame()
    {
        if (!isFlicker) return;

        // Swings between 1 and about 1.47, and stays longer near 1.
        var swing = Math.Exp(Math.Sin(Time.Unscaled * flickerSpeed * Math.PI)) - (1 / Math.E);
        flickerImage.Material = Material.Bright(((float)swing * 0.4f * blentRate) + 1);
    }

    protected override void OnDisable() => SetFlicker(false);
}
