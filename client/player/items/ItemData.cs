namespace Tessaroon.Client;

/// <summary>A stack in the bag. A change from the server replaces it, so a window that keeps one keeps the old count.</summary>
public sealed class ItemData : ItemDataBase
{
    public DItemInfo? DItemInfo { get; set; }
    public int Num { get; set; }

    /// <summary>How many of them a team can take into a battle.</summary>
    public int CanFittingNum { get; set; }

    public bool IsNew { get; set; }
    public int NewAmount { get; set; }

    /// <summary>It counts towards the bag's badge.</summary>
    public bool IsUnseen => IsNew || NewAmount != 0;

    public static ItemData From(DItemInfo info)
    {
        var item = new ItemData();
        item.InitData(info);
        return item;
    }

    public void InitData(DItemInfo info)
    {
        DItemInfo = info;
        Identify(info.sn);
        Count(info.count);
        IsNew = info.isNew;
        NewAmount = Math.Min(info.newAmount, Num);
    }

    /// <summary>For showing an item that the player need not own. It has a row and a count, but no id.</summary>
    public void InitDataBySn(int sn, int num)
    {
        if (FindRow(sn)) Count(num);
    }

    public void ClearNewState()
    {
        IsNew = false;
        NewAmount = 0;
    }

    private void Count(int num)
    {
        Num = num;
        CanFittingNum = Math.Min(num, ConfItem?.carryNum ?? 0);
    }
}
