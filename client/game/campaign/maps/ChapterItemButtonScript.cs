namespace Tessaroon.Client;

/// <summary>The landmark of a chapter with its number, and once it is won a star, and its box or a second star.</summary>
public sealed class ChapterItemButtonScript : Component
{
    private const float NameWidth = 440, NameBelowStars = 206;

    /// <summary>Of the place that is next: it has no stars, and clouds beside it, which a long name on one line would reach.</summary>
    private const float NextNameWidth = 296, NextNameBelow = 168;

    public Colour UnlockColor, LockColor;

    [Child("Rect_Idle")] private readonly SceneObject Rect_Idle = null!;
    [Child("Rect_Idle/Image_Idle_building")] private readonly Image Image_Idle_building = null!;
    [Child("Rect_Idle/Decoration/Rect_IdleLeft1")] private readonly SceneObject Rect_IdleLeft1 = null!;
    [Child("Rect_Idle/Decoration/Rect_IdleLeft2")] private readonly SceneObject Rect_IdleLeft2 = null!;
    [Child("Rect_Working")] private readonly SceneObject Rect_Working = null!;
    [Child("Rect_Working/Image_Working_building")] private readonly Image Image_Working_building = null!;
    [Child("Rect_Working/Decoration/Rect_WorkingLeft1")] private readonly SceneObject Rect_WorkingLeft1 = null!;
    [Child("Rect_Working/Decoration/Rect_WorkingLeft2")] private readonly SceneObject Rect_WorkingLeft2 = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Level")] private readonly Text Text_Level = null!;
    [Child("Rect_Stars")] private readonly SceneObject stars = null!;
    [Child("Rect_Stars/Star2/On")] private readonly SceneObject boxStar = null!;
    [Child("Rect_Coin/Image_Coin")] private readonly Image Image_Coin = null!;
    [Child("Rect_Coin/Text_Coin")] private readonly Text Text_Coin = null!;
    [Child("Rect_Box")] private readonly SceneObject Rect_Box = null!;
    [Child("Rect_Box/boxReward")] private readonly GameButton boxReward = null!;
    [Child("Rect_Box/haveSerum")] private readonly SceneObject haveSerum = null!;
    [Child("Rect_Box/haveSerum/Text")] private readonly Text serumNum = null!;

    private ChapterInfo? m_ChapterInfo;

    /// <summary>The picture of a chapter's place, from the set of its map.</summary>
    public static Sprite? LandmarkOf(ChapterInfo chapter) => AssetManager.Instance.LoadSpriteItem(
        chapter.MapId == 1 ? "worldmap" : $"worldmap_s{chapter.MapId}", chapter.ConfChapterList.chapterBuildingIcon);

    public void SetData(ChapterInfo chapterInfo)
    {
        m_ChapterInfo = chapterInfo;
        Text_Name.Value = chapterInfo.Name;
        Text_Level.Value = $"{chapterInfo.Index}";
        Image_Idle_building.Sprite = Image_Working_building.Sprite = LandmarkOf(chapterInfo);
        Rect_IdleLeft1.Active = Rect_WorkingLeft1.Active = chapterInfo.MapId == 1;
        Rect_IdleLeft2.Active = Rect_WorkingLeft2.Active = chapterInfo.MapId != 1;
        boxStar.Active = chapterInfo.ChapterBoxState == ChapterBoxState.Receive;
        ShowRewards(chapterInfo);
        SetChapterState(chapterInfo.ChapterState);
    }

    public void SetChapterState(ChapterState state)
    {
        if (state == ChapterState.None) return;
        var isShut = state is ChapterState.Lock or ChapterState.NotOpen;
        Rect_Working.Active = state == ChapterState.Unlock;
        Rect_Idle.Active = !Rect_Working.Active;
        Image_Idle_building.Colour = isShut ? LockColor : UnlockColor;
        stars.Active = state == ChapterState.Pass;
        Text_Name.Lines = Rect_Working.Active ? 2 : 1;
        Text_Name.Transform.Width = Rect_Working.Active ? NextNameWidth : NameWidth;
        Text_Name.Transform.AnchoredPosition = new(0, Rect_Working.Active ? -NextNameBelow : -NameBelowStars);

        // While a chapter is shut, its name stands at the lock.
        Text_Name.SceneObject.Active = Text_Level.SceneObject.Active = !isShut;
    }

    public void OnClickBox() =>
        WindowManager.ShowWindow(WindowType.Window_ChapterBox, new Window_ChapterBoxScript.Param(m_ChapterInfo, canGet: true));

    protected override void OnAwake() => boxReward.Clicked += OnClickBox;

    private void ShowRewards(ChapterInfo chapter)
    {
        var zest = GameConstants.CHAPTER_SERUM_DROP_LIST.Value.ElementAtOrDefault(chapter.Index - 1);
        Rect_Box.Active = chapter.ChapterBoxState == ChapterBoxState.Unlock;
        haveSerum.Active = zest > 0;
        serumNum.Value = $"x{NumHelper.ToNumberString(zest)}";
        Image_Coin.Sprite = RewardLook.Of(RootType.ITEM, chapter.ConfChapterList.itemCoin)?.Icon;
        Text_Coin.Value = $"{chapter.CurCoin}/{chapter.MaxCoin}";
    }
}
