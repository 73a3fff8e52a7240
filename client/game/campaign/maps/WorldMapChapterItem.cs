namespace Tessaroon.Client;

/// <summary>One chapter on a world map: its landmark, or clouds and a lock over it, and the area that a tap zooms into.</summary>
public sealed class WorldMapChapterItem
{
    private const int LastCallingChapter = 3, EnergyToCall = 3;

    [Child(".")] private readonly CanvasGroup group = null!;
    [Child("Rect_Entrance/ChapterItemButton")] private readonly ChapterItemButtonScript ChapterItemButton = null!;
    [Child("Rect_Mask")] private readonly SceneObject Rect_Mask = null!;
    [Child("Rect_Lock")] private readonly SceneObject Rect_Lock = null!;
    [Child("Rect_Lock/Image_Lock/Text_Name")] private readonly Text Text_LockName = null!;
    [Child("Rect_Lock/Image_Lock/Rect_Time")] private readonly SceneObject Rect_LockTime = null!;
    [Child("Rect_Lock/Image_Lock/Rect_Time/Text_Time")] private readonly Text Text_LockTime = null!;
    [Child("PolygonCollider")] private readonly PolygonButton PolygonButton = null!;
    [Child("PolygonCollider/Rect_Effect", Optional = true)] private readonly SceneObject? Rect_Effect = null;

    private ChapterInfo? m_ChapterInfo;
    private ChapterState m_ChapterState;
    private Action? m_Callback;

    public WorldMapChapterItem(SceneObject slotObject)
    {
        slotObject.Bind(this);
        PolygonButton.onClick += OnPolygonClick;
    }

    private bool IsShut => m_ChapterState is ChapterState.Lock or ChapterState.NotOpen;

    public void SetData(ChapterInfo chapterInfo, Action? callback)
    {
        m_ChapterInfo = chapterInfo;
        m_Callback = callback;
        group.Transform.AnchoredPosition = -chapterInfo.Pos;
        ChapterItemButton.SetData(chapterInfo);
        UpdateView();
        SetChapterState(chapterInfo.ChapterState);
        Rect_Effect?.Active = chapterInfo.Id <= LastCallingChapter && m_ChapterState == ChapterState.Unlock
            && PlayerModel.Instance.PveEnergy >= EnergyToCall && !GuideManager.Instance.IsGuide;
    }

    public void UpdateView()
    {
        Text_LockName.Value = m_ChapterInfo?.Name ?? "";
        SetLockTime();
    }

    public void SetLockTime()
    {
        if (m_ChapterInfo is not { OpenTime: > 0 and var seconds }) return;
        Text_LockTime.Value = $"{GameText.Of("chapter_unlock_coming")} {TimeHelper.ToTimeText7(seconds)}";
    }

    public void SetChapterState(ChapterState state)
    {
        if (state == ChapterState.None) return;
        m_ChapterState = state;
        Rect_Mask.Active = Rect_Lock.Active = IsShut;
        Rect_LockTime.Active = state == ChapterState.NotOpen && m_ChapterInfo is not { MapId: (int)Season.S3, ConfChapterList.hideTime: 1 };
        ChapterItemButton.SetChapterState(state);

        // Wide clouds must not cover an open neighbour, nor the masts and smoke of the row below the names above them.
        if (!IsShut) group.Transform.MoveLast();
    }

    /// <summary>Follows the clock and the progress between two calls of <see cref="SetData"/>.</summary>
    public void Refresh()
    {
        if (m_ChapterInfo is null) return;
        if (m_ChapterInfo.ChapterState is var state && state != m_ChapterState) SetChapterState(state);
        if (Rect_LockTime.Active) SetLockTime();
    }

    public void CrossFadeAlpha(float value, bool play, float duration)
    {
        group.Fade(value, play ? duration : 0);
        group.Touchable = value == 1;
        PolygonButton.SetActive(value == 1);
    }

    public void OnPolygonClick(SceneObject tapped)
    {
        if (IsShut) return;
        SoundManager.Instance.PlaySound(SoundType.MUSIC_Click);
        EventHelper.Do(m_Callback);
    }

    /// <summary>The offset of the zoomed map that brings the item to the middle.</summary>
    [Uncalled]
    public Vector2 GetMapPosition() => -(m_ChapterInfo?.MapScale ?? 1) * group.Transform.LocalPosition;
}
