namespace Tessaroon.Client;

/// <summary>The base of widgets that turn rewards into cells. A kind without a template of its own gets the common one.</summary>
public abstract class RewardCells : Component
{
    public SceneObject? TroopItem { get; set; }
    public SceneObject? HeroItem { get; set; }
    public SceneObject? MatetialItem { get; set; }
    public SceneObject? TokenItem { get; set; }
    public SceneObject? ExpItem { get; set; }
    public SceneObject? ZombieItem { get; set; }
    public SceneObject? AvatarItem { get; set; }
    public SceneObject? ArtifactItem { get; set; }

    protected SceneObject TemplateOf(RootType kind) => kind switch
    {
        RootType.RESOURCE or RootType.Qorb => TokenItem,
        RootType.ITEM => MatetialItem,
        RootType.HERO or RootType.NFTHero => HeroItem,
        RootType.TROOP => TroopItem,
        RootType.HEADICON => AvatarItem,
        RootType.ARTIFACT => ArtifactItem,
        RootType.ExpItem => ExpItem,
        _ => ZombieItem,
    } ?? CellTemplates.Reward;

    protected UIItem? CreateCell(DBonus reward, int count, SceneObject parent, bool flashes = true) =>
        UIItem.Create((RootType)reward.type, reward.amountType, count, parent, TemplateOf((RootType)reward.type), flashes);
}
