using Tessaroon.Rules.HeroDispatch;

namespace Tessaroon.Client;

/// <summary>The player's errands as the server has them, and the requests about them.</summary>
public sealed partial class DispatchModel : Singleton<DispatchModel>, ISessionState
{
    private const float SecondsUntilAskingAgain = 15;

    private float askAgainAt;

    public int Level { get; set; }
    public int Exp { get; set; }

    /// <summary>In Unix seconds.</summary>
    public long ResetTime { get; set; }

    public List<DispatchTask> TaskList { get; } = [];
    public UIModelData UIModel { get; } = new();

    /// <summary>The open errands are swapped for one payment at a time.</summary>
    internal PaymentGuard RenewalGuard { get; } = new();

    /// <summary>The new list has been asked for. That lapses, so that one lost answer does not stop the asking.</summary>
    public bool isTimeout => Time.Unscaled < askAgainAt;

    public long LastTime => ResetTime - PlayerInfoModel.Instance.CurrentTimestamp;
    public string ResetTimeString => TimeHelper.ToTimeText4(int.CreateSaturating(Math.Max(LastTime, 0)));

    private static NotificationManager Bus => NotificationManager.Instance;

    public static Runner RunnerOf(HeroData hero) => new(hero.ID, hero.ConfContract, hero.Rank);

    public void OnUpdate()
    {
        if (LastTime <= 0 && !isTimeout) RequestDispatchInfo();
    }

    public void RequestDispatchInfo()
    {
        askAgainAt = Time.Unscaled + SecondsUntilAskingAgain;
        Net.Send(new CSErrandList(), isWait: false);
    }

    /// <summary>Asks first if it would bring people for whom there is no bed.</summary>
    public void RequestReward(DispatchTask task)
    {
        var bringsPeople = task.Reward is { type: DispatchTask.TaskReward.Resource, itemId: ResourceIds.People };
        if (!bringsPeople || !PlayerModel.Instance.IsPeopleMax)
        {
            Collect();
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("errand_no_bed_title"), GameText.Of("errand_no_bed"), NotarizeAc: Confirm,
            NotarizeID: "UI_Window_TwiceNotarize_05", CancelID: "UI_Window_TwiceNotarize_08"));

        void Confirm()
        {
            WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
            Collect();
        }

        void Collect() => Net.Send(new CSCollectErrand { id = task.TaskGUID }, isWait: true);
    }

    public void RequestRefresh()
    {
        if (RenewalGuard.Passes()) Net.Send(new CSRenewErrands(), isWait: true);
    }

    public bool IsUseInOtherTask(long heroId)
    {
        foreach (var task in TaskList)
        {
            if (task.Heroes.Contains(heroId)) return true;
        }

        return false;
    }

    public int GetShowTaskCount() => ConfTaskRefresh.Get(Level) is { } row ? row.higherTask + row.lowerTask : 0;

    /// <summary>Free heroes who fit the errand that is being filled; empty if there are none.</summary>
    public List<HeroData>? GetHeroGroup()
    {
        if (UIModel.CurrentTask is not { } task)
        {
            Log.Error("Task cannot be null ,if you want to get hero group");
            return null;
        }

        var free = HeroModel.Instance.All.Where(hero => !IsUseInOtherTask(hero.ID)).Select(RunnerOf);
        return Staffing.Pick(task.conditions, free, task.HeroPosCount).ConvertAll(runner => HeroModel.Instance.Find(runner.Id)!);
    }

    public void Load(SCErrandList list)
    {
        Level = list.level;
        Exp = list.exp;
        ResetTime = list.resetTime / 1000;
        askAgainAt = 0;
        TaskList.Clear();
        TaskList.AddRange(list.errands.Select(DispatchTask.From).OfType<DispatchTask>());
        Bus.Notify(ApplicationCMD.OnRefreshDispatchList);
    }

    public void Replace(DErrand record)
    {
        var index = TaskList.FindIndex(each => each.TaskGUID == record.id);
        if (index < 0 || DispatchTask.From(record) is not { } task) return;
        TaskList[index] = task;
        Bus.Notify(ApplicationCMD.OnRefreshSingleDispatchTask, task);
    }

    public void OnSCTakeDispatchReward(long taskId)
    {
        if (TaskList.RemoveAll(task => task.TaskGUID == taskId) > 0) Bus.Notify(ApplicationCMD.OnTakeDispatchReward, taskId);
        Bus.Notify(ApplicationCMD.OnRefreshDispatchList);
    }

    public void OnSessionEnded()
    {
        Level = Exp = 0;
        ResetTime = 0;
        askAgainAt = 0;
        TaskList.Clear();
        UIModel.ClearUIData();
    }
}
