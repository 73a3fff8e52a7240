namespace Tessaroon.Client;

/// <summary>How far the player has come in the campaign. Every state of a chapter or level follows from its two sets.</summary>
public sealed partial class WorldMapModel : Singleton<WorldMapModel>, ISessionState, IDisposable
{
    private const int FirstStageWithStory = 4;

    private readonly HashSet<int> m_PassLevelList = [];
    private readonly HashSet<int> m_ReceiveChapterBoxList = [];
    private readonly Dictionary<Season, List<int>> PassHardLevels = [];

    /// <summary>Of the first map only.</summary>
    public List<int> PassNomalLevelIds { get; } = [];

    public int CompleteS1LevelId => GameConstants.S1_COMPLETE_LEVELID.Value;
    public int CompleteS2LevelId => GameConstants.S2_COMPLETE_LEVELID.Value;
    public int CompleteS3LevelId => GameConstants.S3_COMPLETE_LEVELID.Value;
    public int CompleteS4LevelId => GameConstants.S4_COMPLETE_LEVELID.Value;
    public bool IsCompleteS1 => IsPassLevel(CompleteS1LevelId);
    public bool IsCompleteS2 => IsPassLevel(CompleteS2LevelId);
    public bool IsCompleteS3 => IsPassLevel(CompleteS3LevelId);
    public bool IsCompleteS4 => IsPassLevel(CompleteS4LevelId);

    /// <summary>Always of the first map, like the three below.</summary>
    public ChapterInfo? CurChapterInfo => GetCurChapterInfo(1);

    public int CurChapterId => CurChapterInfo?.Id ?? 0;
    public LevelInfo? CurLevelInfo => CurChapterInfo?.CurLevelInfo;
    public int CurLevelId => CurLevelInfo?.Id ?? 0;

    /// <summary>The last chapter of a map that waits to be won, else the last that is won.</summary>
    public ChapterInfo? GetCurChapterInfo(int mapId)
    {
        var chapters = ChaptersOf(mapId);
        return chapters.FindLast(chapter => chapter.ChapterState == ChapterState.Unlock)
            ?? chapters.FindLast(chapter => chapter.ChapterState == ChapterState.Pass);
    }

    /// <summary>The chapter that waits to be won: on this map or, when nothing is left there, on an open one behind it.</summary>
    public ChapterInfo? GetWaitingChapter(int mapId)
    {
        var last = ApplicationModel.Instance.S3_STAGE_CLOSE ? 2 : MapCount;
        for (var map = mapId; map == mapId || map <= last; map++)
            if (GetCurChapterInfo(map) is { ChapterState: ChapterState.Unlock } chapter) return chapter;
        return null;
    }

    /// <summary>The last chapter with a won level that can bring the item once more; null if there is none yet.</summary>
    public ChapterInfo? GetChapterWith(int itemId)
    {
        return GetChapterInfo(ConfLevelInfo.array.FindLast(level => IsPassLevel(level.sn) && Brings(level))?.chapter ?? 0);

        bool Brings(ConfLevelInfo level) => DropHelper.GetDropInfo(level.dropID)
            .Exists(reward => reward.type == (int)RootType.ITEM && reward.amountType == itemId);
    }

    public bool IsPassLevel(int levelId) => m_PassLevelList.Contains(levelId);

    public void SetPassLevel(int levelId)
    {
        if (m_PassLevelList.Add(levelId) && GetLevelInfo(levelId) is { } level)
        {
            if (level.LevelMode == LevelMode.Hard) GetPassHardLevels((Season)level.MapId).Add(levelId);
            else if (level.MapId == 1) PassNomalLevelIds.Add(levelId);
        }

        WatchtowerModel.Instance.SetCompleteOutposts(levelId);
    }

    public List<int> GetPassHardLevels(Season season)
    {
        PassHardLevels.TryAdd(season, []);
        return PassHardLevels[season];
    }

    public bool IsReceiveChapterBox(int chapterId) => m_ReceiveChapterBoxList.Contains(chapterId);

    public void SetReceiveChapterBox(int chapterId) => m_ReceiveChapterBoxList.Add(chapterId);

    /// <summary>Replaces the whole progress.</summary>
    public void SCStageLevelInfoInit(SCStageLevelInfoInit message)
    {
        // The model may have been asked before the tables were there.
        if (m_LevelInfoDict.Count == 0) InitConfig();
        ForgetProgress();
        foreach (var level in message.stageLevels) SetPassLevel(level.levelId);
        foreach (var chapter in message.chapterBoxRewards) SetReceiveChapterBox(chapter);
        CheckStoryResDownload();
    }

    public void SCObtainChapterBoxReward(SCObtainChapterBoxReward? message)
    {
        if (message is not { result: true }) return;
        SetReceiveChapterBox(message.chapterId);
        var rewards = new Window_ChapterBoxGetRewardScript.Param(FromType.FROM_STAGE_LEVEL, "", "", message.dropInfo);
        WindowManager.ShowWindow(WindowType.Window_ChapterBoxGetReward, rewards);
        NotificationManager.Instance.Notify(ApplicationCMD.ChapterLevel_RefreshBox, message);
    }

    /// <summary>A chapter lists its stories on its first level, and they are fetched once the player is well into it.</summary>
    public void CheckStoryResDownload()
    {
        if (CurLevelInfo is not { Index: >= FirstStageWithStory } || CurChapterInfo?.GetFristLevelInfo() is not { } first) return;
        foreach (var story in first.ConfLevelInfo.storyDownload) GuideManager.Instance.StoryResourceDownload(story);
    }

    public void OnSessionEnded()
    {
        ForgetProgress();
        ForgetView();
    }

    private void ForgetProgress()
    {
        m_PassLevelList.Clear();
        m_ReceiveChapterBoxList.Clear();
        PassNomalLevelIds.Clear();
        PassHardLevels.Clear();
    }
}
