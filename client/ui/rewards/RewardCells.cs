namespace Tessaroon.Client;

/// <summary>The base of widgets that turn rewards into cells. A kind without a template of its own gets the common one.</summary>
public abstract class RewardCells : Component
{
    public SceneObject? TroopItem;
    public SceneObject? HeroItem;
    public SceneObject? MatetialItem;
    public SceneObject? TokenItem;
    public SceneObject? ExpItem;
    public SceneObject? ZombieItem;
    public SceneObject? AvatarItem;
    public SceneObject? ArtifactItem;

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
