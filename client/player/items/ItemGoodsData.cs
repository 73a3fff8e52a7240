/*
 * Pairs a market listing of the player with its row of the item table, and keeps the amount as a
 * long.
 */
namespace Tessaroon.Client;

/// <summary>Items of the player that are listed on the market.</summary>
public sealed class ItemGoodsData : ItemDataBase
{
    public DItemGoods? DItemGoodsInfo { get; set; }
    public long Num { get; set; }

    public static ItemGoodsData From(DItemGoods info)
    {
        var goods = new ItemGoodsData();
        goods.InitData(info);
        return goods;
    }

    public void InitData(DItemGoods info)
    {
        DItemGoodsInfo = info;
        Num = info.amount;
        Identify(info.sn);
    }

    [Uncalled]
    public void InitDataBySn(int sn, long num)
    {
        // An unknown sn clears the row but leaves the old count standing.
        if (FindRow(sn)) Num = num;
    }
}
