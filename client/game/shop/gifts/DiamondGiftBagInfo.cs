using System.Globalization;

namespace Tessaroon.Client;

/// <summary>A gift bag that is on offer, with its row.</summary>
public sealed class DiamondGiftBagInfo
{
    private static readonly IconType[] IconSets = [IconType.Token, IconType.TroopsIcon, IconType.HeroTypeIcon, IconType.Item];

    public int Id, BuyNum;
    public string currenctCode = "USD", currency = "US$";
    public string? uiPrice, showPrice;

    /// <summary>The sets in which <see cref="IconSprite"/> has looked.</summary>
    public readonly List<IconType> IconSpriteType = [];

    /// <summary>Server time in seconds.</summary>
    public int EndTime;

    private string? _dropDesc1;

    public ConfGiftBag? ConfGiftBag { get; private set; }

    public int Priority => ConfGiftBag?.type ?? 0;

    public int BuyMaxNum => ConfGiftBag?.limitNumber ?? 0;

    public bool IsSoldOut => BuyNum >= BuyMaxNum;

    public ConfDrops? ConfDrops => ConfGiftBag is { dropId: > 0 } row ? ConfDrops.Get(row.dropId) : null;

    public ConfGiftDrop? ConfGiftDrop => ConfDrops is { specialDropID: > 0 } drop ? ConfGiftDrop.Get(drop.specialDropID) : null;

    /// <summary>The chances of its prizes, one a line.</summary>
    public string? DropDesc1
    {
        get
        {
            SetDropDesc();
            return _dropDesc1;
        }
    }

    public Sprite? IconSprite
    {
        get
        {
            foreach (var set in IconSets)
            {
                IconSpriteType.Add(set);
                if (ShopIcons.Find(ConfGiftBag?.icon, set) is { } sprite) return sprite;
            }

            return null;
        }
    }

    public void SetDiamondGiftBagInfo(DShopGiftBag bag)
    {
        Id = bag.sn;
        BuyNum = bag.buyNum;
        EndTime = int.CreateSaturating(PlayerInfoModel.Instance.CurrentTimestamp + bag.leftTime / 1000);
        ConfGiftBag = ConfGiftBag.Get(Id);
        showPrice = ConfGiftBag is { } row ? ConfRechargePackage.Get(row.rechargeId)?.showPrice : null;
        uiPrice = currency + showPrice;
        SetDropDesc();
    }

    public void SetDropDesc()
    {
        if (ConfGiftDrop?.weight is not { } weights) return;
        _dropDesc1 = string.Concat(weights.Index().Where(prize => prize.Item >= 1).Select(prize =>
            GameText.Of(
                "giftbag_descriptionIn_24", prize.Index + 1, prize.Item.ToString("N1", CultureInfo.InvariantCulture)) + "\n"));
    }
}
