namespace Tessaroon.Client;

/// <summary>What steps change in the city, by the rows of <see cref="ConfGuideSpecialFunc"/>.</summary>
internal static class GuideFunctions
{
    private static NotificationManager Events => NotificationManager.Instance;

    public static void Run(int[] rows)
    {
        foreach (var id in rows)
        {
            if (ConfGuideSpecialFunc.Get(id) is { } row) Run(row.func, row.objectiveParam1);
            else Log.Error($"The guide function {id} has no row");
        }
    }

    private static void Run(string function, int[] values)
    {
        switch (function, values)
        {
            case ("Upgrade", [var building, ..]):
                GuideOfflineManager.UpgradeBuilding(HomeModel.Instance.GetBuildingByBId(building)?.config?.sn ?? 0, building);
                break;
            case ("Finish", [var building, var row, ..]):
                Finish(building, row);
                break;
            case ("Appoint", [var building, var hero, ..]):
                HomeModel.Instance.SetBuildingAppoint(building, hero);
                break;
            case ("Train", [var building, var hero, ..]):
                GuideDataManager.Instance.OnTrainFree(building, hero, 1);
                break;
            case ("Level", [var level, ..]):
                Rise(level);
                break;
            case ("Roles", [> 0 and var group, ..]):
                Events.Notify(ApplicationCMD.CREATE_HOME_ROLE, new[] { group });
                Events.Notify(ApplicationCMD.SET_HOME_ROLE_STATUS, new[] { group, (int)RoleStatus.Walk, 0, 1 });
                break;
            case ("Roles", [var group, ..]):
                Events.Notify(ApplicationCMD.DESTORY_HOME_ROLE, new[] { -group });
                break;
            case ("Mission", [var mission, ..]):
                SCMissionHandler.OnSCMissionUpdate(GuideDataManager.GetSCMissionUpdate(mission));
                break;
            case ("Favour", [var hero, ..]):
                GuideId.Guide_Hero2 = hero;
                break;
            case ("Offer", [var level, ..]):
                WindowManager.ShowWindow(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param(level));
                break;
            case ("Close", _):
                WindowManager.HideAllWindow();
                break;
            default:
                Log.Error($"No guide function {function} takes [{string.Join(", ", values)}]");
                break;
        }
    }

    /// <summary>Gives the player that level and its energy. Its gems are among the amounts that the step's own row sets.</summary>
    private static void Rise(int level)
    {
        var player = PlayerModel.Instance;
        if (player.Level >= level) return;
        var energy = player.PveEnergy + (ConfHuman.Get(level)?.sendPveEnergy ?? 0);

        // A start in the middle of the tutorial gives the level once more. Then it is no news.
        if (ScreenManager.CurrentScreen < 0) player.SetLevel(level);
        SCAccountHandler.OnSCHumanUpdate(new() { human = new() { level = level, pveEnergy = energy } });
    }

    /// <summary>After a restart the building may stand there already.</summary>
    private static void Finish(int building, int row)
    {
        GuideMsgIntercept.CheckReleaseMsg();
        if (HomeModel.Instance.GetBuildingByBId(building)?.config?.sn < row)
            GuideDataManager.OnBuidlingUpgrade(building, eBuildingState.Idle);
    }
}
