using Tessaroon.Rules.HeroDispatch;

namespace Tessaroon.Client;

/// <summary>Fills the places of one errand, by hand from the picker below it or all at once, and sends the heroes.</summary>
[Window(WindowType.Window_HeroDispatchDetail, "Window_HeroDispatch/Window_HeroDispatchDetail", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_HeroDispatchTaskDetail : UIWindow
{
    private const float CountSeconds = 1;

    [Child("Window/Top/Ribbon/Title")] private readonly Text txtTitle = null!;
    [Child("Window/Close")] private readonly GameButton btnClose = null!;
    [Child("Window/RewardList")] private readonly HeroDispatchTaskItemIconScript[] Items = null!;
    [Child("Window/txt_storage/Text")] private readonly Text txtForce = null!;
    [Child("Window/txt_score/Text")] private readonly Text txtScore = null!;
    [Child("Window/GameButton_RankTip")] private readonly GameButton btnScoreTip = null!;
    [Child("Window/Rect_Hero")] private readonly RaidsHeroItemInfoScript[] HeroPos = null!;
    [Child("Window/Wanted/Rect_List")] private readonly SceneObject[] conditionViews = null!;
    [Child("Window/GameButton_OneKey")] private readonly GameButton btnOnekeyOn = null!;
    [Child("Window/GameButton_Send")] private readonly GameButton btnDispatch = null!;
    [Child("Hint")] private readonly SceneObject hint = null!;
    [Child("Rect_HeroBottom/Image_Bg/Places")] private readonly HeroPlaces places = null!;

    private BaseConditionComponent[] Conditions = [];
    private Window_HeroSelect window_HeroSelect = null!;
    private Tween? forceTweener;
    private long n_forceFromValue;

    /// <summary>The place that the next hero takes; -1 when all are taken.</summary>
    private int CurPos;

    private static DispatchModel.UIModelData UIModel => DispatchModel.Instance.UIModel;

    private DispatchTask Task => (DispatchTask)Data!;

    protected override bool Takes(object data) => data is DispatchTask;

    protected override void OnInit()
    {
        Conditions = Array.ConvertAll(conditionViews, view => new BaseConditionComponent(view));
        window_HeroSelect = new(ViewRoot!, OnHeroListItemClick);
        places.OnShopClose = () => WindowManager.ShowWindow(Id, Task);
        btnClose.Clicked += Close;
        btnOnekeyOn.Clicked += OnbtnOnekeyOnClick;
        btnDispatch.Clicked += OnBtnDispatchClick;
        btnDispatch.onUnEnableClick += () => TipManager.Instance.ShowErrorTip(DispatchTaskKey.task_detail_cannot_dispatch);
        btnScoreTip.Clicked += () =>
            RewardDetails.ShowWords("", "UI_dispatch_tips_004", btnScoreTip.Transform.WorldPosition - Vector2.UnitY);
    }

    protected override void OnData()
    {
        if (IsOpen) Begin();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.HERO_DISPATCH_UPDATE_CONDITION, RefreshCondition);
        Begin();
    }

    protected override void OnClose()
    {
        base.OnClose();
        window_HeroSelect.Close();
        UIModel.ClearUIData();
    }

    private void Begin()
    {
        UIModel.CurrentTask = Task;
        txtTitle.SetI18N(Task.Title);
        Items[0].SetData(Task.Reward, animated: false);
        hint.Active = true;
        window_HeroSelect.Close();
        foreach (var (index, view) in Conditions.Index()) view.SetData(Task.conditions.ElementAtOrDefault(index));
        RefreshInfo(animated: false);
    }

    private void OnPlaceClick(int place)
    {
        if (UIModel.HeroPosData[place] != 0)
        {
            FillNode(place, heroId: 0);
            return;
        }

        CurPos = place;
        hint.Active = false;
        window_HeroSelect.Open(animated: true);
    }

    private void OnHeroListItemClick(HeroData data)
    {
        if (UIModel.IndexInPos(data) is >= 0 and var place)
        {
            FillNode(place, heroId: 0);
        }
        else if (CurPos < 0)
        {
            TipManager.Instance.ShowErrorTip(DispatchTaskKey.task_detail_hero_full);
        }
        else
        {
            if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
            FillNode(CurPos, data.ID);
        }

        // A second tap would take the choice back.
        Pointer.EndRun();
    }

    private void OnbtnOnekeyOnClick()
    {
        var group = DispatchModel.Instance.GetHeroGroup() ?? [];
        if (group.Count == 0) TipManager.Instance.ShowErrorTip(DispatchTaskKey.task_detail_onekey_error);
        UIModel.HeroPosData = [.. UIModel.HeroPosData.Select((_, place) => group.ElementAtOrDefault(place)?.ID ?? 0)];
        RefreshInfo(animated: true);
    }

    private void OnBtnDispatchClick()
    {
        UIModel.RequestDispatch();
        Close();
    }

    private void FillNode(int place, long heroId)
    {
        UIModel.HeroPosData[place] = heroId;
        RefreshInfo(animated: true);
    }

    private void RefreshInfo(bool animated)
    {
        var placed = UIModel.HeroPosData;
        CurPos = Array.IndexOf(placed, 0);
        foreach (var (place, slot) in HeroPos.Index())
        {
            slot.SceneObject.Active = place < placed.Length;
            if (place >= placed.Length) continue;
            var hero = HeroModel.Instance.Find(placed[place]);
            slot.IniUI(hero, OpenHeroInfoType.FromDispatch, OpenHeroInfoFrom.Own, () => OnPlaceClick(place));
        }

        FillTextValues(animated);
        RefreshCondition();
        if (window_HeroSelect.opened) window_HeroSelect.RefreshHeroList();
    }

    private void FillTextValues(bool animated)
    {
        var force = UIModel.ShowForce;
        txtScore.SetI18N(DispatchTaskKey.task_detail_score_key, force < 1 ? "--" : UIModel.ShowRank);
        Items[1].SetData(new(DispatchTask.TaskReward.Experience, 0, force < 1 ? 0 : UIModel.ShowExp), animated);
        forceTweener?.Kill();
        if (animated) forceTweener = Tweens.Counter(WhileOpen, n_forceFromValue, force, CountSeconds, Write);
        else Write(force);

        void Write(long shown)
        {
            n_forceFromValue = shown;
            txtForce.Value = NumHelper.ToNumberString(shown);
        }
    }

    private void RefreshCondition()
    {
        List<Runner> team = [.. UIModel.Heroes.Select(DispatchModel.RunnerOf)];
        foreach (var (view, isMet) in Conditions.Zip(Staffing.Met(Task.conditions, team))) view.Check(isMet);
        btnDispatch.SetButtonEnable(Staffing.Fits(Task.conditions, team, Task.HeroPosCount));
        if (UIModel.IsHeroEnough()) hint.Active = false;
    }
}
