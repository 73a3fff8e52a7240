namespace Tessaroon.Client;

/// <summary>The flash of a troop's picture.</summary>
public class SummonTroopColorControl : ColorControl
{
    public Image TroopImage = null!;

    protected override Graphic? Subject => TroopImage;

    /// <summary>The first clip begins with the white shape.</summary>
    public override void PlayAnimation(Action? action)
    {
        base.PlayAnimation(action);
        ColorFillPhase = 1;
    }
}
