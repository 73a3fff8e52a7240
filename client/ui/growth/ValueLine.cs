namespace Tessaroon.Client;

/// <summary>An icon, a value, and what the value gains.</summary>
public abstract class ValueLine : Component
{
    [Child("Text")] protected readonly Text Text_Value = null!;

    [Child("Icon")] private readonly Image iconImage = null!;
    [Child("Gain")] private readonly GainTag gain = null!;

    protected void Show(string icon, string value, int gain, bool showGray)
    {
        iconImage.SetSprite(IconType.TroopsIcon, icon);
        Text_Value.Value = value;
        Text_Value.Colour = GrowthColours.OfGain(gain);
        this.gain.Show(gain, showGray);
    }
}
