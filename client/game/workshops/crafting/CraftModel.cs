namespace Tessaroon.Client;

/// <summary>What the forges and lodges research and make.</summary>
public sealed class CraftModel : WorkshopModel
{
    /// <summary>How many levels a building looks ahead.</summary>
    public const int Foresight = 2;

    public static CraftModel Instance => Singleton<CraftModel>.Instance;

    protected override int BatchGuideStep => GuideSteps.PayForPotion;

    public override WorkshopFormula? FormulaOf(int buildingId, int sn) =>
        ConfCraftFormula.Get(sn) is { } row ? WorkshopFormula.Of(row) : null;

    public int GetCraftMaxLevel(int buildingClass) => RecipesOf(buildingClass).Select(row => row.craftLevel).DefaultIfEmpty().Max();

    /// <summary>By level, as far as the building looks ahead; and the finest recipe as a preview, while that lies further off.</summary>
    public List<ConfCraftFormula> GetConfCraftFormulas(int curLevel, int buildingClass)
    {
        var all = RecipesOf(buildingClass).OrderBy(row => row.craftLevel).ToList();
        var shown = all.FindAll(row => row.craftLevel <= curLevel + Foresight);
        if (shown.Count < all.Count) shown.Add(all[^1]);
        Remember(shown.Select(row => row.sn));
        return shown;
    }

    public int GetCraftingIndex(int buildingId) => IndexOfWork(buildingId);

    public SCBuildingCraft? GetBuildingCraft(int buildingId) => RecordOf(buildingId)?.Message as SCBuildingCraft;

    public string GetCraftItemIcon(int buildingId) =>
        ConfItem.Get(ConfCraftFormula.Get(RecordOf(buildingId)?.FormulaInHand ?? 0)?.craftItem ?? 0)?.icon ?? "xxx";

    /// <summary>The gems that finish the building's research, or 0 when none runs.</summary>
    [Uncalled]
    public int GetBuildingResearchSkipCost(SCBuildingCraft buildingCraft) =>
        RecordOf(buildingCraft.building!.buildingId) is { ResearchRuns: true } record ? ResearchSkipCost(record) : 0;

    /// <summary>The gems that finish the building's batch, or 0 when none runs.</summary>
    [Uncalled]
    public int GetBuildingCraftSkipCost(SCBuildingCraft buildingCraft) =>
        RecordOf(buildingCraft.building!.buildingId) is { BatchRuns: true } record ? BatchSkipCost(record) : 0;

    public void SCBuildingCraft(SCBuildingCraft buildingCraft) => Store(buildingCraft);

    public void SCCraftResearchComplete(SCCraftResearchComplete message)
    {
        if (CompleteResearch(message.buildingId, message.craftSn)) Events.Notify(ApplicationCMD.CRAFT_RESEARCH_COMPLETE, message);
    }

    public void SCCraftDrawResearchItem(SCCraftDrawResearchItem message)
    {
        Unlock(message.craftSn);
        WindowManager.ShowWindow(WindowType.Window_BuildCraftResearchDone, message.craftSn);
        Events.Notify(ApplicationCMD.CRAFT_DRAW_RESEARCH, message);
    }

    public void SCCraftAddItem(SCCraftAddItem message)
    {
        if (RecordOf(message.buildingId) is not { Message: SCBuildingCraft forge } record) return;
        forge.itemId = message.itemId;
        forge.itemCnt += message.itemCount;
        ShowBalloon(record);
        Events.Notify(ApplicationCMD.CRAFT_ADD_ITEM, forge);
    }

    public void SCCraftCancelBuild(SCCraftCancelBuild message)
    {
        if (GetBuildingCraft(message.buildingId) is { } record) Events.Notify(ApplicationCMD.CRAFT_CANCEL_BUILD, record);
    }

    public void SetCraftDrawItem(SCCraftDrawItem message)
    {
        if (RecordOf(message.buildingId) is not { Message: SCBuildingCraft forge } record) return;
        forge.itemId = 0;
        forge.itemCnt = 0;
        AfterCollecting(record);
        Events.Notify(ApplicationCMD.CRAFT_DRAW_ITEM, message);
        WindowManager.ShowWindow(WindowType.Window_BuildCraftDone, new Window_BuildCraftDone.Param(message.itemId, message.num));
    }

    public void CSCraftResearchItem(int buildingId, int craftId) =>
        Net.Send(new CSCraftResearchItem { buildingId = buildingId, craftSn = craftId }, true);

    public void CSCompleteCraftResearch(int buildingId, bool show) =>
        OfferToFinish(buildingId, show, new CSCompleteCraftResearch { buildingId = buildingId });

    [Uncalled]
    public void CSCancelCraftResearch(int buildingId) => Net.Send(new CSCancelCraftResearch { buildingId = buildingId }, true);

    public void CSCraftDrawResearchItem(int buildingId) => Net.Send(new CSCraftDrawResearchItem { buildingId = buildingId }, true);

    public void CSCraftBuildItem(int buildingId, int craftId) =>
        Net.Send(new CSCraftBuildItem { buildingId = buildingId, craftSn = craftId, count = 1 }, true);

    /// <summary>Without the wait, which would end a held button.</summary>
    public void CSCraftChangeCount(int buildingId, int count) =>
        Net.Send(new CSCraftChangeCount { buildingId = buildingId, count = count }, false);

    public void CSCompleteCraftBuildItem(int buildingId, bool show) =>
        OfferToFinish(buildingId, show, new CSCompleteCraftBuildItem { buildingId = buildingId });

    public void CSCraftDrawItem(int buildingId) => Net.Send(new CSCraftDrawItem { buildingId = buildingId }, true);

    public void CSCraftCollect(int buildingId)
    {
        if (RecordOf(buildingId) is not { } record) return;
        if (record.Message.researchId > 0) CSCraftDrawResearchItem(buildingId);
        else CSCraftDrawItem(buildingId);
    }

    public void CSCompleteCraft(int buildingId)
    {
        if (RecordOf(buildingId) is { ResearchRuns: true }) CSCompleteCraftResearch(buildingId, false);
        else if (RecordOf(buildingId) is { BatchRuns: true }) CSCompleteCraftBuildItem(buildingId, false);
    }

    protected override void OpenWindow(HomeBuildingData building) =>
        WindowManager.ShowWindow(WindowType.Window_BuildCraft, new Window_BuildCraftScript.Param(building.buildingId, building.level));

    private static IEnumerable<ConfCraftFormula> RecipesOf(int buildingClass) =>
        ConfCraftFormula.array.Where(row => row.buildingClass == buildingClass);
}
