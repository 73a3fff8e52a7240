namespace Tessaroon.Client;

/// <summary>The missions of the current chapter. The server answers every claim with a new report, which also brings the rewards.</summary>
public sealed class ChapterMissionModel : Singleton<ChapterMissionModel>, ISessionState
{
    private SCSyncChapterInfo? _chapterInfo;

    /// <summary>A report of the same chapter updates only the tasks that it names.</summary>
    [System.Diagnostics.CodeAnalysis.DisallowNull]
    public SCSyncChapterInfo? ChapterInfo
    {
        get => _chapterInfo;
        set
        {
            var isNewChapter = _chapterInfo is not null && _chapterInfo.chapterId != value.chapterId;
            SetNewChapterInfo(isNewChapter, value);
            if (isNewChapter) NotificationManager.Instance.Notify(ApplicationCMD.OnNewChapterOpen);
            RedDotManager.Instance.SetPoint(RedDotType.ChapterMission, GetRedDotCount(out _));
            if (value.reward.Count > 0) ShowBonusUI(value.reward, isNewChapter);
            NotificationManager.Instance.Notify(ApplicationCMD.OnChapterMissionSync);
        }
    }

    public IReadOnlyList<DChapterTaskInfo> Tasks => _chapterInfo?.chapterTaskInfos ?? [];

    public int CompleteMissionNum => Tasks.Count(task => task.isAward || task.canAward);

    public int CompleteMissionClaimedNum => Tasks.Count(task => task.isAward);

    public bool CanClaimChapter => _chapterInfo is { isAward: false } && CompleteMissionClaimedNum == Tasks.Count;

    public bool IsHasViewTalentTask => Tasks.Any(task =>
        !task.isAward && !task.canAward && ConfChapterTask.Get(task.sn)?.objectiveType == (int)ChapterMissionType.ViewHeroTalent);

    /// <summary>What can be claimed, what is open, what is claimed; each in the order of the table.</summary>
    public List<DChapterTaskInfo> Ordered() =>
        [.. from task in Tasks orderby task.isAward, !task.canAward, ConfChapterTask.Get(task.sn)?.order ?? int.MaxValue select task];

    public int GetRedDotCount(out bool canClaimChapter)
    {
        canClaimChapter = CanClaimChapter;
        return canClaimChapter ? 1 : Tasks.Count(task => task.canAward && !task.isAward);
    }

    public void CSChapterTaskAward(int taskSn) => Net.Send(new CSChapterTaskAward { taskSn = taskSn }, true);

    public void CSChapterAward()
    {
        if (_chapterInfo is not null) Net.Send(new CSChapterAward { chapterSn = _chapterInfo.chapterId }, true);
    }

    public void CSViewHeroTalent()
    {
        if (IsHasViewTalentTask) Net.Send(new CSSelectHeroTalent(), true);
    }

    public void OnSessionEnded() => _chapterInfo = null;

    private void SetNewChapterInfo(bool isNewChapter, SCSyncChapterInfo sync)
    {
        if (_chapterInfo is null || isNewChapter)
        {
            _chapterInfo = sync;
            return;
        }

        _chapterInfo.isAward = sync.isAward;
        var tasks = _chapterInfo.chapterTaskInfos;
        foreach (var task in sync.chapterTaskInfos)
        {
            if (tasks.FindLastIndex(known => known.sn == task.sn) is >= 0 and var index) tasks[index] = task;
        }
    }

    /// <summary>The missions stay open below the rewards, unless the chapter is over.</summary>
    private void ShowBonusUI(List<DBonus> rewards, bool isNewChapter)
    {
        if (isNewChapter || _chapterInfo is { isAward: true }) WindowManager.LeaveWindow(WindowType.Window_ChapterMission, Show);
        else Show();

        void Show() => RewardPopUp.Show(rewards, FromType.FROM_CHAPTER_MISSION, () =>
        {
            if (isNewChapter) WindowManager.ShowWindow(WindowType.Window_NewChapterOpen);
            NotificationManager.Instance.Notify(ApplicationCMD.OnChapterMission);
        });
    }
}
