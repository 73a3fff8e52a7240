namespace Tessaroon.Client;

/// <summary>The first world map. It also shows the player's city, and has a place for the alliance's titan.</summary>
[Window(ScreenType.SELECT_GATE, "WorldMap/Screen_WorldMap")]
[DockButton("Map", "campaign_map", rank: 30, Opener = nameof(OpenLastMap))]
public sealed class Screen_WorldMapScript() : WorldMapScreen(mapId: 1)
{
    /// <summary>The steps of the tutorial during which the map stays where it is.</summary>
    private static readonly int[] StillSteps = [999_999, 1_000_101];

    [Child(Slots + "/ChapterItem0")] private readonly SceneObject city = null!;
    [Child(Slots + "/ChapterItem0/ImageButton")] private readonly GameButton ChapterItem0Button = null!;
    [Child(Slots + "/BossItem")] private readonly AllianceTitanBossItemScript titanMarker = null!;
    [Child("Rect_View/Titan")] private readonly AllianceTitanBossItemButtonScript titanButton = null!;

    protected override int m_MapListCount => GameConstants.S1_CHAPTER_SUM.Value;
    protected override Vector2 Reach => new(0.76f, 0.85f);
    protected override float South => 490;
    protected override bool MayDrag => !GuideManager.Instance.IsForceGuide && !StillSteps.Contains(GuideManager.Instance.Id);

    protected override WorldMapChapterItem ItemOn(SceneObject slot) => new(slot);

    protected override void OnInit()
    {
        base.OnInit();
        ChapterItem0Button.Clicked += () => Events.Notify(ApplicationCMD.OPEN_HOME_SCHOOL);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.WorldMapMoveToTitan, OnWorldMapMoveToTitan);
        titanMarker.OpenData(WhileOpen);
        titanButton.OpenData(WhileOpen);
        foreach (var item in WorldMapChapterItems) RunTimer.Instance.AddClock(item.Refresh, WhileOpen);
    }

    protected override void OnClose()
    {
        ObjectDictionary.DetainIcon(IconType.WorldMap);
        base.OnClose();
    }

    protected override void SetChapterAlpha(float value, bool play, float duration)
    {
        base.SetChapterAlpha(value, play, duration);
        city.Active = value == 1;
        titanMarker.CrossFadeAlpha(value);
    }

    private static void OpenLastMap() => JumpManager.Instance.EnterMapScreen(isMask: true, chapterId: 0, isEffect: false);

    private void OnWorldMapMoveToTitan()
    {
        if (m_WorldMapState == WorldMapState.WorldMap) FlyTo(titanMarker.Transform.LocalPosition);
    }

    /// <summary>Where the map opens.</summary>
    public readonly record struct Param(WorldMapState WorldMapState, int ChapterId, bool IsEffect) : IMapOpening;
}
