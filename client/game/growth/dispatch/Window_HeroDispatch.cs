namespace Tessaroon.Client;

/// <summary>The list of errands: what each brings, how long it takes, and the buttons that send heroes and collect.</summary>
[Window(WindowType.Window_HeroDispatch, "Window_HeroDispatch/Window_HeroDispatch", Modal = true, TapCloses = true)]
public sealed class Window_HeroDispatch : UIWindow
{
    private const float FlightSeconds = 1.3f;

    [Child("Window/Close")] private readonly GameButton btnClose = null!;
    [Child("Window/GameButton_Tips")] private readonly GameButton btnTip = null!;
    [Child("Window/btn_refresh")] private readonly GameButton btnRefresh = null!;
    [Child("Window/btn_refresh/Face/Price/Text")] private readonly Text price = null!;
    [Child("Window/btn_level")] private readonly GameButton btnLevelTip = null!;
    [Child("Window/btn_level/Face/Text")] private readonly Text txtLevelTip = null!;
    [Child("Window/Rect_Time/Text")] private readonly Text txtTime = null!;
    [Child("Window/Text_NoData")] private readonly SceneObject Text_NoData = null!;
    [Child("Window/Scroll_Task")] private readonly RecyclingList list = null!;
    [Child("Window/BagPos")] private readonly Image bag = null!;

    private List<DispatchTask> showingTask = [];

    public override bool IsFullScreen => true;

    private static DispatchModel Errands => DispatchModel.Instance;

    private static int RefreshCost => GameConstants.DISPATCH_REFRESH_COST.Value;

    /// <summary>Runs whenever the list has been filled. The tutorial has no step here; a patch may bring one.</summary>
    public void TryToGuide()
    {
    }

    protected override void OnInit()
    {
        btnClose.Clicked += Close;
        btnTip.Clicked += () =>
            TipManager.Instance.ShowBottomAnchorTip("", GameText.Of("UI_dispatch_tips_006"), btnTip.Transform.WorldPosition);
        btnLevelTip.Clicked += () => WindowManager.ShowWindow(WindowType.Window_HeroDispatchTaskLevel);
        btnRefresh.Clicked += OnBtnRefreshClick;
        btnRefresh.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("UI_dispatch_tips_005");
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.OnRefreshDispatchList, FillTaskList);
        Listen(ApplicationCMD.OnRefreshSingleDispatchTask, FillTaskList);
        Listen<long>(ApplicationCMD.OnTakeDispatchReward, OnTakeDispatchReward);
        RunTimer.Instance.AddClock(OnUpdate, WhileOpen);
        price.Value = NumHelper.ToNumberString(RefreshCost);
        FillTaskList();
        list.MoveTo(0);
        Errands.RequestDispatchInfo();
    }

    private void OnUpdate()
    {
        UpdateTime();
        Errands.OnUpdate();
    }

    private void UpdateTime() => txtTime.SetI18N(DispatchTaskKey.task_list_time_title, Errands.ResetTimeString);

    private void FillTaskList()
    {
        UpdateTime();
        txtLevelTip.SetI18N(DispatchTaskKey.task_list_btn_level, Errands.Level);
        showingTask = [.. Errands.TaskList.Take(Errands.GetShowTaskCount())];
        list.Show<DispatchTask, HeroDispatchTaskItemScript>(showingTask, (row, task, _) => row.SetData(task), fromTop: false);
        Text_NoData.Active = showingTask.Count == 0;
        btnRefresh.SetButtonEnable(showingTask.Exists(task => task.CanDispatch()));
        TryToGuide();
    }

    private void OnTakeDispatchReward(long taskId)
    {
        var index = showingTask.FindIndex(task => task.TaskGUID == taskId);
        if (index < 0) return;
        list.GetShown(index)?.Get<HeroDispatchTaskItemScript>()!.FlyReward(bag.Transform.WorldPosition);

        // Seen only while something flies into it, since it is no button.
        Tweens.Kill(bag);
        bag.FadeTo(1, 0.1f);
        bag.FadeTo(0, 0.3f).After(FlightSeconds);
    }

    private void OnBtnRefreshClick()
    {
        var midnight = Errands.ResetTime;
        WindowManager.ShowWindow(
            WindowType.Window_TwiceTokenConfirm1,
            new Window_TwiceTokenConfirm1Script.Param(
                GameText.Of(DispatchTaskKey.task_list_refresh_title), GameText.Of(DispatchTaskKey.task_list_refresh_description),
                Action_Confirm: () => Refresh(midnight), NeedGemNum: RefreshCost));
    }

    private void Refresh(long midnight)
    {
        // The day has brought a new list for nothing while the question was open.
        if (Errands.ResetTime != midnight) return;
        if (PlayerModel.Instance.Gem >= RefreshCost) Errands.RequestRefresh();
        else GemShop.TellOfShortage(shopClosed: () => WindowManager.ShowWindow(WindowType.Window_HeroDispatch));
    }
}
