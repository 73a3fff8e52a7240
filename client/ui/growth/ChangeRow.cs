namespace Tessaroon.Client;

/// <summary>A value before and after something has grown.</summary>
public sealed class ChangeRow : Component
{
    public Image Icon = null!;
    public Text Title = null!, Before = null!, After = null!;
    public GainTag Gain = null!;

    /// <summary>Leads from the old value to the new one.</summary>
    public SceneObject Arrow = null!;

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
