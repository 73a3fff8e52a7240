namespace Tessaroon.Client;

/// <summary>A skill in the window about an artifact.</summary>
public sealed class ArtifactEvolveSkillItem1Script : ArtifactSkillRow
{
    public void SetData(int index, ArtifactData? artifact, ConfArtifacts? kind, int skillId) => Show(index, artifact, kind, skillId);
}
