namespace Tessaroon.Client;

/// <summary>How a reward of any kind looks: all cells draw this, so that a thing is the same wherever the player meets it.</summary>
/// <param name="Quality">The colour of the cell, from 1 to 5.</param>
public readonly record struct RewardLook(string? NameKey, Sprite? Icon, int Stars, int Quality)
{
    /// <summary>The kind of the player's own experience, which only award cells show.</summary>
    public const RootType PlayerExperience = (RootType)101;

    public const int MostStars = 5;

    private const int PlainQuality = 2;
    private const float CardShare = 0.8f;

    /// <summary>The element's colour behind the icon and around it.</summary>
    public Sprite? Ground { get; init; }

    public Sprite? Frame { get; init; }

    /// <summary>The mark of a five-star artifact, over the frame.</summary>
    public Sprite? FrameSign { get; init; }

    /// <summary>How much of the cell the icon takes. A portrait is cut to take all.</summary>
    public float IconShare { get; init; } = 0.64f;

    public string Name => GameText.Of(NameKey);

    /// <summary>Null for an unknown kind and for an id without a row.</summary>
    public static RewardLook? Of(RootType kind, int id) => kind switch
    {
        RootType.RESOURCE or RootType.Qorb when ConfGameResource.Get(id) is { } row =>
            new(row.name, GameIcon.Of(IconType.Token, row.resIcon), 0, id == ResourceIds.Gems ? MostStars : PlainQuality),
        RootType.ITEM when ConfItem.Get(id) is { } row => Starred(row.name, IconType.Item, row.icon, row.star),
        RootType.HERO or RootType.NFTHero when ConfContractHero.Get(id) is { } row =>
            Starred(row.name, IconType.HeroIcon, HeroData.GetHeroIcon(row, false), row.star).OnElement(row.relation),
        RootType.TROOP when ConfTroops.Get(id) is { } row =>
            Starred(row.name, IconType.TroopsIcon, row.card, row.star) with { IconShare = CardShare },
        RootType.HEADICON when ConfHeadPhoto.Get(id) is { } row =>
            new(row.name, ShopIcons.Find(row.image, IconType.HeadBgIcon, IconType.HeadPinIcon, IconType.HeroPhoto), 0, MostStars),
        RootType.HEADICON => Plain("avater_type_avatar_001", AssetManager.Instance.LoadSpriteItem("icons", "Smile")),
        RootType.ARTIFACT when ConfArtifacts.Get(id) is { } row => OfArtifact(row),
        RootType.ExpItem when ConfContractExp.Get(id) is { } row => Starred(row.name, IconType.Item, row.icon, row.star) with
        {
            Ground = GameIcon.Of(IconType.NFTHeroBg, ConfRelation.Get(row.color)?.expItemBg),
        },
        RootType.Zombie when ConfZombie.Get(id) is { } row =>
            Starred(row.name, IconType.MonsterIcon, row.headPhoto, row.star) with { IconShare = 1 },
        RootType.FakeItem when ConfNewDropGroups.Get(id) is { } row => Plain(row.name, GameIcon.Of(IconType.Item, row.icon)),
        PlayerExperience => Plain("ui_tips_title_Experience", GameIcon.Of(IconType.Token, "Experience")),
        _ => null,
    };

    /// <summary>The look of its kind where it has one, else its bare icon.</summary>
    public static RewardLook Of(ReqBaseData data) =>
        Of(KindOf(data), data.ListID) ?? Plain(null, GameIcon.Of(data.IconType, data.IconName));

    public static RewardLook Plain(string? nameKey, Sprite? icon) => new(nameKey, icon, 0, PlainQuality);

    public static RootType KindOf(ReqBaseData data) => data.IconType switch
    {
        IconType.Token => RootType.RESOURCE,
        IconType.HeroIcon => RootType.HERO,
        IconType.TroopsIcon => RootType.TROOP,
        IconType.ArtifactIcon => RootType.ARTIFACT,
        IconType.HeroPhoto or IconType.HeadBgIcon or IconType.HeadPinIcon => RootType.HEADICON,
        IconType.Item when data.RootType is 0 or RootType.FakeItem => RootType.ITEM,
        _ => data.RootType,
    };

    private static RewardLook Starred(string name, IconType set, string icon, int stars) =>
        new(name, GameIcon.Of(set, icon), stars, Math.Clamp(stars, 1, MostStars));

    private static RewardLook OfArtifact(ConfArtifacts row)
    {
        var element = ConfRelation.Get(row.relation);
        return Starred(row.name, IconType.ArtifactIcon, row.itemIcon, row.star) with
        {
            Ground = GameIcon.Of(IconType.ArtifactIcon, element?.artifactBgImage),
            IconShare = CardShare,
            Frame = GameIcon.Of(IconType.HeroFrame, element?.troopFrameImage),
            FrameSign = row.star == MostStars ? GameIcon.Of(IconType.ArtifactIcon, element?.artifactFrameImage) : null,
        };
    }

    private RewardLook OnElement(int relation) => this with
    {
        Ground = GameIcon.Of(IconType.HeroFrame, ConfRelation.Get(relation)?.avatarBg),
        Frame = GameIcon.Of(IconType.HeroFrame, ConfRelation.Get(relation)?.cardFrameImage),
        IconShare = 1,
    };
}
