namespace Tessaroon.Client;

/// <summary>Waits under the cover until a jump has led somewhere, or for a feature to call <see cref="GuideManager.Next"/>.</summary>
internal sealed class WaitingStep(
    ConfGuideClient row, Window_GuideMask mask, Func<bool>? isThere = null, float patience = GuideStep.UsualPatience)
    : GuideStep(row, mask)
{
    public override float Patience => patience;

    public override bool IsOver => isThere?.Invoke() ?? false;

    public override bool TakesNext => isThere is null;
}
