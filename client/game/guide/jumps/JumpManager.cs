using System.Collections;

namespace Tessaroon.Client;

/// <summary>Moves the player between the city, the world maps and the quest map, and carries a target across the change.</summary>
public sealed partial class JumpManager : Singleton<JumpManager>, ISessionState
{
    private const float FadeSeconds = 0.16f;

    /// <summary>Above the buttons and windows, which go and come with their screens, and beneath the tips and the guide.</summary>
    private const int FadeOrder = 29;

    private int worldMapSeason;
    private Action? showWhenBlack;

    /// <summary>The screen that the last entry headed for, from before its fade.</summary>
    public int ChangeToScreen { get; private set; }

    /// <summary>The world map that this player used last on this device, from 1 to 3.</summary>
    public int WorldMapSeason => worldMapSeason > 0 ? worldMapSeason : worldMapSeason = Math.Max(1, Settings.GetInt(SeasonKey));

    private static string SeasonKey => $"WorldMapSeason_{PlayerModel.Instance.ID}";

    public void EnterHomeScreen(bool isMask, bool isHideAllWindow)
    {
        if (WarnsOfCurrent(ScreenType.HOME_SCREEN)) return;
        Enter(ScreenType.HOME_SCREEN, null, isMask, isHideAllWindow ? CloseWindows() : null);
    }

    public void EnterQuestScreen(bool isMask, int questId, int levelId, bool isEffect)
    {
        if (WarnsOfCurrent(ScreenType.SCREEN_QUEST)) return;
        WindowManager.HideAllWindow();
        var state = questId >= 1 ? QuestMapState.QuestLevel : QuestMapState.QuestMap;
        EnterQuestMap(new() { QuestMapState = state, QuestId = questId, LevelId = levelId, IsEffect = isEffect }, isMask);
    }

    /// <summary>Enters the map of the stored season, or an older one while that is not downloaded.</summary>
    public void EnterMapScreen(bool isMask, int chapterId, bool isEffect)
    {
        var season = 3;
        if (WorldMapSeason == 1 || S2ResourceNeedDownLoad()) season = 1;
        else if (WorldMapSeason == 2 || S3ResourceNeedDownLoad()) season = 2;
        EnterMap(season, isMask, chapterId, isEffect);
    }

    public bool EnterMapS1Screen(bool isMask, int chapterId, bool isEffect, bool isHideAllWindow) =>
        EnterMap(1, isMask, chapterId, isEffect, isHideAllWindow);

    public bool EnterMapS2Screen(bool isMask, int chapterId, bool isEffect) => EnterMap(2, isMask, chapterId, isEffect);

    public bool EnterMapS3Screen(bool isMask, int chapterId, bool isEffect) => EnterMap(3, isMask, chapterId, isEffect);

    /// <summary>Enters the map of the alliance's war, which leads back to where the player is now.</summary>
    /// <param name="isBattle">He comes from a fight of that war, so the way back stays what it was.</param>
    public void EnterWarScreen(bool isMask, bool isBattle)
    {
        if (WarnsOfCurrent(ScreenType.SCREEN_ALLIANCE_WAR)) return;
        var clear = CloseWindows();
        var back = isBattle ? AllianceModel.Instance.WarBackScreenId : ScreenManager.CurrentScreen;
        Enter(ScreenType.SCREEN_ALLIANCE_WAR, new Screen_AllianceWarMap.Param(back, isBattle), isMask, clear);
    }

    /// <summary>Enters a fight. The window from which it was begun stays until all is black.</summary>
    internal void EnterBattleScreen(object data) => Enter(ScreenType.BATTLE_SCREEN, data, isMask: true, () =>
    {
        UIFaceManager.Hide();
        WindowManager.HideAllWindow();
    });

    public bool S2ResourceNeedDownLoad() => NeedsDownload(ScreenManager.GetS2MapResourcePath());

    public bool S3ResourceNeedDownLoad() => NeedsDownload(ScreenManager.GetS3MapResourcePath());

    public void OnSessionEnded()
    {
        worldMapSeason = 0;
        ChangeToScreen = 0;
        showWhenBlack = null;
        jumpBuildingParam = null;
        plot = default;
        place = null;
        chapter = default;
        quest = default;
    }

    private static bool NeedsDownload(string template) =>
        RemoteResourcesManager.Instance.NeedDownLoad(template + AssetNames.TemplateExtension);

    private static int MapOf(int season) => season switch
    {
        1 => ScreenType.SELECT_GATE,
        2 => ScreenType.SELECT_GATE_S2,
        _ => ScreenType.SELECT_GATE_S3,
    };

    private static bool WarnsOfCurrent(int screen)
    {
        if (ScreenManager.CurrentScreen != screen) return false;
        Log.Warn($"CurrentScreen == {screen}");
        return true;
    }

    /// <summary>
    /// Before the black a fight that has ended would light up once more, and the map under a chapter shows neither land nor places.
    /// </summary>
    /// <returns>What closes them later, when all is black; null if they are closed.</returns>
    private static Action? CloseWindows()
    {
        if (ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN || WindowManager.IsActive(WindowType.Window_ChapterInfo))
            return WindowManager.HideAllWindow;
        WindowManager.HideAllWindow();
        return null;
    }

    private void SaveSeason(int season)
    {
        worldMapSeason = season;
        Settings.Set(SeasonKey, season);
    }

    private void EnterQuestMap(QuestMapParam target, bool isMask)
    {
        QuestMapModel.Instance.SetCurQuestMapState(target.QuestMapState);
        Enter(ScreenType.SCREEN_QUEST, target, isMask);
    }

    private bool EnterMap(int season, bool isMask, int chapterId, bool isEffect, bool isHideAllWindow = true)
    {
        SaveSeason(season);
        if (ScreenManager.CurrentScreen == MapOf(season)) return false;
        var clear = isHideAllWindow ? CloseWindows() : null;
        var state = chapterId >= 1 ? WorldMapState.ChapterLevel : WorldMapState.WorldMap;
        WorldMapModel.Instance.SetWorldMapState(state);
        object target = season switch
        {
            1 => new Screen_WorldMapScript.Param(state, chapterId, isEffect),
            2 => new Screen_WorldMapS2.Param(state, chapterId, isEffect),
            _ => new Screen_WorldMapS3.Param(state, chapterId, isEffect),
        };
        Enter(MapOf(season), target, isMask, clear);
        return true;
    }

    /// <summary>While a fade runs there can be no second one: the screen comes at once, and the latest request holds.</summary>
    /// <param name="clear">Takes away what lies over the old screen, just before the new one is shown.</param>
    private void Enter(int screen, object? data, bool isMask, Action? clear = null)
    {
        ChangeToScreen = screen;
        showWhenBlack = null;
        if (!isMask || BlackTransitionsManager.IsChangingScreen)
        {
            Show();
            return;
        }

        showWhenBlack = Show;
        var coming = new ComingWindow(ScreenManager.Navigator, screen, data);
        BlackTransitionsManager.Instance.ShowBlack(
            () => RunTimer.Instance.StartRoutine(ShowAndReveal()), FadeSeconds, FadeOrder, () => coming.IsReady);

        void Show()
        {
            clear?.Invoke();
            ScreenManager.ShowScreen(screen, data);
        }
    }

    private IEnumerator ShowAndReveal()
    {
        showWhenBlack.Raise();
        yield return Wait.Until(() => ScreenManager.IsOpen(ChangeToScreen) || !ScreenManager.IsActive(ChangeToScreen));
        BlackTransitionsManager.Instance.HideBlack(null, 0, FadeSeconds);
    }
}
