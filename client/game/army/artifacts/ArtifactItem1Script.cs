namespace Tessaroon.Client;

/// <summary>An artifact, large: the one that grows.</summary>
public sealed class ArtifactItem1Script : ArtifactCell
{
    private Action? m_Callback;

    [Uncalled]
    public static ArtifactItem1Script GetArtifactItem2(SceneObject parent) =>
        CellTemplates.Add<ArtifactItem1Script>("Window_Artifact/ArtifactItem1", parent);

    public void SetData(ArtifactData? artifact, bool isShowTeam, Action? callback = null)
    {
        m_Callback = callback;
        Show(artifact, isShowTeam);
    }

    protected override void OnClick() => m_Callback?.Invoke();
}
