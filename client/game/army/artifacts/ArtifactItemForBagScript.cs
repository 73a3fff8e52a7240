namespace Tessaroon.Client;

/// <summary>An artifact in the list of all, with its name, its power and a line about it.</summary>
public sealed class ArtifactItemForBagScript : ArtifactCell
{
    public const string Template = "Window_Artifact/ArtifactItemForBag";

    [Child("Text_Desc")] private readonly Text Text_Desc = null!;
    [Child("Rect_New")] private readonly SceneObject Rect_New = null!;

    private Action? m_Callback;

    [Uncalled]
    public static ArtifactItemForBagScript GetArtifactItemForBag(SceneObject parent) =>
        CellTemplates.Add<ArtifactItemForBagScript>(Template, parent);

    public void SetData(ArtifactData? artifact, Action? callback)
    {
        m_Callback = callback;
        Show(artifact, isShowTeam: true);
        if (artifact?.ConfArtifacts is not { } kind) return;
        Text_Desc.Value = GameText.Of(kind.artifactTitle);
        Rect_New.Active = artifact.IsNew;
    }

    protected override void OnClick() => m_Callback?.Invoke();
}
