namespace Tessaroon.Client;

// What sets off the guides after the first tutorial, each once.
public sealed partial class GuideManager
{
    private const int FramesBetweenLooks = 10;

    /// <summary>Whether the player has met the first tutorial and is done with it.</summary>
    internal bool HasFinishedTutorial => progress.HasBegun && PlayerModel.Instance.finishOfflineGuide;

    private void LookForGuide()
    {
        if (Time.FrameCount % FramesBetweenLooks != 0 || !HasFinishedTutorial) return;
        GuideSupport.Instance.Watch();
        if (ConfTriggerGuide.array.Find(row => !progress.IsDone(row.guideId) && IsDue(row)) is { } due) Begin(due.guideId);
    }

    private static bool IsDue(ConfTriggerGuide row) => (GuideTriggerType)row.Type switch
    {
        GuideTriggerType.BeforeFight => WindowManager.CurrentWindow == WindowType.Window_LevelInfo && !IsWon(row.levelId)
            && WindowManager.GetWindow(WindowType.Window_LevelInfo) is { IsOpen: true, Data: Window_LevelInfoScript.Param asked }
            && asked.LevelId == row.levelId,
        GuideTriggerType.FightResult => IsWon(row.levelId) && !IsWon(row.levelId + 1) && IsAtRest && HasPlaceInTeam(),
        GuideTriggerType.ReachCityLevel => HomeModel.Instance.StrongholdLevel >= row.cityLevel && IsAtRest && IsCityShown
            && WindowManager.CurrentWindow < 0 && !HomeModel.Instance.HasBuilding(PlotIds.Watchtower)
            && !IsHallBeingFinished && Time.Unscaled - HomeModel.Instance.WorkEndedAt >= SecondsToCelebrate,
        _ => false,
    };

    /// <summary>No fight runs, no screen is changing, and no window is open but that of a chapter or a level.</summary>
    private static bool IsAtRest => !BlackTransitionsManager.IsChangingScreen && ScreenManager.CurrentScreen >= 0
        && (WindowManager.CurrentWindow == WindowType.Window_LevelInfo
            || (ScreenManager.CurrentScreen != ScreenType.BATTLE_SCREEN
                && WindowManager.CurrentWindow is < 0 or WindowType.Window_ChapterInfo));

    /// <summary>The City Hall already has its new level, but the message that ends the work is still on its way.</summary>
    private static bool IsHallBeingFinished => HomeModel.Instance.StrongholdData is { State: eBuildingState.Idle } hall
        && Enum.GetValues<eBuildQueueType>().Any(type => BuildQueueModel.Instance.GetQueue(type).buildingId == hall.buildingId);

    private static bool IsWon(int level) => WorldMapModel.Instance.IsPassLevel(level);

    private static bool HasPlaceInTeam()
    {
        var teams = EditTeamNewModel.Instance;
        return !teams.GetTeamData(teams.LastPveAttackTeamId).TeamHeroIsFull();
    }
}
