/*
 * Starts the inherited frame-by-frame roll and fills a second label with the signed difference.
 * Both starting methods go through RollTo, which rolls while the object is active and otherwise
 * sets the end value at once through the setter it was given. The label stays until ChangeEnd
 * runs.
 */
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>A rolling number with a label that shows by how much it changes.</summary>
public sealed class ScrollNumberChangeAnim : ScrollNumberAnim
{
    public Text? Text_Change;

    public void StartPlayAnim(double endNumber, float time) => RollTo(endNumber, time, SetCurNumber);

    public void StartPlayAnimPercent(double endNumber, float time) => RollTo(endNumber, time, SetCurNumPercent);

    public void SetCurNumber(double value) => Rest(value, Format(value));

    public void SetCurNumPercent(double value) =>
        Rest(value, (NumberModFn?.Invoke(value * 100) ?? (value * 100).ToString("0.0", CultureInfo.InvariantCulture)) + "%");

    public void ShowChange()
    {
        // SubNumber counts steps, so 10 to 12.5 in tenths is 25 steps and a change of 2.5.
        var change = SubNumber / NumberDecimal;
        if (change == 0 || Text_Change is null) return;
        Text_Change.Value = change > 0 ? "+" + Format(change) : StrStart + Format(change) + StrExt;
        Text_Change.Colour = change > 0 ? GameUtility.ColorGreen : GameUtility.ColorRed;
        Text_Change.SceneObject.Active = true;
    }

    public void ChangeEnd() => Text_Change?.SceneObject.Active = false;

    private void RollTo(double endNumber, float time, Action<double> setAtOnce)
    {
        if (endNumber == CurNumber && !IsStart) return;
        if (!SceneObject.ActiveInHierarchy)
        {
            setAtOnce(endNumber);
            ChangeEnd();
            return;
        }

        // Set before the run, or the base class would remove this component when it ends.
        IsEndDestory = false;
        StartPlay(endNumber, time);
        ShowChange();
    }

    private void Rest(double value, string text)
    {
        IsStart = false;
        IsEndDestory = false;
        CurNumber = value;
        EndNumber = value;
        Write(text);
    }
}
