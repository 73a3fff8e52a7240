namespace Tessaroon.Client;

/// <summary>The large picture of an artifact, with the effect that its row names.</summary>
public sealed class ArtifactPicture : Component
{
    private string effectName = "";
    private SceneObject? effect;

    public void Show(ArtifactData artifact)
    {
        Get<Image>()!.Sprite = artifact.IconSprite;
        var wanted = artifact.ConfArtifacts?.artifactImageEffect ?? "";
        if (wanted == effectName) return;
        effectName = wanted;
        effect?.DestroyNow();
        var template = wanted == "" ? null : AssetManager.Instance.LoadOneAssetItem<SceneObject>(wanted, AssetType.ParticleForUI);
        effect = template?.Copy(Transform);
    }
}
