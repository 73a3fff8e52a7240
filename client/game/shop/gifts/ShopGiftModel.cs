namespace Tessaroon.Client;

/// <summary>The gift bags that the server offers for gems.</summary>
public sealed class ShopGiftModel : Singleton<ShopGiftModel>, ISessionState
{
    private const int HeroBag = 1;

    private readonly Dictionary<int, DiamondGiftBagInfo> m_DiamondGiftBagInfoDict = [];
    private readonly List<DiamondGiftBagInfo> diamondGiftBagInfos = [];

    /// <summary>The bag to advertise.</summary>
    public DiamondGiftBagInfo? PushDiamondGiftBagInfo { get; set; }

    [Uncalled]
    public bool IsOpen => m_DiamondGiftBagInfoDict.Count > 0;

    public void OnSCUserShopInfo(SCUserShopInfo? message)
    {
        if (message is null)
        {
            Log.Error("OnSCUserShopInfo data is null!");
            return;
        }

        Clear();
        message.diamondGiftbagList.ForEach(bag => Store(bag));
        NotificationManager.Instance.Notify(ApplicationCMD.SHOP_GIFTBAG_UPDATE, message);
    }

    public void OnSCUserShopDiamondGiftbagUpdate(SCUserShopDiamondGiftbagUpdate? message)
    {
        if (message is null)
        {
            Log.Error("OnSCUserShopDiamondGiftbagUpdate data is null!");
            return;
        }

        var added = message.adds.ConvertAll(Store);
        if (added.Count > 0)
        {
            PushDiamondGiftBagInfo = added.Where(bag => bag.Priority is 1 or 2).MinBy(bag => bag.Priority) ?? PushDiamondGiftBagInfo;
            NotificationManager.Instance.Notify(ApplicationCMD.SHOP_GIFTBAG_SHOW_BUTTON, PushDiamondGiftBagInfo);
        }

        message.mods.ForEach(bag => Store(bag));
        message.dels.ForEach(RemoveDiamondGiftBagInfo);
        SetBadges(added.Count);
        NotificationManager.Instance.Notify(ApplicationCMD.SHOP_GIFTBAG_UPDATE, message);
    }

    public void SetDiamondGiftBagInfo(DiamondGiftBagInfo bag) => m_DiamondGiftBagInfoDict[bag.Id] = bag;

    public void RemoveDiamondGiftBagInfo(int id)
    {
        m_DiamondGiftBagInfoDict.Remove(id);
        if (PushDiamondGiftBagInfo?.Id == id) PushDiamondGiftBagInfo = null;
    }

    /// <summary>Sorted by priority. Each call fills the same list anew.</summary>
    public List<DiamondGiftBagInfo> GetDiamondGiftBagInfos()
    {
        diamondGiftBagInfos.Clear();
        diamondGiftBagInfos.AddRange(m_DiamondGiftBagInfoDict.Values.OrderBy(bag => bag.Priority));
        return diamondGiftBagInfos;
    }

    public void CSUserShopInfo() => Net.Send(new CSUserShopInfo(), false);

    public void CSBuyDiamondGiftbag(int giftId)
    {
        if (ShopModel.Instance.PurchaseGuard.PassesOrTells()) Net.Send(new CSBuyDiamondGiftbag { sn = giftId }, true);
    }

    public void OnSCBuyDiamondGiftbag(SCBuyDiamondGiftbag? message)
    {
        ShopModel.Instance.PurchaseGuard.Release();
        if (message is null) return;
        if (message.ret != 0)
        {
            Log.Info("A gift bag was refused", message.sn, message.ret);
            TellWhyNot((GiftBagRefusal)message.ret);
            return;
        }

        if (ConfGiftBag.Get(message.sn) is { } row) ShowContent(row, message);
        DataCollectionManager.Instance.GiftBagBuyCollection(message.sn);
    }

    public new void Clear()
    {
        m_DiamondGiftBagInfoDict.Clear();
        PushDiamondGiftBagInfo = null;
    }

    public void OnSessionEnded() => Clear();

    /// <summary>On the screen, and on the server for the next login.</summary>
    internal static void MarkAsSeen()
    {
        SetBadges(0);
        CommonUtil.ClearRedPoint(RedDotType.ShopGiftBag);
    }

    private static void SetBadges(int count)
    {
        RedDotManager.Instance.SetPoint(RedDotType.ShopGiftBag, count);
        RedDotManager.Instance.SetPoint(RedDotType.ShopGiftBagButton, count);
    }

    private static void TellWhyNot(GiftBagRefusal refusal)
    {
        var reason = refusal switch
        {
            GiftBagRefusal.SoldOut => "sell_error_003",
            GiftBagRefusal.Unknown or GiftBagRefusal.Over => "sell_error_001",
            GiftBagRefusal.NoRight => "insufficient_authority",
            _ => null,
        };
        if (reason is null) TipManager.Instance.ShowErrorTip(ShopDialogs.NotNow);
        else Window_TwiceNotarizeScript.Tell(GameText.Of("shop_main_ui_title_001"), GameText.Of(reason));
    }

    private static void ShowContent(ConfGiftBag row, SCBuyDiamondGiftbag answer)
    {
        if (row.fristType == HeroBag && answer.heroRewards is [var record, ..])
            HeroModel.OpenWindowHeroShow(HeroData.From(record), OpenHeroInfoType.FromBattleResult);
        else RewardPopUp.Show(answer.dropInfo, FromType.FROM_DIAMOND_GIFT_BAG, title: GameText.Of(row.name));
    }

    private DiamondGiftBagInfo Store(DShopGiftBag record)
    {
        var bag = new DiamondGiftBagInfo();
        bag.SetDiamondGiftBagInfo(record);
        SetDiamondGiftBagInfo(bag);
        return bag;
    }
}
