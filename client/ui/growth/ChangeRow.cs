namespace Tessaroon.Client;

/// <summary>A value before and after something has grown.</summary>
public sealed class ChangeRow : Component
{
    [Child("Icon")] private readonly Image Icon = null!;
    [Child("Title")] private readonly Text Title = null!;
    [Child("Before")] private readonly Text Before = null!;
    [Child("Arrow")] private readonly SceneObject Arrow = null!;
    [Child("After")] private readonly Text After = null!;
    [Child("Gain")] private readonly GainTag Gain = null!;

    public void Show(ValueChange change)
    {
        Icon.Sprite = change.Icon;
        Title.SetI18N(change.TitleKey);
        Before.Value = NumHelper.ToNumberString(change.Before) + change.Unit;
        After.Value = NumHelper.ToNumberString(change.After) + change.Unit;
        Before.SceneObject.Active = Arrow.Active = change.Before != change.After;
        var gain = change.IsGain ? change.After - change.Before : 0;
        After.Colour = GrowthColours.OfGain(gain);
        Gain.Show(gain);
    }
}
