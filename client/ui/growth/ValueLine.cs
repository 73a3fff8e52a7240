namespace Tessaroon.Client;

/// <summary>An icon, a value, and what the value gains.</summary>
public abstract class ValueLine : Component
{
    [Child("Text")] protected readonly Text Text_Value = null!;

    [Child("Icon")] private readonly Image Image_Icon = null!;
    [Child("Gain")] private readonly GainTag Gain = null!;

    protected void Show(string icon, string value, int gain, bool showGray)
    {
        Image_Icon.SetSprite(IconType.TroopsIcon, icon);
        Text_Value.Value = value;
        Text_Value.Colour = GrowthColours.OfGain(gain);
        Gain.Show(gain, showGray);
    }
}
