namespace Tessaroon.Client;

/// <summary>The bag by item id, and the buffs that run. Its own questions find an empty bag until the server has sent it.</summary>
public sealed class ItemModel : DataDictionary<int, ItemData>
{
    public static ItemModel Instance => Singleton<ItemModel>.Instance;

    public OrderedDictionary<int, DHumanBuff> HumanBuffDic { get; } = [];
    public SCGetNftPriceInfo? NftPriceInfo { get; set; }

    /// <summary>The last result of <see cref="GetItemForTypeAndStar"/>.</summary>
    public List<ItemData> itemDatas { get; private set; } = [];

    /// <summary>The stacks that the bag's badge counts.</summary>
    public int UnseenCount => All.Count(item => item.IsUnseen);

    public DHumanBuff? GetAddItemRes() => HumanBuffDic.Values.FirstOrDefault(buff => buff.type == (int)HumanBuffType.Resources);

    /// <summary>Most stars first, then highest order; equals stay as they lie in the bag.</summary>
    [Uncalled]
    public List<ItemData> GetItemForTypeAndStar(int type, int limitStar) => itemDatas =
    [
        .. from item in All
           where item.ConfItem?.type == type && item.ConfItem.star <= limitStar
           orderby item.ConfItem?.star descending, item.ConfItem?.order descending
           select item,
    ];

    public bool HasItemData(int id) => GetItemNumber(id) > 0;

    public int GetItemNumber(int id) => IsInit ? GetDataByKey(id)?.Num ?? 0 : 0;

    public void ClearNewState()
    {
        foreach (var item in All) item.ClearNewState();
    }

    public override void OnSessionEnded()
    {
        HumanBuffDic.Clear();
        NftPriceInfo = null;
        itemDatas = [];
        base.OnSessionEnded();
    }
}
