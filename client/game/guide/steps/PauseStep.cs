namespace Tessaroon.Client;

/// <summary>Covers the screen for some seconds, in which the player watches.</summary>
internal sealed class PauseStep(ConfGuideClient row, Window_GuideMask mask) : GuideStep(row, mask)
{
    private readonly float end = Time.Now + row.transparentCoverTime;

    public override float Patience => float.PositiveInfinity;

    /// <summary>Without a time, only an event ends it.</summary>
    public override bool IsOver => Row.transparentCoverTime > 0 && Time.Now >= end;

    public override bool TakesNext => false;
}
