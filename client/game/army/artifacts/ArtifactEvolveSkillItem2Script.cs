namespace Tessaroon.Client;

/// <summary>A skill of an artifact that evolves. The one that is about to wake, or has just woken, is marked.</summary>
public sealed class ArtifactEvolveSkillItem2Script : ArtifactSkillRow
{
    public const int BeforeEvolving = 1, AfterEvolving = 2;

    public Colour MarkedDisc, MarkedInk;

    [Child("Image_Selected")] private readonly SceneObject Image_Selected = null!;

    /// <param name="type"><see cref="BeforeEvolving"/> or <see cref="AfterEvolving"/>.</param>
    public void SetData(int index, int type, ArtifactData? artifact, ConfArtifacts? kind, int skillId)
    {
        Show(index, artifact, kind, skillId);
        Image_Selected.Active = index == artifact?.Rank + (type == BeforeEvolving ? 1 : 0);
        if (!Image_Selected.Active) return;
        SetSkillState(isLocked: false);
        Rect_Level.Colour = MarkedDisc;
        Text_Desc.Colour = MarkedInk;
    }
}
