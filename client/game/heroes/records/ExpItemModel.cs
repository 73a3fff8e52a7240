namespace Tessaroon.Client;

/// <summary>The player's experience items by their id.</summary>
public sealed class ExpItemModel : DataDictionary<long, ExpItemData>
{
    private static readonly HostValues Values = new();

    public static ExpItemModel Instance => Singleton<ExpItemModel>.Instance;

    /// <summary>The bag's size before more room was bought.</summary>
    public static int ExpBagNumBefore { get => Values.Get(0); set => Values.Set(value); }

    /// <summary>What <see cref="GetExpItemForTypeAndStar"/> found last.</summary>
    public List<ExpItemData> expItemDatas { get; private set; } = [];

    /// <summary>The items of one element up to so many stars, the best first.</summary>
    [Uncalled]
    public List<ExpItemData> GetExpItemForTypeAndStar(int type, int limitStar) => expItemDatas =
    [
        .. from item in All
           where item.ConfExp is { } row && row.color == type && row.star <= limitStar
           orderby item.ConfExp!.star descending, item.ConfExp!.expNum descending
           select item,
    ];

    [Uncalled]
    public bool HasItemData(long id) => ContainsKey(id);

    [Uncalled]
    public void ClearNewState() => Array.ForEach(All, item => item.ClearNewState());

    public int GetAllNewCout() => All.Count(item => item.IsNew);

    public bool ExpItemBagIsFull() => IsInit && Length >= PlayerModel.Instance.MaxExpBagNum;

    public override void OnSessionEnded()
    {
        base.OnSessionEnded();
        expItemDatas = [];
    }
}
