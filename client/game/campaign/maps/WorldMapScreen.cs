namespace Tessaroon.Client;

/// <summary>A world map: an overview to drag and pinch, which zooms into a chapter and lays the chapter's window over itself.</summary>
public abstract partial class WorldMapScreen(int mapId) : UIScreen
{
    protected const string Slots = "Rect_MapRoot/Rect_MapList";

    private const float FadeSeconds = 0.2f;

    [Child("Rect_MapRoot")] protected readonly Transform Rect_MapRoot = null!;
    [Child("Rect_MapRoot")] private readonly MapGrip grip = null!;
    [Child("Rect_MapRoot/Image_Map")] private readonly SceneObject Rect_MapImage = null!;
    [Child("Rect_MapRoot/Image_Map/Sea")] private readonly Image sea = null!;
    [Child("Rect_MapRoot/Panel_MapPath")] private readonly Transform lineDotObject = null!;
    [Child("Rect_MapRoot/Cook")] private readonly MapCook cook = null!;
    [Child("Rect_View")] private readonly MapPanel Rect_View = null!;
    [Child(".")] private readonly UTweenPosition TweenPos = null!;

    private List<ChapterInfo> m_ChapterInfoList = [];
    private int m_ChapterId;
    private bool m_IsEffect;

    /// <summary>The window that will lie over the map when it opens in a chapter.</summary>
    private ComingWindow? comingChapter;

    /// <summary>Its pictures, while a chapter lies over them.</summary>
    private KeptPictures? covered;

    internal override bool IsReadyToShow => base.IsReadyToShow & comingChapter is not { IsReady: false };

    public WorldMapChapterItem[] WorldMapChapterItems { get; private set; } = [];

    protected static WorldMapModel Model => WorldMapModel.Instance;
    protected static NotificationManager Events => NotificationManager.Instance;

    protected WorldMapState m_WorldMapState { get; private set; }

    /// <summary>The number of chapters that the map must have, or it stays blank.</summary>
    protected abstract int m_MapListCount { get; }

    /// <summary>Whether the overview takes drags when it is entered.</summary>
    protected virtual bool MayDrag => true;

    public static Colour SeaOf(int map) => (Season)map switch
    {
        Season.S2 => Colour.FromBytes(53, 175, 174),
        Season.S3 => Colour.FromBytes(74, 92, 134),
        _ => Colour.FromBytes(77, 176, 207),
    };

    public override void OnBack()
    {
        if (m_WorldMapState == WorldMapState.WorldMap) JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true);
    }

    /// <summary>A chapter that is unknown, locked or not open gives the overview.</summary>
    public void EnterChapter(int chapterId, bool isEffect)
    {
        var chapter = Model.GetChapterInfo(chapterId);
        if (chapter is not null) Model.SetPointOf(mapId, SetScreenPoint(LookAt(chapter.Pos) * m_ScreenMoveCtl.CurrentScale));
        if (OpenChapter(chapterId) is { } open) EnterMapChapter(open, isEffect);
        else EnterWorldMap();
    }

    /// <param name="isToPlay">Opens the chapter's next level as well.</param>
    public void EnterMapChapter(ChapterInfo chapterInfo, bool isEffect, bool isToPlay = false)
    {
        RecordScreenPoint();
        SetScreenMove(false);
        MoveMap(chapterInfo.ScalePos, chapterInfo.MapScale, isEffect);
        SetWorldMapState(WorldMapState.ChapterLevel, isEffect);
        Announce(isInChapter: true, isEffect);
        WindowManager.ShowWindow(WindowType.Window_ChapterInfo, new Window_ChapterInfoScript.Param(chapterInfo, isEffect, isToPlay));
    }

    /// <summary>The item of a slot, by the slot's object.</summary>
    protected virtual WorldMapChapterItem ItemOn(SceneObject slot) => slot.Get<WorldMapChapterItemScript>()!.Item;

    protected override void OnInit()
    {
        var slots = Enumerable.Range(1, m_MapListCount).Select(number => ViewRoot!.Find($"{Slots}/ChapterItem{number}"));
        WorldMapChapterItems = [.. slots.OfType<SceneObject>().Select(ItemOn)];
        Rect_View.PlayAsked += PlayCurrentChapter;
        sea.Colour = SeaOf(mapId);
        MakeCamera();
    }

    protected override void OnAwaited(object? data)
    {
        UpdateView();
        comingChapter = data is IMapOpening { WorldMapState: WorldMapState.ChapterLevel, ChapterId: var id } && OpenChapter(id) is { } chapter
            ? new(WindowManager.Navigator, WindowType.Window_ChapterInfo, new Window_ChapterInfoScript.Param(chapter, IsEffect: false))
            : null;
    }

    protected override void OnData()
    {
        var asked = Data as IMapOpening;
        m_WorldMapState = asked?.WorldMapState ?? default;
        m_ChapterId = asked?.ChapterId ?? 0;
        m_IsEffect = asked?.IsEffect ?? false;
        Model.CurMapId = mapId;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        GlobalConstants.ScreenMoveCtl = m_ScreenMoveCtl;
        Listen(ApplicationCMD.SET_SCREEN_ACTIVE, OnScreenActive);
        Events.Listen<int, bool>(ApplicationCMD.JumpToChapter, EnterChapter, WhileOpen);
        Listen(ApplicationCMD.JumpChapterToMap, OnChapterToMap);
        Listen(ApplicationCMD.ChapterLevel_RefreshBox, UpdateView);
        Listen(ApplicationCMD.SETTING_LANGUAGE_CHANGE, UpdateView);
        Listen(ApplicationCMD.ChangeSeasonTween, TweenPos.PlayForward);
        RunTimer.Instance.AddUpdate(OnUpdate, WhileOpen);

        // The map has controls of its own and shows none of the city's.
        UIFaceManager.Hide();
        OnScreenActive(true);
        UpdateView();
        if (m_WorldMapState == WorldMapState.ChapterLevel) EnterChapter(m_ChapterId, m_IsEffect);
        else EnterWorldMap();
        SoundManager.Instance.PlayMusic(SoundManager.BackgroundMusic);
        TweenPos.Enabled = false;
        TweenPos.ResetPosition(isFrom: true);
    }

    protected override void OnClose()
    {
        base.OnClose();
        RecordScreenPoint();
        SetScreenMove(false);
        Uncover();
    }

    private void OnUpdate()
    {
        grip.Watch(m_ScreenMoveCtl);

        // Nothing of the map is seen any more once the chapter's window has appeared, which may take longer than the zoom.
        if (m_WorldMapState == WorldMapState.ChapterLevel) ShowLand(!Window_ChapterInfoScript.CoversMap);

        // HideAllWindow closes the chapter's window too, and nothing else would lead out of the zoom.
        var isLeaving = ScreenManager.CurrentScreen != Id || BlackTransitionsManager.IsChangingScreen;
        if (!isLeaving && !WindowManager.IsActive(WindowType.Window_ChapterInfo)) OnChapterToMap();
    }

    /// <summary>Only fully shown chapters can be tapped.</summary>
    protected virtual void SetChapterAlpha(float value, bool play, float duration)
    {
        foreach (var item in WorldMapChapterItems) item.CrossFadeAlpha(value, play, duration);
        cook.FadeTo(value, play ? duration : 0);
    }

    private static ChapterInfo? OpenChapter(int chapterId) =>
        Model.GetChapterInfo(chapterId) is { ChapterState: ChapterState.Unlock or ChapterState.Pass } chapter ? chapter : null;

    private static void Announce(bool isInChapter, bool isEffect)
    {
        Events.Notify(ApplicationCMD.ShowChapterLevelInfo_MainUITween, isInChapter, isEffect);
        Events.Notify(ApplicationCMD.MainUiUpdate, isInChapter);
    }

    private void UpdateView()
    {
        m_ChapterInfoList = Model.ChaptersOf(mapId);
        Rect_View.Show(mapId);
        cook.WaitAt(Model.GetCurChapterInfo(mapId));
        if (m_ChapterInfoList.Count != WorldMapChapterItems.Length) return;
        foreach (var (index, chapter) in m_ChapterInfoList.Index())
        {
            WorldMapChapterItems[index].SetData(chapter, () => OnChapterTapped(chapter));
            var isReached = chapter.ChapterState is ChapterState.Unlock or ChapterState.Pass;
            if (index > 0) lineDotObject.Children[index - 1].SceneObject.Active = isReached;
        }
    }

    private void OnChapterTapped(ChapterInfo chapter)
    {
        if (m_WorldMapState == WorldMapState.WorldMap) EnterMapChapter(chapter, isEffect: true);
    }

    private void PlayCurrentChapter()
    {
        if (m_WorldMapState != WorldMapState.WorldMap || Model.GetWaitingChapter(mapId) is not { } chapter) return;
        if (chapter.MapId == mapId) EnterMapChapter(chapter, isEffect: true, isToPlay: true);
        else JumpManager.Instance.Jump(JumpManager.ChaptersOf(chapter.MapId), chapter.Id, false, true);
    }

    private void EnterWorldMap()
    {
        var wasInChapter = Rect_View.IsAside;
        MoveMap(SetScreenPoint(PointToRestore()), m_ScreenMoveCtl.CurrentScale, play: false);
        SetScreenMove(MayDrag);
        SetWorldMapState(WorldMapState.WorldMap, play: false);
        if (wasInChapter) Announce(isInChapter: false, isEffect: false);
    }

    private void OnChapterToMap()
    {
        if (m_WorldMapState != WorldMapState.ChapterLevel) return;
        var zoomedIn = Rect_MapRoot.AnchoredPosition;
        var point = SetScreenPoint(PointToRestore());
        Rect_MapRoot.AnchoredPosition = zoomedIn;
        SetScreenMove(true);
        MoveMap(point, m_ScreenMoveCtl.CurrentScale, play: true);
        SetWorldMapState(WorldMapState.WorldMap, play: true);
        Announce(isInChapter: false, isEffect: true);
    }

    private void SetWorldMapState(WorldMapState state, bool play)
    {
        var isOverview = state == WorldMapState.WorldMap;
        m_WorldMapState = state;
        Model.SetWorldMapState(state);
        SetChapterAlpha(isOverview ? 1 : 0, play, FadeSeconds);
        Rect_View.StepAside(!isOverview, play ? FadeSeconds : 0);
        lineDotObject.SceneObject.Active = isOverview;
        if (isOverview) ShowLand(true);
    }

    /// <summary>Its large pictures may have gone meanwhile, and places must not stand on the bare sea until they are back.</summary>
    private void ShowLand(bool isShown)
    {
        if (isShown && !Rect_MapImage.Active)
        {
            BlackTransitionsManager.AwaitPictures();

            // Also of the chapters that the zoom will bring into sight.
            AssetPictures.AreReadyToShow(ViewRoot!);

            // The kept ones go a moment later, when they have been drawn again.
            MainThread.Post(this, UncoverIfShown);
        }

        if (!isShown && Rect_MapImage.Active) covered ??= new();
        Rect_MapImage.Active = isShown;
    }

    private void UncoverIfShown()
    {
        if (Rect_MapImage.Active) Uncover();
    }

    private void Uncover()
    {
        covered?.Dispose();
        covered = null;
    }

    /// <param name="value">An event without a value shows the map.</param>
    private void OnScreenActive(object? value) => Rect_MapRoot.SceneObject.Active = Rect_View.SceneObject.Active = value is not false;
}
