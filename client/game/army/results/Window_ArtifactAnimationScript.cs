namespace Tessaroon.Client;

/// <summary>The film of an artifact's level-up or evolution.</summary>
[Window(WindowType.Window_ArtifactAnimation, "Window_Artifact/Window_ArtifactAnimation", Level = 2)]
public sealed class Window_ArtifactAnimationScript : RevealWindow
{
    protected override int Element => Asked.ArtifactData.ConfArtifacts?.relation ?? 0;
    protected override IEnumerable<Sprite?> Tokens => Asked.ArtifactDatas.Select(artifact => artifact.ItemIconSprite);
    protected override Action? CallBack => Asked.CallBack;

    private Param Asked => (Param)Data!;

    protected override void ShowSubject(Graphic subject) => subject.Get<ArtifactPicture>()!.Show(Asked.ArtifactData);

    /// <param name="ArtifactDatas">What was used up.</param>
    public record struct Param(ArtifactData ArtifactData, List<ArtifactData> ArtifactDatas, Action? CallBack = null);
}
