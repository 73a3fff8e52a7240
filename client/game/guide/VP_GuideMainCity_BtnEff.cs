namespace Tessaroon.Client;

/// <summary>Makes the image of its object pulse for as long as it lives, to draw the eye to a button.</summary>
public sealed class VP_GuideMainCity_BtnEff : Component
{
    /// <summary>A glowing frame that fills the button it is put on.</summary>
    public const string Template = "Guide/ButtonGlow";

    private const float StartAlpha = 52 / 255f, LowAlpha = 0.2f, FadeSeconds = 0.3f, HoldSeconds = 1;

    private Image? Image_Target;

    protected override void OnStart()
    {
        Image_Target = Get<Image>();
        ShowEff();
    }

    private void ShowEff()
    {
        if (Image_Target is not { } image) return;
        image.Colour = Colour.White.WithAlpha(StartAlpha);
        new Sequence(this).Append(image.FadeTo(1, FadeSeconds)).Wait(HoldSeconds).Append(image.FadeTo(LowAlpha, FadeSeconds)).Then(ShowEff);
    }
}
