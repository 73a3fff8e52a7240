namespace Tessaroon.Client;

/// <summary>One level in a chapter's window, with the stones that lead to it. The last one carries the chapter's box.</summary>
public sealed class ChapterLevelItemScript : Component
{
    private const string Body = "Rect_State/", Box = Body + "Rect_Box/";
    private const float AppearAfter = 0.43f, OpenScale = 1.1f, BossShare = 0.008f;

    /// <summary>At these steps the tutorial goes on from the tap by itself.</summary>
    private static readonly int[] GuidedSteps = [180_001, 230_001];

    private static readonly Vector2 DiscReach = new(190, 140), TallReach = new(200, 250);

    [Child("Rect_Points")] private readonly Image[] points = null!;
    [Child("Rect_State")] private readonly Transform Rect_State = null!;
    [Child(Body + "Rect_Model/Rect_ModelParent")] private readonly MonsterFigure boss = null!;
    [Child(Body + "GameButton_Atk")] private readonly GameButton GameButton_Atk = null!;
    [Child(Body + "Rect_Skill")] private readonly SceneObject Rect_Skill = null!;
    [Child(Body + "Rect_Skill/Image_Skill")] private readonly Image Image_Skill = null!;
    [Child(Body + "Rect_Level")] private readonly SceneObject Rect_Level = null!;
    [Child(Body + "Rect_Level/Text_Level")] private readonly Text Text_Level = null!;
    [Child(Body + "Rect_Coin/Text_Coin")] private readonly Text Text_Coin = null!;
    [Child(Body + "Rect_Box")] private readonly SceneObject Rect_Box = null!;
    [Child(Box + "Rect_BoxLock")] private readonly GameButton lockedBox = null!;
    [Child(Box + "Rect_BoxUnlock")] private readonly GameButton openBox = null!;
    [Child(Box + "Prize")] private readonly GameButton prize = null!;
    [Child(Box + "Prize/Face")] private readonly RewardFace prizeFace = null!;

    private Dictionary<LevelState, LevelLook> looks = [];
    private ChapterInfo m_ChapterInfo = null!;
    private LevelInfo? m_LevelInfo;
    private object? m_Data;
    private bool m_IsLast;

    /// <summary>The chapter's boss stands on his disc.</summary>
    internal bool IsReadyToShow => boss.IsReadyToShow;

    /// <param name="data">That of the chapter's window, which comes back with it after a window that this node opens.</param>
    public void SetData(ChapterInfo chapter, LevelInfo level, bool isLast, object? data, bool isEffect)
    {
        if (looks.Count == 0) Init();
        m_ChapterInfo = chapter;
        m_LevelInfo = level;
        m_IsLast = isLast;
        m_Data = data;
        SceneObject.Name = $"Level{level.Id}";
        UpdateView(level);
        SetEffect(isEffect);
    }

    /// <summary>For a node that the chapter does not need.</summary>
    public void Clear()
    {
        m_LevelInfo = null;
        SceneObject.Name = "Item";
        SceneObject.Active = false;
    }

    public void OnAtkClick()
    {
        if (m_LevelInfo is not { } level) return;
        if (level.LevelType == LevelType.Pvp)
        {
            OpenLookout(level);
            return;
        }

        var guide = GuideManager.Instance;
        var isGuided = GuidedSteps.Contains(guide.Id);
        if (!isGuided) WindowManager.ShowWindow(WindowType.Window_LevelInfo, new Window_LevelInfoScript.Param { LevelId = level.Id });
        if (isGuided || guide.IsGuide) guide.Next();
    }

    private void Init()
    {
        var body = Rect_State.SceneObject;
        looks = new()
        {
            [LevelState.Lock] = new(body, "Lock"),
            [LevelState.Unlock] = new(body, "Working"),
            [LevelState.Pass] = new(body, "Unlock"),
        };
        GameButton_Atk.Clicked += OnAtkClick;
        lockedBox.Clicked += () => OpenBox(canGet: false);
        openBox.Clicked += () => OpenBox(canGet: true);
        prize.Clicked += () => OpenBox(canGet: openBox.SceneObject.Active);
    }

    private void UpdateView(LevelInfo level)
    {
        var state = level.LevelState;
        var type = level.LevelType;
        var isTall = type is LevelType.Boss or LevelType.Pvp;
        Rect_State.AnchoredPosition = level.Pos;
        Rect_State.Scale = new(state == LevelState.Unlock ? OpenScale : 1);
        foreach (var (shownAt, look) in looks) look.Show(shownAt == state, type);

        Text_Level.Value = $"{level.Index}";
        Rect_Level.Active = state != LevelState.Lock && !isTall;
        m_ChapterInfo.GetLevelCoinNum(level.Index, out var coins, out var allCoins);
        Text_Coin.Value = $"{coins}/{allCoins}";

        // A boss and a tower are tapped where they stand, above their base.
        GameButton_Atk.SceneObject.Active = state != LevelState.Lock;
        GameButton_Atk.Transform.Size = isTall ? TallReach : DiscReach;
        GameButton_Atk.Transform.AnchoredPosition = new(0, (GameButton_Atk.Transform.Height - DiscReach.Y) / 2);
        SetSkill(level.ConfLevelInfo.battleSkill);
        SetPoints(level);
        SetBoss(level);
        SetLastLevelState(level);
    }

    private void SetSkill(int skillId)
    {
        Rect_Skill.Active = skillId >= 1;
        if (ConfSkill.Get(skillId) is { } skill) Image_Skill.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.Buff, skill.icon);
    }

    private void SetPoints(LevelInfo level)
    {
        var stone = level.LevelState == LevelState.Lock ? "UI_mission_004" : "UI_mission_005";
        foreach (var (point, place) in points.Zip([level.PointPos1, level.PointPos2, level.PointPos3]))
        {
            point.Transform.AnchoredPosition = place;
            point.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.WorldMap, stone);
        }
    }

    private void SetBoss(LevelInfo level)
    {
        var row = level.ConfLevelInfo;
        boss.Transform.AnchoredPosition = new(row.bossPosX, row.bossPosY);
        boss.Show(level.LevelType == LevelType.Boss ? row.bossAnimation : null, row.bossSize * BossShare);
    }

    private void SetLastLevelState(LevelInfo level)
    {
        var row = m_ChapterInfo.ConfChapterList;
        Rect_Box.Active = m_IsLast && row.chapterBoxUnlock > 0 && m_ChapterInfo.ChapterBoxState != ChapterBoxState.Receive;
        if (!Rect_Box.Active) return;
        openBox.SceneObject.Active = level.LevelState == LevelState.Pass;
        lockedBox.SceneObject.Active = level.LevelState != LevelState.Pass;

        var best = Loot.Of(row.chapterBoxDropID).FirstOrDefault();
        var look = best is null ? null : RewardLook.Of((RootType)best.type, best.amountType);
        prize.SceneObject.Active = look is not null;
        if (look is { } shown) prizeFace.Show(shown);
    }

    /// <summary>All nodes share one clock, so they appear in the same frame.</summary>
    private void SetEffect(bool isEffect)
    {
        SceneObject.Active = !isEffect;
        if (isEffect) TimerManager.Add(ClockType.ChapterLevel_UIDelayShow, AppearAfter, AppearAfter).OnComplete += OnCompleteTimer;
    }

    private void OnCompleteTimer()
    {
        if (IsDestroyed || m_LevelInfo is null) return;
        BlackTransitionsManager.AwaitPictures();
        SceneObject.Active = true;
        Transform.ScaleTo(1, 0.1f).From(new(0.97f));
    }

    private void OpenLookout(LevelInfo level)
    {
        if (WatchtowerModel.Instance.WatchtowerValid)
        {
            var isWon = level.LevelState == LevelState.Pass;
            Open(WindowType.WINDOW_STAGEPVP, new Window_StagePvpScript.Param(level.ConfLevelInfo, isWon, StagePvpFrom.Stage));
        }
        else
        {
            Window_FunctionOpenTip.AskForWatchtower("outpost_unlock_title_001", "outpost_unlock_desc_001");
        }
    }

    private void OpenBox(bool canGet) => Open(WindowType.Window_ChapterBox, new Window_ChapterBoxScript.Param(m_ChapterInfo, canGet));

    private void Open(int window, object data) => WindowMemoryManager.ShowWindow(WindowType.Window_ChapterInfo, m_Data, window, data);
}
