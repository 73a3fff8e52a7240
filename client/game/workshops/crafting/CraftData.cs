namespace Tessaroon.Client;

/// <summary>The ledger of one recipe in one forge or lodge.</summary>
public sealed partial class CraftData() : WorkshopLedger(CraftModel.Instance, ApplicationCMD.REFRESH_CRAFT_TOKEN)
{
    public ConfCraftFormula ConfCraftFormula { get; private set; } = null!;

    public CraftData SetCraftData(SCBuildingCraft buildingCraft, int buildingLevel, ConfCraftFormula confCraftFormula)
    {
        ConfCraftFormula = confCraftFormula;
        Bind(buildingCraft.building!.buildingId, buildingLevel, confCraftFormula.sn);
        return this;
    }
}
