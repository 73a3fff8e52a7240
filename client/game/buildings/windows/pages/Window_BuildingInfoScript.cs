namespace Tessaroon.Client;

/// <summary>What a building does at its present level, and the way to move it.</summary>
[Window(WindowType.Window_BuildingInfo, "Window_Building/Window_BuildingInfo", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuildingInfoScript : BuildingPage
{
    [Child(Sheet + "Text_CastleLimitLv")] private readonly Text Text_CastleLimitLv = null!;
    [Child(Sheet + "Text_TopLevel")] private readonly Text topLevelLine = null!;
    [Child("Image_Bg/GameButton_OK")] private readonly Button GameButton_OK = null!;
    [Child("Image_Bg/GameButton_OK/Face/Text")] private readonly LanguageText okLabel = null!;

    protected override int BuildingID => (Data as Param?)?.BuildingID ?? 0;

    public void onHandleClickOK()
    {
        if (homeBuildingData is { IsRelocate: true }) StartMoving();
        else Close();
    }

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_OK.Clicked += onHandleClickOK;
    }

    protected override void initUI(HomeBuildingData building, ConfBuilding row)
    {
        ShowValues(row, null, building.confBuildingClass?.moreDesc);
        Text_CastleLimitLv.SceneObject.Active = building.buildingType == eBuildingType.Stronghold;
        var topLevel = Math.Min(ApplicationModel.Instance.StrongholdLevelLimit, ConfStrongholdLimit.array.Count);
        Text_CastleLimitLv.Value = GameText.Of("building_castle_max_level_txt", topLevel);
        var waitsForWork = Home.IsShowUpgrade(building) && !RingOptions.Of(building).Contains(eBuildSelect.Upgrade);
        topLevelLine.SceneObject.Active = !building.IsBusy && (waitsForWork || !Home.IsShowUpgrade(building));
        topLevelLine.Value = GameText.Of(
            waitsForWork ? "building_grows_after_work"
            : building.HasBetterKind && Home.IsShowConvert(building) ? "building_top_level_convert" : "building_top_level");
        okLabel.SetKey(building.IsRelocate ? "building_remove_btn_001" : "UI_Window_HeroLevelUpResult_04");
    }

    /// <summary>The building. The window goes by its id, since type and row may change while it is open.</summary>
    public record struct Param(eBuildingType eBuildingType = default, ConfBuilding? ConfBuilding = null, int BuildingID = 0);
}
