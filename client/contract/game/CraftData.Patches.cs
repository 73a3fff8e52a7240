namespace Tessaroon.Client;

public sealed partial class CraftData
{
    public int CraftId => Formula.Sn;

    public CraftState CraftState => State;

    public int CanCraftNum => Affordable;

    /// <inheritdoc cref="WorkshopLedger.Change"/>
    public void ChangeCraftData(int state) => Change(state);

    /// <summary>Counts on with another amount of a resource; a negative one stands for what the player has.</summary>
    public void SetTokenDict(int res, int resNum, int currentNum)
    {
        if (res > 0 && resNum > 0) Track(res, resNum, currentNum < 0 ? PlayerModel.Instance.GetTokForInt(res) : currentNum);
    }

    /// <summary>For patches, like <see cref="RefreshItemInfo"/>: <see cref="CanCraftNum"/> is counted whenever it is read.</summary>
    public void RefreshCraftTokenData() => RefreshItemInfo();

    public void RefreshItemInfo() { }
}
