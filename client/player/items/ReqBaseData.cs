namespace Tessaroon.Client;

/// <summary>A reward or a cost as an icon with a count. Its icon and what the player owns are looked up once, when it is made.</summary>
public sealed class ReqBaseData(int id, long count, IconType iconType)
{
    public int ListID { get; set; } = id;
    public long NeedNum { get; set; } = count;

    /// <summary>The icon set, which also says what kind of thing it is.</summary>
    public IconType IconType { get; set; } = iconType;

    public RootType RootType { get; set; }

    public string IconName { get; set; } = iconType switch
    {
        IconType.TroopsIcon => ConfTroops.Get(id)?.card,
        IconType.HeroIcon => ConfContractHero.Get(id)?.normalIcon,
        IconType.Token => ConfGameResource.Get(id)?.resIcon,
        IconType.Item => ConfItem.Get(id)?.icon ?? ConfContractExp.Get(id)?.icon,
        IconType.HeroPhoto or IconType.HeadBgIcon or IconType.HeadPinIcon => ConfHeadPhoto.Get(id)?.image,
        _ => null,
    } ?? "";

    public long HaveNum { get; set; } = iconType switch
    {
        IconType.Token => PlayerModel.Instance.GetTokForInt(id),
        IconType.Item => ItemModel.Instance.GetItemNumber(id),
        _ => 0,
    };
}
