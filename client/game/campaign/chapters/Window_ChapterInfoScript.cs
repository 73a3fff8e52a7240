namespace Tessaroon.Client;

/// <summary>One chapter from near by: its levels on a road that ends at the boss and the box.</summary>
[Window(WindowType.Window_ChapterInfo, "WorldMap/Window_ChapterInfo", Level = 0, Modal = true)]
public sealed class Window_ChapterInfoScript : UIWindow
{
    private const int LastStepWithoutWayBack = 20_001;

    /// <summary>The island comes while the map under it ends its zoom.</summary>
    private const float AppearAfter = 0.15f, AppearSeconds = 0.25f, DimSeconds = 1.5f;

    private static readonly Vector2 BesideLevel = new(122, -6);

    [Child(".")] private readonly CanvasGroup group = null!;
    [Child("Sea")] private readonly Image sea = null!;
    [Child("Rect_Top/Text_ChapterNum")] private readonly Text Text_ChapterNum = null!;
    [Child("Rect_Top/Text_ChapterName")] private readonly Text Text_ChapterName = null!;
    [Child("Rect_Top/GameButton_Missions")] private readonly GameButton missions = null!;
    [Child("Scroll View")] private readonly Transform Rect_Level = null!;
    [Child("Scroll View/Island")] private readonly Image island = null!;
    [Child("Scroll View/Landmark")] private readonly Image landmark = null!;
    [Child("Scroll View/Levels")] private readonly Transform levels = null!;
    [Child("Scroll View/Cook")] private readonly Transform cook = null!;
    [Child("Scroll View/Item")] private readonly SceneObject item = null!;
    [Child("Foot/Level")] private readonly Text levelName = null!;
    [Child("Foot/Progress")] private readonly ChapterBar progress = null!;
    [Child("Foot/GameButton_Play")] private readonly GameButton play = null!;
    [Child("GameButton_BackMap")] private readonly GameButton GameButton_BackMap = null!;

    private readonly List<ChapterLevelItemScript> nodes = [];
    private ChapterInfo m_ChapterInfo = new();
    private ChapterLevelItemScript? next;
    private bool m_IsEffect;

    public override void OnBack() => OnBackMapClick();

    public void OnBackMapClick()
    {
        Close();
        NotificationManager.Instance.Notify(ApplicationCMD.JumpChapterToMap);
    }

    protected override void OnInit()
    {
        nodes.Clear();
        GameButton_BackMap.Clicked += OnBackMapClick;
        play.Clicked += GoOn;
        missions.Clicked += () => WindowManager.ShowWindow(WindowType.Window_ChapterMission);
    }

    /// <summary>It is open and has faded in.</summary>
    internal static bool CoversMap =>
        WindowManager.GetWindow(WindowType.Window_ChapterInfo) is Window_ChapterInfoScript { IsOpen: true, group.Alpha: 1 };

    private ChapterInfo? ChapterAfterThis => WorldMapModel.Instance.GetWaitingChapter(m_ChapterInfo.MapId);

    internal override bool IsReadyToShow => base.IsReadyToShow & nodes.TrueForAll(node => node.IsReadyToShow);

    protected override void OnAwaited(object? data) => Fill(data);

    protected override void OnData() => Fill(Data);

    private void Fill(object? data)
    {
        if (data is not Param asked) return;
        m_ChapterInfo = asked.ChapterInfo;
        m_IsEffect = asked.IsEffect;
        UpdateView();
        UpdateData(m_IsEffect);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ChapterLevel_RefreshBox, () => UpdateData(isEffect: false));
        GameButton_BackMap.SceneObject.Active = !GuideManager.Instance.IsGuide || GuideManager.Instance.Id > LastStepWithoutWayBack;
        group.Fade(m_IsEffect ? 0 : 1, seconds: 0);
        if (m_IsEffect) group.FadeTo(1, AppearSeconds).After(AppearAfter);
    }

    protected override void OnLaterOpen()
    {
        if (m_IsEffect) WindowNavigator.FadeBackdropIn(DimSeconds);
        if (Data is Param { IsToPlay: true }) next?.OnAtkClick();
        if (SDKManager.Instance.IsDriftScreen()) ViewRoot!.GetOrAdd<DriftScreenBottomHelper>().UpdateDrift();
    }

    private void UpdateView()
    {
        Rect_Level.Scale = new(m_ChapterInfo.ConfChapterList.scale);
        Text_ChapterNum.Value = m_ChapterInfo.NumName;
        Text_ChapterName.Value = m_ChapterInfo.Name;
        sea.Colour = WorldMapScreen.SeaOf(m_ChapterInfo.MapId);
        island.Sprite = AssetManager.Instance.LoadSpriteItem("chapterland", m_ChapterInfo.ConfChapterList.normalImage);
        landmark.Sprite = ChapterItemButtonScript.LandmarkOf(m_ChapterInfo);
    }

    /// <summary>Behind the one before it, or its stones would lie over the tick there.</summary>
    private void AddNode()
    {
        var node = item.Copy(levels);
        node.Transform.SiblingIndex = 0;
        nodes.Add(node.Get<ChapterLevelItemScript>()!);
    }

    private void UpdateData(bool isEffect)
    {
        var infos = m_ChapterInfo.GetNomalLevelInfoList();
        var comesBackWith = new Param(m_ChapterInfo, m_IsEffect);
        while (nodes.Count < infos.Count) AddNode();
        foreach (var (index, node) in nodes.Index())
        {
            if (index < infos.Count) node.SetData(m_ChapterInfo, infos[index], isLast: index == infos.Count - 1, comesBackWith, isEffect);
            else node.Clear();
        }

        var open = infos.FindIndex(level => level is { LevelState: LevelState.Unlock, LevelType: not LevelType.Pvp });
        next = open >= 0 ? nodes[open] : null;
        ShowNext(infos.ElementAtOrDefault(open));
    }

    /// <summary>Into the next level, or when all are won into the chapter that waits.</summary>
    private void GoOn()
    {
        if (next is not null)
        {
            next.OnAtkClick();
            return;
        }

        if (ChapterAfterThis is not { } chapter) return;

        // Another map fades in, and has its levels by then.
        var isOnThisMap = chapter.MapId == m_ChapterInfo.MapId;
        JumpManager.Instance.Jump(JumpManager.ChaptersOf(chapter.MapId), chapter.Id, isOnThisMap, true);
    }

    private void ShowNext(LevelInfo? level)
    {
        cook.SceneObject.Active = level is not null;
        play.SceneObject.Active = level is not null || ChapterAfterThis is not null;
        levelName.Value = level is null ? m_ChapterInfo.Name : GameText.Of(level.ConfLevelInfo.name);
        progress.Show(m_ChapterInfo);
        if (level is null) return;

        // The boss's disc is wide and has the box on its right.
        var isBoss = level.LevelType == LevelType.Boss;
        cook.AnchoredPosition = level.Pos + (isBoss ? new(-190, -40) : BesideLevel);
        cook.Scale = cook.Scale with { X = isBoss ? cook.Scale.Y : -cook.Scale.Y };
    }

    /// <param name="IsEffect">Whether the levels appear when the map's zoom has ended, and not at once.</param>
    /// <param name="IsToPlay">Whether the next level opens with it.</param>
    public readonly record struct Param(ChapterInfo ChapterInfo, bool IsEffect, bool IsToPlay = false);
}
