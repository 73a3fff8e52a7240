using static Tessaroon.Client.BuildingWords;

namespace Tessaroon.Client;

/// <summary>One thing that a building can become.</summary>
[View(Template)]
public sealed class BuildingConvertItemScript : BuildingOffer
{
    private const string Template = "Window_Building/BuildingConvertItem";

    private HomeBuildingData? m_BuildingData;
    private ConvertBuilding m_ConvertBuilding;

    public static BuildingConvertItemScript GetBuildingConvertItem(SceneObject parent) => Add<BuildingConvertItemScript>(Template, parent);

    public void InitUI(HomeBuildingData buildingData, ConvertBuilding convertBuilding)
    {
        (m_BuildingData, m_ConvertBuilding) = (buildingData, convertBuilding);
        if (convertBuilding is not (var stored, { } result, { } rule)) return;

        // The building's own level is named first, so the City Hall is left out of the first question.
        var lockedBecause = Requirements.ToConvert(rule, buildingData.level, rule.showNeedCastlLevel) != Obstacle.None
            ? TextOf("building_upgrade_convert_desc_001", rule.convertNeedLevel)
            : Requirements.ToConvert(rule, buildingData.level, HomeModel.Instance.StrongholdLevel) != Obstacle.None
                ? TextOf("building_upgrade_convert_desc_002", rule.showNeedCastlLevel)
                : null;
        Offer(result, stored?.level ?? 0, Work.ToConvert(rule, bringsBack: stored is not null), lockedBecause);
    }

    public override void onhandleClick()
    {
        if (m_BuildingData is not { } building) return;
        var entry = m_ConvertBuilding;
        if (WarningFor(building, entry) is not { } warning)
        {
            Convert();
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_RedTwiceNotarize, new Window_RedTwiceNotarizeScript.Param(
            TextOf("building_convert_panel_title"), TextOf(warning), Convert,
            YesID: TextOf("block_player_panel_btn_002"), NoID: TextOf("block_player_panel_btn_001")));

        void Convert() => HomeModel.Instance.CSConvertBuilding(building.buildingId, entry);
    }

    /// <returns>Null if the city loses no room.</returns>
    private static string? WarningFor(HomeBuildingData building, ConvertBuilding entry) => building.buildingType switch
    {
        _ when entry.backUpBuildingData?.config?.maxStoredResource1 >= building.config?.maxStoredResource1 => null,
        eBuildingType.AdvancedFoodStorage => "convert_resource_food_error",
        eBuildingType.AdvancedIronStorage => "convert_resource_iron_error",
        eBuildingType.AdvancedHouse => "convert_resource_human_error",
        _ => null,
    };
}
