/*
 * Names Image_Icon as the graphic for ColorControl and offers PlayAnimation with the name before
 * the action.
 */
namespace Tessaroon.Client;

/// <summary>The flash of an artifact's icon.</summary>
public sealed class ArtifactColorControl : ColorControl
{
    public Image Image_Icon = null!;

    protected override Graphic? Subject => Image_Icon;

    public void PlayAnimation(string animName, Action? action) => PlayAnimation(action, animName);
}
