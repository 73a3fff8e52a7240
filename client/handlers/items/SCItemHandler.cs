namespace Tessaroon.Client;

/// <summary>Keeps the bag, the experience items and the market listings as the server has them, and their badges with them.</summary>
public sealed partial class SCItemHandler : MessageHandler
{
    private static ItemModel Bag => ItemModel.Instance;
    private static ExpItemModel ExpItems => ExpItemModel.Instance;

    /// <summary>The bag's badge counts new items and new troops.</summary>
    public static void RecountBag() => RedDotManager.Instance.SetPoint(RedDotType.Bag, Bag.UnseenCount + TroopModel.Instance.UnseenCount);

    [Receives]
    public void OnSCItemInit(SCItemInit message)
    {
        Load(Bag, message.items, info => info.sn, ItemData.From);
        RecountBag();
    }

    [Receives]
    public void OnSCItemChange(SCItemChange message)
    {
        Change(Bag, message.add, message.del, message.mod, info => info.sn, ItemData.From);
        RecountBag();
        NotificationManager.Instance.Notify(ApplicationCMD.SCItemChange);
    }

    /// <summary>What a use brings arrives in messages of its own; only a refusal is news.</summary>
    [Receives]
    public void OnSCItemUse(SCItemUse message) => Granted(message.result);

    [Receives]
    public void OnSCUseItemResChange(SCUseItemResChange message) =>
        NotificationManager.Instance.Notify(ApplicationCMD.SCUseItemResChange, message);

    [Receives]
    public void OnSCItemGoodsInit(SCItemGoodsInit message) =>
        Load(ItemGoodsModel.Instance, Listed(message.goods), MarketId, ItemGoodsData.From);

    [Receives]
    public void OnSCItemGoodsChange(SCItemGoodsChange message)
    {
        Change(ItemGoodsModel.Instance, Listed(message.add), message.del, Listed(message.mod), MarketId, ItemGoodsData.From);
        NotificationManager.Instance.Notify(ApplicationCMD.SCItemChange);
    }

    [Receives]
    public void OnSCExpItemInit(SCExpItemInit message)
    {
        PlayerModel.Instance.SetExpBagAmount(message.buyAmount);
        Load(ExpItems, message.items, info => info.id, ExpItem);
        HeroModel.Instance.SetAllListPoint();
    }

    [Receives]
    public void OnSCExpItemUpdate(SCExpItemUpdate message)
    {
        Change(ExpItems, message.add, message.del, message.mod, info => info.id, ExpItem);
        HeroModel.Instance.SetAllListPoint();
        if (message.buyAmountSpecified) PlayerModel.Instance.SetExpBagAmount(message.buyAmount);
        NotificationManager.Instance.Notify(ApplicationCMD.SCExpItemChange);
    }

    [Receives]
    public void OnSCBuyExpItem(SCBuyExpItem message)
    {
        if (!Granted(message.result))
        {
            Log.Error($"OnSCBuyExpItem error{message.errorCode}");
            return;
        }

        var before = ExpItemModel.ExpBagNumBefore;
        var now = PlayerModel.Instance.MaxExpBagNum;
        WindowManager.ShowWindow(WindowType.Window_ExtenHeroBag, new Window_ExtenHeroBagScript.Param { oldNum = before, newNum = now });
        NotificationManager.Instance.Notify(ApplicationCMD.OnSCBuyExpItem);
    }

    private static List<DItemGoods> Listed(List<DItemGoods> goods)
    {
        var listed = goods.FindAll(entry => entry.marketInfo is not null);
        if (listed.Count < goods.Count) Log.Error("Goods without a market id are passed over");
        return listed;
    }

    private static long MarketId(DItemGoods goods) => goods.marketInfo?.marketId ?? 0;

    private static ExpItemData ExpItem(DExpItemInfo info)
    {
        var item = new ExpItemData();
        item.InitData(info);
        return item;
    }
}
