namespace Tessaroon.Client;

/// <summary>The player's listings by their market id.</summary>
public sealed class ItemGoodsModel : DataDictionary<long, ItemGoodsData>
{
    public static ItemGoodsModel Instance => Singleton<ItemGoodsModel>.Instance;
}
