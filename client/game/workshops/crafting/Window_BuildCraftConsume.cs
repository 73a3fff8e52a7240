namespace Tessaroon.Client;

/// <summary>The price of a recipe or of its research. A missing resource is offered for gems; missing materials are not.</summary>
[Window(WindowType.Window_BuildCraftConsume, "Window_BuildCraft/Window_BuildCraftConsume", Level = 2)]
public sealed class Window_BuildCraftConsume : CostWindow
{
    private const int FirstLodgeRecipe = 101;

    [Child("Rect_Item/Item/Icon")] private readonly RewardFace Image_Icon = null!;
    [Child("Rect_Item/Item/Tip")] private readonly GameButton GameButton_ItemTip = null!;
    [Child("Rect_Item/Item/Inventory")] private readonly Text Text_Inventory = null!;
    [Child("Rect_Item/Rect_Time/Text")] private readonly Text Text_ConsumeTime = null!;
    [Child("Rect_Item/Image_DescBg/Text")] private readonly Text Text_Desc = null!;

    private ConfCraftFormula m_ConfCraftFormula = null!;

    protected override (string, string) BatchKeys => ("blacksmith_craft_panel_desc_007", "UI_Window_BagScript_07");

    private bool LacksDarts => LackingItems.Any(item => ConfItem.Get(item.Id)?.type == ItemTypes.Dart);

    /// <summary>The better darts are made of other darts, which the list above offers.</summary>
    public bool IsHunterLodgeSkip() => m_ConfCraftFormula is { buildingClass: (int)eBuildingType.HunterLodge, sn: > FirstLodgeRecipe };

    /// <summary>Empty, and never called by the game. Patches know its name.</summary>
    [Uncalled]
    public void InitData() { }

    /// <summary>Leads back to the building from the shop, which has closed its page.</summary>
    public void CloseShopCallback()
    {
        if (HomeModel.Instance.GetBuildingByBId(BuildingId) is not { } building) return;
        WindowManager.ShowWindow(WindowType.Window_BuildCraft, new Window_BuildCraftScript.Param(building.buildingId, building.level));
    }

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_ItemTip.Clicked += () => BuildCraftItemScript.ShowTip(m_ConfCraftFormula, GameButton_ItemTip.Transform);
    }

    protected override void OnData()
    {
        if (Data is not Param(var type, var record, var recipe)) return;
        m_ConfCraftFormula = recipe;
        var look = RewardLook.Of(RootType.ITEM, recipe.craftItem) ?? RewardLook.Plain(null, null);
        var ledger = new CraftData().SetCraftData(record, recipe.craftLevel, recipe);
        Text_ConsumeTime.Value = UpdateView(ledger, type == CraftConsumeType.Research, look.Name);
        Image_Icon.Show(look);
        Text_Inventory.SetI18N("blacksmith_research_panel_desc_001", NumHelper.ToNumberString(ledger.GetRemainItemNum(recipe.craftItem)));
        Text_Desc.SetI18N(recipe.craftDesc);
        GameButton_ItemTip.SceneObject.Active = recipe.tipsTitle.Length > 0;
    }

    protected override void ConfirmResearch()
    {
        Close();
        if (LackingResource is { } lack) OfferForGems(lack, ExchangeKind.Research, [BuildingId, Formula.Sn]);
        else CraftModel.Instance.CSCraftResearchItem(BuildingId, Formula.Sn);
    }

    protected override void ConfirmBatch()
    {
        Close();
        if (IsHunterLodgeSkip() && LacksDarts) TellOfLackingItems(GameText.Of("harpoons_not_enough_txt"), ShowFirstDart);
        else if (LacksItems) TellOfLackingItems();
        else if (LackingResource is { } lack) OfferForGems(lack, ExchangeKind.Craft, [BuildingId, Formula.Sn, 1]);
        else if (!GuideDataManager.IsUseLocalData()) CraftModel.Instance.CSCraftBuildItem(BuildingId, Formula.Sn);
        else SCBuildingHandler.SCBuildingTimerSucceed(GuideOfflineManager.GetSCCraftBuildingTimer(BuildingId, Formula.Sn));
    }

    private static void ShowFirstDart()
    {
        NotificationManager.Instance.Notify(ApplicationCMD.CraftScrollRefresh);
        WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
    }

    private void OfferForGems(Portion lack, ExchangeKind exchange, List<long> values)
    {
        HomeModel.OfferShortfall(ConfGameResource.Get(lack.Id)!, lack.Count, Exchange, CloseShopCallback);

        void Exchange()
        {
            NotificationManager.Instance.Notify(ApplicationCMD.CRAFT_RESET_TOKEN_REFRESH);
            HomeModel.Instance.CSExchangeFunc((int)exchange, values);
        }
    }

    /// <summary>What is asked for, in which building, and of which recipe.</summary>
    public record struct Param(CraftConsumeType ConsumeType, SCBuildingCraft SCBuildingCraft, ConfCraftFormula ConfCraftFormula);
}
