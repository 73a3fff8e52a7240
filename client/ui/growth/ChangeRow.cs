namespace Tessaroon.Client;

/// <summary>A value before and after something has grown.</summary>
public sealed class ChangeRow : Component
{
    [Child("Icon")] private readonly Image icon = null!;
    [Child("Title")] private readonly Text title = null!;
    [Child("Before")] private readonly Text before = null!;
    [Child("Arrow")] private readonly SceneObject arrow = null!;
    [Child("After")] private readonly Text after = null!;
    [Child("Gain")] private readonly GainTag gain = null!;

    public void Show(ValueChange change)
    {
        icon.Sprite = change.Icon;
        title.SetI18N(change.TitleKey);
        before.Value = NumHelper.ToNumberString(change.Before) + change.Unit;
        after.Value = NumHelper.ToNumberString(change.After) + change.Unit;
        before.SceneObject.Active = arrow.Active = change.Before != change.After;
        var gain = change.IsGain ? change.After - change.Before : 0;
        after.Colour = GrowthColours.OfGain(gain);
        this.gain.Show(gain);
    }
}
