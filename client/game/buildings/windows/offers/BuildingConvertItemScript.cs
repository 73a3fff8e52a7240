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
        m_BuildingData = buildingData;
        m_ConvertBuilding = convertBuilding;
        if (convertBuilding is not (var stored, { } result, { } rule)) return;

        // The building's own level is named first, so the City Hall is left out of the first question.
        string? lockedBecause = null;
        if (Requirements.ToConvert(rule, buildingData.level, rule.showNeedCastlLevel) != Obstacle.None)
            lockedBecause = GameText.Of("building_upgrade_convert_desc_001", rule.convertNeedLevel);
        else if (Requirements.ToConvert(rule, buildingData.level, HomeModel.Instance.StrongholdLevel) != Obstacle.None)
            lockedBecause = GameText.Of("building_upgrade_convert_desc_002", rule.showNeedCastlLevel);
        var work = Work.ToConvert(rule, bringsBack: stored is not null);
        Offer(result, stored?.level ?? 0, work, lockedBecause, DescriptionOf(buildingData, result));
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

        Window_RedTwiceNotarizeScript.Ask(GameText.Of("building_convert_panel_title"), warning, Convert);

        void Convert() => HomeModel.Instance.CSConvertBuilding(building.buildingId, entry);
    }

    /// <returns>Null if the new building does all that the old one did, so that its purpose says enough.</returns>
    private static string? DescriptionOf(HomeBuildingData building, ConfBuilding result)
    {
        var isWorkshop = building.buildingType is eBuildingType.Forge or eBuildingType.HunterLodge;
        var loss = isWorkshop ? GameText.Of("building_convert_loss_recipes") : LossOf(building, result);
        if (loss is null) return null;

        // The purpose of a better kind promises more, which a loss would contradict.
        return building.HasBetterKind ? Lacking(loss) : $"{PurposeOf(result)}\n{Lacking(loss)}";
    }

    /// <returns>The first value that falls, or null.</returns>
    private static string? LossOf(HomeBuildingData building, ConfBuilding? site)
    {
        var result = site is { level: 0 } ? ConfBuilding.Get(site.nextLevelSn) : site;
        if (result is null || building is not { config: { } now, confBuildingClass.moreDesc: var labels }) return null;
        return Less(1, row => row.resource1PerHour) ?? Less(0, row => row.maxStoredResource1) ?? Less(1, row => row.resource2PerHour);

        string? Less(int label, Func<ConfBuilding, int> value)
        {
            if (value(result) >= value(now)) return null;
            var (before, after) = (NumHelper.ToNumberString(value(now)), NumHelper.ToNumberString(value(result)));
            return GameText.Of("building_convert_loss", GameText.Of(labels.ElementAtOrDefault(label)), before, after);
        }
    }

    /// <returns>Null if the city loses nothing that it would have to pay for again.</returns>
    private static string? WarningFor(HomeBuildingData building, ConvertBuilding entry) => building.buildingType switch
    {
        _ when entry.backUpBuildingData?.config?.maxStoredResource1 >= building.config?.maxStoredResource1 => null,
        eBuildingType.AdvancedFoodStorage => GameText.Of("convert_resource_food_error"),
        eBuildingType.AdvancedIronStorage => GameText.Of("convert_resource_iron_error"),
        eBuildingType.AdvancedHouse => GameText.Of("convert_resource_human_error"),

        // In an older city a plain building may have grown past the first levels of its better kind.
        _ when building.confBuildingClass is { buildingRank: 1 } && LossOf(building, entry.buildingConfig) is { } loss =>
            GameText.Of("building_convert_loss_question", loss),
        _ => null,
    };
}
