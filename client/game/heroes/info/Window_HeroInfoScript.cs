namespace Tessaroon.Client;

/// <summary>All about one hero: himself on a stage, his values, his skills, and the ways to let him grow.</summary>
[Window(WindowType.WINDOW_HEROINFO, "Window_Hero/Window_HeroInfo", Level = 10, Modal = true)]
public sealed class Window_HeroInfoScript : UIWindow
{
    private const float StageHeight = 790, EnlargedScale = 1.5f, EnlargedHeight = 1490, Seconds = 0.3f;

    [Child("Window")] private readonly SceneObject window = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text name = null!;
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Stage")] private readonly HeroStage stage = null!;
    [Child("Window/Stage/Mask/Scene")] private readonly Transform scenery = null!;
    [Child("Window/Stage/Touch")] private readonly HangoverScript trail = null!;
    [Child("Window/Rect_SetActive1")] private readonly CanvasGroup Rect_SetActive1 = null!;
    [Child("Window/Rect_SetActive1/GameButton_Lock")] private readonly GameButton GameButton_Lock = null!;
    [Child("Window/Rect_SetActive1/GameButton_UnLock")] private readonly GameButton GameButton_UnLock = null!;
    [Child("Window/Rect_SetActive1/GameButton_Magnify")] private readonly GameButton GameButton_Magnify = null!;
    [Child("Window/Rect_SetActive1/SummonInfoObj")] private readonly SceneObject SummonInfoObj = null!;
    [Child("Window/Rect_SetActive1/SummonMonthInfoObj")] private readonly SceneObject SummonMonthInfoObj = null!;
    [Child("Window/Rect_SetActive2")] private readonly CanvasGroup Rect_SetActive2 = null!;
    [Child("Window/Rect_SetActive2/Text_Title")] private readonly Text title = null!;
    [Child("Window/Rect_SetActive2/special_skill_pageview")] private readonly SpecialSkillInfo skills = null!;
    [Child("Window/Rect_SetActive2/Rect_GameButtons")] private readonly SceneObject buttonRow = null!;
    [Child("Window/Rect_SetActive2/Rect_GameButtons/GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("Window/Rect_SetActive2/Rect_GameButtons/GameButton_OK_All")] private readonly GameButton GameButton_OK_All = null!;
    [Child("Window/Rect_Magnify")] private readonly CanvasGroup Rect_Magnify = null!;
    [Child("Window/Rect_Magnify/Text_Title")] private readonly Text enlargedTitle = null!;
    [Child("Window/Rect_Magnify/GameButton_Retreat")] private readonly GameButton GameButton_Retreat = null!;
    [Child("Window/Rect_SetActive2/Image_Level/Text_Max")] private readonly SceneObject maxLabel = null!;
    [Child("Window/Rect_SetActive1/MaxLevelTipObj")] private readonly SceneObject maxLevelTip = null!;

    private HeroValues values = null!;
    private HeroGrowthButtons growth = null!;
    private Param param;
    private Tween? enlarging;
    private float enlargement;
    private bool isEnlarged;

    public SceneObject Text_Max => maxLabel;
    public SceneObject MaxLevelTipObj => maxLevelTip;

    public override bool IsAutoClose => false;

    public HeroData HeroData => param.HeroData;

    private OpenHeroInfoType Context => param.OpenHeroInfoType;

    public override void OnBack()
    {
        if (isEnlarged) onHandleRetreat();
        else closeUI();
    }

    public void closeUI() => CloseAndRun(param.OK);

    public void closeUIAll() => CloseAndRun(param.OK_All);

    public void refreshUI(HeroData record)
    {
        if (record.ID != HeroData.ID || Context.IsForeign) return;
        param.HeroData = record;
        var page = skills.mPageIndex;
        ShowValues();
        skills.TurnTo(page);
    }

    public void onHandleLock() => SetLock(true);

    public void onHandleUnLock() => SetLock(false);

    /// <summary>For an icon of the hero's class, which a patch may bring, like that of his family.</summary>
    [Uncalled]
    public void onHandleHeroClassTip()
    {
    }

    [Uncalled]
    public void onHandleHeroFamilyTip()
    {
    }

    public void onHandleMagnify()
    {
        Enlarge(true);
        stage.Cheer();
    }

    public void onHandleRetreat() => Enlarge(false);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        values = new(window);
        growth = new(buttonRow);
        close.Clicked += closeUI;
        GameButton_OK.Clicked += closeUI;
        GameButton_OK_All.Clicked += closeUIAll;
        GameButton_Lock.Clicked += onHandleUnLock;
        GameButton_UnLock.Clicked += onHandleLock;
        GameButton_Magnify.Clicked += onHandleMagnify;
        GameButton_Retreat.Clicked += onHandleRetreat;
    }

    protected override void OnData()
    {
        param = Data is Param given ? given : default;
        if (IsOpen) initUI();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        HeroModel.Instance.OnUpdate += refreshUI;
        initUI();
    }

    protected override void OnClose()
    {
        base.OnClose();
        HeroModel.Instance.OnUpdate -= refreshUI;
        stage.Image_Body.Dispose();
        HeroModel.Instance.EndShow();
        NotificationManager.Instance.Notify(ApplicationCMD.CLOSE_SUMMON_CHECK);
    }

    private void initUI()
    {
        if (param.HeroData is not { HasRow: true } hero)
        {
            param.HeroData = new();
            Log.Error("The hero window was opened without a hero");
            MainThread.Post(WhileOpen, Close);
            return;
        }

        enlarging?.Kill();
        isEnlarged = false;
        ShowEnlargement(0);
        name.SetI18N(hero.ConfContract.name);
        title.SetI18N(hero.ConfContract.heroTitle);
        enlargedTitle.Value = title.Value;
        stage.Show(hero);
        trail.InitData(hero.ConfContract.relation);
        GameButton_Magnify.SceneObject.Active = Context.HasLockAndMagnifier;
        SummonInfoObj.Active = Context is OpenHeroInfoType.FromSummonNormal or OpenHeroInfoType.FromSummonMonth;
        SummonMonthInfoObj.Active = Context == OpenHeroInfoType.FromSummonMonth;
        GameButton_OK.SceneObject.Active = Context.HasOk;
        GameButton_OK_All.SceneObject.Active = Context == OpenHeroInfoType.FromBuildTrain && param.OK_All is not null;
        ShowValues();
    }

    private void ShowValues()
    {
        var hero = HeroData;
        var showsTalents = Context.ShowsTalentsOf(hero);
        var isInList = Context == OpenHeroInfoType.FromHeroList;
        var isLocked = HeroModel.Instance.Find(hero.ID) is { IsLock: true };
        values.Show(hero);
        skills.InitSpecialSkillInfo(showsTalents ? 2 : 1, hero, Context);
        growth.Show(hero, growth: isInList, talents: isInList && showsTalents);
        GameButton_Lock.SceneObject.Active = Context.HasLockAndMagnifier && isLocked;
        GameButton_UnLock.SceneObject.Active = Context.HasLockAndMagnifier && !isLocked;
        Text_Max.Active = HeroGrowthButtons.IsAtCap(hero);
        MaxLevelTipObj.Active = HeroGrowthButtons.OnlySkillGrows(hero) && !Context.IsPromise
            && !(showsTalents && TalentModel.Instance.IsOpenTalentTab(hero.ID, Context));
    }

    private void SetLock(bool isLocked)
    {
        HeroModel.Instance.SetLock(HeroData.ID, isLocked);
        TipManager.Instance.ShowErrorTip(isLocked ? "hero_locked_tip" : "hero_unlocked_tip");
    }

    // It closes first, because the action may open this window again for the next hero.
    private void CloseAndRun(Action? action)
    {
        Close();
        EventHelper.Do(action);
    }

    private void Enlarge(bool toLarge)
    {
        isEnlarged = toLarge;
        enlarging?.Kill();
        enlarging = Tweens.Value(WhileOpen, enlargement, toLarge ? 1 : 0, Seconds, ShowEnlargement).Eased(Ease.OutSine).Unscaled();
    }

    /// <param name="share">0 in the ordinary view, 1 with the hero alone.</param>
    private void ShowEnlargement(float share)
    {
        enlargement = share;
        stage.Transform.Height = float.Lerp(StageHeight, EnlargedHeight, share);
        scenery.Scale = new(float.Lerp(1, EnlargedScale, share));
        Fade(Rect_SetActive1, 1 - share);
        Fade(Rect_SetActive2, 1 - share);
        Fade(Rect_Magnify, share);
        close.SceneObject.Active = !isEnlarged;
        trail.SceneObject.Active = isEnlarged;

        static void Fade(CanvasGroup group, float alpha)
        {
            group.Alpha = alpha;
            group.SceneObject.Active = alpha > 0;
        }
    }

    /// <param name="OK">Runs when the player closes the window.</param>
    /// <param name="OK_All">For heroes who are shown one after the other: skips the rest.</param>
    public record struct Param(HeroData HeroData, OpenHeroInfoType OpenHeroInfoType, Action? OK = null, Action? OK_All = null);
}
