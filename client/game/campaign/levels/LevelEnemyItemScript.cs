namespace Tessaroon.Client;

/// <summary>The portrait, element and name of somebody who waits in a level.</summary>
public sealed class LevelEnemyItemScript : Component
{
    [Child("Head/Image_Head")] private readonly Image Image_Head = null!;
    [Child("Head/Image_Relation")] private readonly Image Image_Relation = null!;
    [Child("Image_Element")] private readonly Image Image_Element = null!;
    [Child("Head/Image_Bg")] private readonly Image Image_Bg = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child(".")] private readonly GameButton GameButton_Bg = null!;

    private Action? m_Callback;

    public bool m_IsBoss { get; private set; }

    private static AssetManager Assets => AssetManager.Instance;

    public void SetData(ConfMonster monster, bool isBoss, Action? callback)
    {
        m_IsBoss = isBoss;
        m_Callback = callback;
        UpdateView(monster);
        Show();
    }

    public void Show() => SceneObject.Active = true;

    public void Hide() => SceneObject.Active = false;

    public void OnClickButtonBg() => EventHelper.Do(m_Callback);

    protected override void OnAwake() => GameButton_Bg.Clicked += OnClickButtonBg;

    private void UpdateView(ConfMonster monster)
    {
        Text_Name?.Value = GameText.Of(monster.name);
        var isHero = ConfContractHero.array.Exists(hero => HeroData.GetHeroIcon(hero, false) == monster.icon);
        Image_Head.Sprite = Assets.LoadSpriteItem(isHero ? IconType.HeroIcon : IconType.MonsterIcon, monster.icon);
        if (ConfRelation.Get(monster.relation) is not { } element) return;
        Image_Relation.Sprite = Assets.LoadSpriteItem(IconType.HeroFrame, element.cardFrameImage);
        Image_Element.Sprite = Assets.LoadSpriteItem(IconType.HeroTypeIcon, element.cardIElement);
        Image_Bg?.Sprite = Assets.LoadSpriteItem(IconType.HeroFrame, element.monsterAvatarBg);
    }
}
