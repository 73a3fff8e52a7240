namespace Tessaroon.Client;

/// <summary>Leads to the plot, building, map or window at which a mission can be done.</summary>
public static class GotoUtil
{
    private const int QuestButton = 2;

    /// <summary>False for a window that the game does not have.</summary>
    public static bool CanGo(eTurnToType turnToType, int[] paramList) => turnToType switch
    {
        eTurnToType.OpenWindow => WindowManager.HasWindow(paramList.FirstOrDefault()),
        _ => Enum.IsDefined(turnToType),
    };

    /// <param name="hideWindow">Closes when the place is reached.</param>
    /// <param name="paramList">A plot type, a window, or a building type and the plot type on which a missing one is built.</param>
    /// <param name="neednum">How many buildings the mission asks for.</param>
    /// <param name="info">Begins with the level that those buildings must reach.</param>
    public static void GotoWindow(int hideWindow, eTurnToType turnToType, int[] paramList, int guideId, int neednum, int[] info) =>
        WindowManager.LeaveWindow(hideWindow, () => Go(turnToType, paramList, neednum, info));

    /// <summary>The lowest building of the type that the list names first, or else a free plot of the type that it names second.</summary>
    /// <returns>Whether there is such a building.</returns>
    [Uncalled]
    public static bool GetBuildingIdOrGridId(int[] paramList, ref int buildingId, ref int gridId)
    {
        buildingId = GetBuildingId((eBuildingType)paramList[0]);
        gridId = buildingId == 0 ? GetGridId((eBuildingGrid)paramList[1]) : 0;
        return buildingId != 0;
    }

    /// <summary>Leads to a free plot of that type. While sleepwalkers hold those that there are, it leads to the sign of their area.</summary>
    /// <returns>Whether there is a free plot.</returns>
    internal static bool GoToGrid(eBuildingGrid gridType, bool glides)
    {
        var gridId = GetGridId(gridType);
        if (gridId != 0)
        {
            JumpManager.Instance.Jump(eJumpType.HomeGrid, gridId, glides);
        }
        else if (HomeGridLockModel.Instance.GetHeldArea(gridType) is { battlePos: [var x, var y, ..] })
        {
            JumpManager.Instance.JumpToPlace(x, y, glides);
            TipManager.Instance.ShowErrorTip("campaign_refusal_area_held");
        }
        else
        {
            TipManager.Instance.ShowErrorTip("mission_no_plot");
        }

        return gridId != 0;
    }

    private static void Go(eTurnToType turnToType, int[] paramList, int neednum, int[] info)
    {
        var first = paramList.FirstOrDefault();
        switch (turnToType)
        {
            case eTurnToType.GridType:
                GoToGrid((eBuildingGrid)first, glides: false);
                break;
            case eTurnToType.BuildingType or eTurnToType.BuildingTypeOrGridType when !GetBuildingsIsEnough(first, Needed()):
                if (paramList is [_, var plotType, ..]) GoToPlotFor(first, (eBuildingGrid)plotType);
                break;
            case eTurnToType.BuildingType:
                GotoBuilding(GetBuildingId((eBuildingType)first));
                break;
            case eTurnToType.BuildingTypeOrGridType:
                GotoBuilding(GetBuildingId((eBuildingType)first, info.FirstOrDefault()));
                break;
            case eTurnToType.OpenWindow:
                GotoNormalWindow(first);
                break;
            case eTurnToType.OpenAlliance:
                GotoAlliance(paramList);
                break;
            case eTurnToType.GotoLevel:
                GotoMap();
                break;
            case eTurnToType.PointMainUIBtn when first == QuestButton:
                PointQuestBtn();
                break;
            case eTurnToType.UpgradeHero:
                GotoUpgradedHero();
                break;
            case eTurnToType.GoMap:
                JumpManager.Instance.EnterMapScreen(false, 0, false);
                break;
        }

        int Needed() => turnToType == eTurnToType.BuildingType ? 1 : neednum;
    }

    private static int GetGridId(eBuildingGrid gridType) => HomeGridLockModel.Instance.GetCanBuildGrid(gridType);

    private static int GetBuildingId(eBuildingType buildingType) =>
        HomeModel.Instance.GetBuildings(buildingType).MinBy(building => building.level)?.buildingId ?? 0;

    private static int GetBuildingId(eBuildingType buildingType, int limitLevel) =>
        HomeModel.Instance.GetBuildings(buildingType).Where(each => each.level < limitLevel).MaxBy(each => each.level)?.buildingId ?? 0;

    private static bool GetBuildingsIsEnough(int buildingType, int neednum) =>
        HomeModel.Instance.GetBuildings((eBuildingType)buildingType).Count >= neednum;

    /// <summary>An empty plot does not say what belongs on it, so a tip does.</summary>
    internal static void GoToPlotFor(int buildingType, eBuildingGrid gridType, bool glides = false)
    {
        if (!GoToGrid(gridType, glides) || ConfBuildingClass.Get(buildingType) is not { } missing) return;
        TipManager.Instance.ShowErrorTip(GameText.Of("mission_build_first", GameText.Of(missing.name)), isKey: false);
    }

    private static void GotoBuilding(int buildingId)
    {
        if (buildingId != 0) JumpManager.Instance.Jump(eJumpType.HomeBuilding, buildingId);
    }

    private static void GotoNormalWindow(int windowType)
    {
        if (windowType == WindowType.WINDOW_RADIS && !WatchtowerModel.Instance.WatchtowerValid)
            Window_FunctionOpenTip.AskForWatchtower("outpost_unlock_title_002", "outpost_unlock_desc_002");
        else
            WindowManager.ShowWindow(windowType);
    }

    private static void GotoAlliance(int[] paramList) => AllianceNotificationModel.Instance.ShowAllianceWindow(null);

    private static void GotoMap() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter);

    private static void PointQuestBtn()
    {
        JumpManager.Instance.EnterHomeScreen(true, true);
        GuideManager.Instance.TransparentCover(true);
    }

    private static void GotoUpgradedHero()
    {
        WindowManager.ShowWindow(WindowType.WINDOW_HEROLIST);
        if (HasUpgradedHero()) GuideManager.Instance.TransparentCover(true);
    }

    /// <summary>Heroes begin at rank 1.</summary>
    private static bool HasUpgradedHero() => HeroModel.Instance.All.Any(hero => hero.Rank > 1);
}
