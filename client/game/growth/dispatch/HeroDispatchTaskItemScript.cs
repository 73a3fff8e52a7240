namespace Tessaroon.Client;

/// <summary>One errand in the list: open, under way or done.</summary>
public sealed class HeroDispatchTaskItemScript : Component
{
    private const int FlyingIcons = 5;

    [Child("Reward")] private readonly HeroDispatchTaskItemIconScript IconItem = null!;
    [Child("Send")] private readonly GameButton btnDispatch = null!;
    [Child("Collect")] private readonly GameButton btnFetchReward = null!;
    [Child("Title")] private readonly Text txtTaskDes = null!;
    [Child("Time/Text")] private readonly Text txtTime = null!;
    [Child("Progress/Text")] private readonly Text txtProgress = null!;
    [Child("Progress")] private readonly Slider sldProgress = null!;
    [Child("Time")] private readonly SceneObject goTimeNode = null!;
    [Child("Done")] private readonly SceneObject goDone = null!;
    [Child("Stars")] private readonly SceneObject[] diffObjects = null!;

    private DispatchTask? task;

    public void SetData(DispatchTask shown)
    {
        task = shown;
        txtTaskDes.SetI18N(task.Title);
        txtTime.Value = task.DurationString;
        diffObjects.ShowFirst(task.Level);
        IconItem.SetData(task.Reward, animated: false);
        UpdateState();
    }

    public void UpdateState()
    {
        if (task is null) return;
        goTimeNode.Active = btnDispatch.SceneObject.Active = task.CanDispatch();
        goDone.Active = btnFetchReward.SceneObject.Active = task.CanFetch();
        sldProgress.SceneObject.Active = !task.CanDispatch() && !task.CanFetch();
        if (!sldProgress.SceneObject.Active) return;
        txtProgress.Value = task.LastTimeString;
        sldProgress.Value = 1 - ((float)task.LastTime / task.Duration);
    }

    /// <param name="targetPos">In world units.</param>
    public void FlyReward(Vector2 targetPos)
    {
        if (task?.Reward is not { type: DispatchTask.TaskReward.Resource or DispatchTask.TaskReward.Item } reward) return;
        var set = reward.type == DispatchTask.TaskReward.Item ? IconType.Item : IconType.Token;
        var icon = new ReqBaseData(reward.itemId, reward.Count, set).IconName;
        ResourceHarvestManager.Instance.Play(btnFetchReward.Transform.WorldPosition, targetPos, set, icon, FlyingIcons);
    }

    protected override void OnAwake()
    {
        btnDispatch.Clicked += OnBtnDispatchClick;
        btnFetchReward.Clicked += () => DispatchModel.Instance.RequestReward(task!);
    }

    protected override void OnFrame()
    {
        if (RunTimer.ClocksAreDue) UpdateState();
    }

    private void OnBtnDispatchClick()
    {
        WindowManager.ShowWindow(WindowType.Window_HeroDispatchDetail, task);
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }
}
