namespace Tessaroon.Client;

/// <summary>One item that feeds experience to a hero.</summary>
public sealed class ExpItemData
{
    public DExpItemInfo? DExpItemInfo { get; private set; }
    public ConfContractExp? ConfExp { get; private set; }
    public long ID { get; private set; }
    public bool IsNew { get; private set; }

    public void InitData(DExpItemInfo info)
    {
        DExpItemInfo = info;
        ConfExp = ConfContractExp.Get(info.sn);
        ID = info.id;
        IsNew = info.isNew;
    }

    /// <summary>An item that is only shown; its cell writes the count.</summary>
    [Uncalled]
    public void InitDataBySn(int sn, int num) => ConfExp = ConfContractExp.Get(sn);

    [Uncalled]
    public void ClearNewState() => IsNew = false;
}
