namespace Tessaroon.Client;

/// <summary>Says that a storage is too small, and leads to the place where it can grow.</summary>
[Window(
    WindowType.Window_TwiceResourceLimitEnough, "Window_TwiceNotarize/Window_TwiceResourceLimitEnough",
    Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TwiceResourceLimitEnoughScript : ConfirmationWindow<Window_TwiceResourceLimitEnoughScript.Param>
{
    private const string Food = "Food", Mineral = "Mineral";

    [Child("GameButton_Goto")] private readonly GameButton GameButton_Goto = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Goto/Text_Goto")] private readonly Text Text_Goto = null!;

    protected override int? BackdropOrder => AboveWindows;

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Goto.Clicked += GoToStorage;
    }

    protected override void initUI()
    {
        var (message, button) = Asked.TokenType switch
        {
            Food => ("out_or_food_storage_desc_001", "out_or_food_storage_btn_001"),
            Mineral => ("out_or_iron_storage_desc_001", "out_or_iron_storage_btn_001"),
            _ => ("storage_full_desc", "storage_full_btn"),
        };
        Text_Goto.Value = GameText.Of(button);
        Say(GameText.Of("storage_full_title"), GameText.Of(message));
    }

    private void GoToStorage()
    {
        var (main, advanced) = Asked.TokenType switch
        {
            Food => (eBuildingType.FoodStorage, eBuildingType.AdvancedFoodStorage),
            Mineral => (eBuildingType.IronStorage, eBuildingType.AdvancedIronStorage),
            _ => default,
        };
        if (StorageToGrow(main, advanced) is { } storage) HomeModel.Instance.JumpUpgradableBuildingOrGrid2(storage, eBuildingGrid.Storage);
        else GotoUtil.GoToPlotFor((int)main, eBuildingGrid.Storage, glides: true);
    }

    /// <returns>Null for an empty plot.</returns>
    private static HomeBuildingData? StorageToGrow(eBuildingType main, eBuildingType advanced)
    {
        var home = HomeModel.Instance;
        if (home.GetUpgradableBuilding(main) is { } upgradable) return upgradable;
        var better = home.GetUpgradableBuilding(advanced);
        if (home.GetBuildingCount(main) + home.GetBackupBuildingCount(main) >= home.GetBuildingMaxCount(main))
            return better ?? home.GetMaxLevelBuilding(main);

        // One more is allowed, but it needs a plot.
        return HomeGridLockModel.Instance.GetCanBuildGrid(eBuildingGrid.Storage) > 0 ? null : better;
    }

    /// <param name="TokenType">"Food" or "Mineral".</param>
    public record struct Param(string? TokenType = null);
}
