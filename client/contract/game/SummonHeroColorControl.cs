namespace Tessaroon.Client;

/// <summary>The flash of a hero's figure, which is handed over when it has loaded.</summary>
public sealed class SummonHeroColorControl : ColorControl
{
    private Figure? skeletonGraphic;

    protected override Graphic? Subject => skeletonGraphic;

    public void InitMaterial(Figure skele)
    {
        skeletonGraphic = skele;
        skele.Material = Material.White;
        skele.Colour = Colour.White;
    }

    /// <summary>The figure appears a frame later, with the clip's first values.</summary>
    public override void PlayAnimation(Action? action, string animName)
    {
        base.PlayAnimation(action, animName);
        MainThread.Post(this, () => skeletonGraphic?.SceneObject.Active = true);
    }

    public void StopAnimation()
    {
        skeletonGraphic?.Material = Material.Normal;
        skeletonGraphic?.Colour = Colour.White;
        skeletonGraphic = null;
        anim.Stop();
    }
}
