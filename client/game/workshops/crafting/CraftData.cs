namespace Tessaroon.Client;

/// <summary>The ledger of one recipe in one forge or lodge.</summary>
public sealed class CraftData() : WorkshopLedger(CraftModel.Instance, ApplicationCMD.REFRESH_CRAFT_TOKEN)
{
    public ConfCraftFormula ConfCraftFormula { get; private set; } = null!;

    public int CraftId => Formula.Sn;

    public CraftState CraftState => State;

    public int CanCraftNum => Affordable;

    public CraftData SetCraftData(SCBuildingCraft buildingCraft, int buildingLevel, ConfCraftFormula confCraftFormula)
    {
        ConfCraftFormula = confCraftFormula;
        Bind(buildingCraft.building!.buildingId, buildingLevel, confCraftFormula.sn);
        return this;
    }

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
