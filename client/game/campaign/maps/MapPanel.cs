namespace Tessaroon.Client;

/// <summary>The controls over a world map: its name and its neighbours above, the current chapter and the way home below.</summary>
public sealed class MapPanel : Component
{
    [Child(".")] private readonly CanvasGroup group = null!;
    [Child("Ribbon/Title")] private readonly Text title = null!;
    [Child("Seasons")] private readonly GameButton[] seasons = null!;
    [Child("Seasons/*/Here")] private readonly SceneObject[] hereMarks = null!;
    [Child("Seasons/*/Lock")] private readonly SceneObject[] locks = null!;
    [Child("Count")] private readonly GameButton counter = null!;
    [Child("Count/Text")] private readonly Text count = null!;
    [Child("Foot/GameButton_City")] private readonly GameButton city = null!;
    [Child("Foot/GameButton_Play")] private readonly GameButton play = null!;
    [Child("Foot/Chapter")] private readonly Text chapterName = null!;
    [Child("Foot/Progress")] private readonly ChapterBar progress = null!;

    private int mapId, won, open;

    public event Action? PlayAsked;

    /// <summary>While a chapter is open, which has controls of its own.</summary>
    public bool IsAside => !group.Touchable;

    private static WorldMapModel Model => WorldMapModel.Instance;

    public void Show(int map)
    {
        mapId = map;
        var chapters = Model.ChaptersOf(map).FindAll(chapter => chapter.ChapterState != ChapterState.NotOpen);
        var current = Model.GetWaitingChapter(map) ?? Model.GetCurChapterInfo(map);
        title.Value = NameOf(map);
        won = chapters.Count(chapter => chapter.ChapterState == ChapterState.Pass);
        open = chapters.Count;
        count.Value = $"{won}/{open}";
        chapterName.Value = current?.Name ?? "";
        progress.Show(current);
        play.SceneObject.Active = current is { ChapterState: ChapterState.Unlock };
        ShowSeasons();
    }

    public void StepAside(bool isAside, float seconds)
    {
        group.Touchable = !isAside;
        group.Fade(isAside ? 0 : 1, seconds);
    }

    protected override void OnAwake()
    {
        city.Clicked += GoHome;
        play.Clicked += () => PlayAsked.Raise();
        counter.Clicked += () => SignTip.ShowState(
            counter.Transform, GameText.Of("campaign_chapters"), GameText.Of("campaign_chapters_won", won, open),
            GameText.Of("campaign_chapters_line"));
        foreach (var (index, season) in seasons.Index()) season.Clicked += () => ChangeTo(index + 1);
        NotificationManager.Instance.Add(ApplicationCMD.OPEN_HOME_SCHOOL, GoHome);
        NotificationManager.Instance.Add(ApplicationCMD.S3_STAGE_CLOSE, ShowSeasons);
    }

    private static string NameOf(int map) => GameText.Of($"campaign_map_{map}");

    /// <summary>Why a map cannot be entered, or null.</summary>
    private static string? ObstacleTo(int map) => map switch
    {
        2 when !Model.IsCompleteS1 => GameText.Of("campaign_map_locked", NameOf(1)),
        3 when !Model.IsCompleteS2 => GameText.Of("campaign_map_locked", NameOf(2)),
        3 when ApplicationModel.Instance.S3_STAGE_CLOSE => GameText.Of("campaign_map_closed"),
        _ => null,
    };

    // The panels of the other maps stay loaded and hear the event too.
    private void GoHome()
    {
        if (SceneObject.ActiveInHierarchy) JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true);
    }

    private void ShowSeasons()
    {
        foreach (var (index, mark) in hereMarks.Index()) mark.Active = index + 1 == mapId;
        foreach (var (index, sign) in locks.Index()) sign.Active = ObstacleTo(index + 1) is not null;
    }

    private void ChangeTo(int map)
    {
        if (map == mapId) return;
        if (ObstacleTo(map) is { } obstacle)
        {
            TipManager.Instance.ShowErrorTip(obstacle);
            return;
        }

        Model.IsMapSwitch = true;
        NotificationManager.Instance.Notify(ApplicationCMD.ChangeSeasonTween);
        JumpManager.Instance.Jump(JumpManager.ChaptersOf(map), 0, false, true);
    }
}
