/*
 * Joins the record of an experience item to the configuration row found by its sn; InitData sets
 * all four values together.
 */
namespace Tessaroon.Client;

/// <summary>One item that feeds experience to a hero.</summary>
public sealed class ExpItemData
{
    public DExpItemInfo? DExpItemInfo { get; private set; }
    public ConfContractExp? ConfExp { get; private set; }
    public long ID { get; private set; }
    public bool IsNew { get; private set; }

    public void InitData(DExpItemInfo info) =>
        (DExpItemInfo, ConfExp, ID, IsNew) = (info, ConfContractExp.Get(info.sn), info.id, info.isNew);
}
