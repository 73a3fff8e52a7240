namespace Tessaroon.Client;

/// <summary>A value before and after something has grown.</summary>
public sealed class ChangeRow : Component
{
    public Image Icon = null!;
    public Text Title = null!, Before = null!, After = null!;
    public GainTag Gain = null!;

    /// <summary>Fills the first rows and hides the rest.</summary>
    public static void Show(ChangeRow[] rows, IReadOnlyList<ValueChange> changes)
    {
        foreach (var (index, row) in rows.Index())
        {
            row.SceneObject.Active = index < changes.Count;
            if (index < changes.Count) row.Show(changes[index]);
        }
    }

    private void Show(ValueChange change)
    {
        Icon.Sprite = change.Icon;
        Title.SetI18N(change.TitleKey);
        Before.Value = NumHelper.ToNumberString(change.Before) + change.Unit;
        After.Value = NumHelper.ToNumberString(change.After) + change.Unit;
        var gain = change.IsGain ? change.After - change.Before : 0;
        After.Colour = GrowthColours.OfGain(gain);
        Gain.Show(gain);
    }
}
