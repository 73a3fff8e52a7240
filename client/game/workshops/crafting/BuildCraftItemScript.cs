namespace Tessaroon.Client;

/// <summary>One recipe in the list of a forge or a lodge.</summary>
public sealed class BuildCraftItemScript() : WorkshopRow("Craft", "blacksmith_craft_panel_desc_003")
{
    private const int TutorialRecipe = 1;

    protected override int CollectingGuideStep => GuideSteps.TakePotion;

    protected override bool AwaitsFreeEnd => GuideManager.Instance.Id == GuideSteps.FreePotion;

    protected override bool CanAdjust => HunterLodgeSwitch();

    protected override (string, string, string) StopQuestion =>
        ("stop_crafting_title_001", "stop_crafting_desc_001", "UI_Window_BagScript_07");

    protected override int LackWindow => WindowType.Window_CraftCostConsumeTip;

    private static CraftModel Model => CraftModel.Instance;

    private ConfCraftFormula Recipe => ((CraftData)Ledger).ConfCraftFormula;

    [Uncalled]
    public int GetCraftFormulaSn() => Recipe.sn;

    public bool HunterLodgeSwitch() =>
        Recipe.buildingClass != (int)eBuildingType.HunterLodge || ApplicationModel.Instance.HunterHouseSwitch;

    internal static void ShowTip(ConfCraftFormula recipe, Transform button) =>
        RewardDetails.ShowWords(recipe.tipsTitle, recipe.tipsDesc, button.WorldPosition - new Vector2(0, 1.6f));

    protected override (string, string) ShowSubject(bool isLocked)
    {
        var look = RewardLook.Of(RootType.ITEM, Recipe.craftItem) ?? RewardLook.Plain(null, null);
        var face = Part<RewardFace>("Face")!;
        face.Show(look);
        face.Image_Cell.Material = isLocked ? Material.Grey : Material.Normal;
        face.Image_Icon.Colour = isLocked ? Colour.FromBytes(102, 102, 102) : Colour.White;
        var owned = ItemModel.Instance.GetItemNumber(Recipe.craftItem);
        Write("Text_Num", owned > 0 && !isLocked ? $"x{NumHelper.ToNumberString(owned)}" : "");
        Show("GameButton_ItemTip", Recipe.tipsTitle.Length > 0);
        return (look.Name.InCapitals(), Recipe.craftDesc);
    }

    protected override void OnResearch() => AskPrice(CraftConsumeType.Research);

    protected override void OnBatch() => OnCraft();

    protected override void OnResearching() => Model.CSCompleteCraftResearch(BuildingId, true);

    protected override void OnResearchDone() => Model.CSCraftDrawResearchItem(BuildingId);

    protected override void OnHurry() => Model.CSCompleteCraftBuildItem(BuildingId, true);

    protected override void OnDone() => Model.CSCraftDrawItem(BuildingId);

    protected override void OnHelp() => ShowTip(Recipe, Part<GameButton>("GameButton_ItemTip")!.Transform);

    protected override void SendCount(int count) => Model.CSCraftChangeCount(BuildingId, count);

    protected override void OnFree() => OnCraftingFree();

    private void AskPrice(CraftConsumeType what) => WindowManager.ShowWindow(
        WindowType.Window_BuildCraftConsume, new Window_BuildCraftConsume.Param(what, Model.GetBuildingCraft(BuildingId)!, Recipe));

    private void OnCraft() => AskPrice(CraftConsumeType.Craft);

    private void OnCraftingFree()
    {
        if (!GuideDataManager.IsUseLocalData())
        {
            Net.Send(new CSCompleteCraftBuildItem { buildingId = BuildingId }, true);
            return;
        }

        Model.SCCraftAddItem(GuideOfflineManager.GetSCCraftAddItem(BuildingId));
        var timer = GuideOfflineManager.GetSCCraftBuildingTimer(BuildingId, TutorialRecipe);
        timer.leftTime = 0;
        SCBuildingHandler.SCBuildingTimerSucceed(timer);
        Model.SetCraftDrawItem(GuideOfflineManager.GetSCCraftDrawItem(BuildingId));
        GuideManager.Instance.Next();
    }
}
