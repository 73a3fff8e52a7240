namespace Tessaroon.Client;

/// <summary>A building, and below it all that it can be converted into.</summary>
[Window(WindowType.Window_BuildingConvert, "Window_Building/Window_BuildingConvert")]
public sealed class Window_BuildingConvertScript : BuildingOffers<ConvertBuilding>
{
    [Child("Rect_UI/Rect_Build")] private readonly BuildingCard header = null!;

    private HomeBuildingData? buildingData => (Data as Param?)?.BuildingData;

    protected override void OnInit()
    {
        base.OnInit();
        header.SceneObject.Bind(header);
    }

    protected override void refreshTok()
    {
        base.refreshTok();
        if (buildingData is not { config: { } row } building) return;
        var line = building.confBuildingClass?.buildingRank == 1 ? "building_convert_desc_001" : "building_convert_desc_002";
        header.Show(row, building.level, GameText.Of(line));
    }

    protected override List<ConvertBuilding> Offers() =>
        buildingData is { confBuildingClass: { } kind } building ? Home.GetConvertBuildings(building.buildingType, kind.buildingRank) : [];

    protected override void AddItem(SceneObject content) => BuildingConvertItemScript.GetBuildingConvertItem(content);

    protected override void Fill(SceneObject item, ConvertBuilding offer) =>
        item.Get<BuildingConvertItemScript>()?.InitUI(buildingData!, offer);

    /// <summary>The building to convert.</summary>
    public record struct Param(HomeBuildingData? BuildingData = null);
}
