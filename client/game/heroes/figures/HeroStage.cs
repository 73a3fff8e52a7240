namespace Tessaroon.Client;

/// <summary>Where a hero is admired: the land and the glow of his element, a platform with his stars, and himself.</summary>
public sealed class HeroStage : Component
{
    private static readonly Vector2 GlowScale = new(330, 350);

    public ElementStage land = null!;
    public Transform Rect_Effect = null!;
    public SceneObject[] Rect_Stars = [];
    public HeroDisplayHandle Image_Body = null!;

    /// <param name="arrived">Runs when the figure stands.</param>
    public void Show(HeroData hero, Action? arrived = null)
    {
        var row = hero.ConfContract;
        land.Show(row.relation);
        Rect_Stars.ShowFirst(row.star);
        Image_Body.SetData(row, hero.DContractHero.isMutation, arrived);

        EngineUtil.ClearChildrenImmediate(Rect_Effect);
        var glow = HeroModel.Instance.GetEffectName(row.relation);
        AssetManager.Instance.LoadOneAssetItem<SceneObject>(glow, AssetType.ParticleForUI)?.Copy(Rect_Effect).Transform.Scale = GlowScale;
    }

    /// <summary>The hero raises his arms for a moment.</summary>
    public void Cheer() => Image_Body.bodyGraphic?.Play("cheer", loops: false, then: "idle");
}
