namespace Tessaroon.Client;

/// <summary>Shows how much of an energy there is and when it will be full, and keeps that up to date.</summary>
public sealed class EnergyStock : Component
{
    [Child("Icon")] private readonly Image icon = null!;
    [Child("Amount")] private readonly Text amount = null!;
    [Child("Bar")] private readonly Slider bar = null!;
    [Child("Time")] private readonly SceneObject time = null!;
    [Child("Time/Text")] private readonly Text timeLeft = null!;

    private EnergyKind? kind;

    internal void Show(EnergyKind energy)
    {
        kind = energy;
        icon.Sprite = energy.Icon;
        time.Active = energy.Interval > 0;
        Refresh(energy);
    }

    protected override void OnFrame()
    {
        if (kind is not null && RunTimer.ClocksAreDue) Refresh(kind);
    }

    private void Refresh(EnergyKind energy)
    {
        amount.Value = energy.AmountOfMost;
        bar.Value = (float)energy.Amount / Math.Max(energy.Most, 1);
        timeLeft.Value = energy.Amount >= energy.Most
            ? GameText.Of("energy_full")
            : GameText.Of("energy_full_in", TimeHelper.ToTimeText7(Math.Max(energy.SecondsUntilFull, 0)));
    }
}
