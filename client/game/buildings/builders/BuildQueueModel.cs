namespace Tessaroon.Client;

/// <summary>The two builders, and the gate that holds a request back while they are busy.</summary>
public sealed class BuildQueueModel : Singleton<BuildQueueModel>, ISessionState
{
    /// <summary>The page of an upgrade stays open below the question.</summary>
    private const int OverThePage = 3;

    private readonly BuildQueueData freeQueue = new(eBuildQueueType.Free), vipQueue = new(eBuildQueueType.Vip);

    public bool IsIdle => !freeQueue.IsBusy || (vipQueue.IsActive && !vipQueue.IsBusy);

    private static HomeModel Home => HomeModel.Instance;

    public BuildQueueData GetQueue(eBuildQueueType queueType) => queueType == eBuildQueueType.Free ? freeQueue : vipQueue;

    public bool HasSecondQueue() => vipQueue.IsActive;

    /// <returns>Whether there is a second builder.</returns>
    public bool GetBusyQueueCount(out int count)
    {
        count = 0;
        if (freeQueue.IsBusy) count++;
        if (vipQueue is { IsActive: true, IsBusy: true }) count++;
        return vipQueue.IsActive;
    }

    [Uncalled]
    public int GetBuildQueueAllTime(HomeBuildingData data) => ConfBuilding.Get(data.config?.nextLevelSn ?? 0)?.upgradeTime ?? 0;

    public void SetQueue(DBuildingWorker queue)
    {
        var builder = queue.isVip ? vipQueue : freeQueue;
        builder.SetQueue(queue);
        Home.SetBuildingTime(builder);
    }

    public void RemoveQueue(int queueId)
    {
        var builder = freeQueue.queueId == queueId ? freeQueue : vipQueue;
        if (builder.queueId != queueId) return;
        builder.RemoveQueue();
        Home.SetBuildingTime(builder);
    }

    /// <summary>True if a builder is free. Otherwise the player may pay to free one, and then the callback runs.</summary>
    /// <param name="gemsAfterwards">Those that the callback will ask for. They are not spent on the builder.</param>
    public bool CheckBuildQueue(Action? jumpCDCallback, int gemsAfterwards = 0)
    {
        if (IsIdle) return true;
        if (vipQueue.IsActive)
        {
            TipManager.Instance.ShowErrorTip("ui_have_building_team_text");
            return false;
        }

        var id = freeQueue.buildingId;
        var building = Home.GetBuildingByBId(freeQueue.buildingId);
        var price = building?.JumpCDGem ?? 0;
        if (PlayerModel.Instance.Gem >= price && PlayerModel.Instance.Gem - price < gemsAfterwards)
        {
            TipManager.Instance.ShowErrorTip("builder_busy_title");
            return false;
        }

        var end = building?.timerEndTime ?? 0;
        var question = new Window_BuildQueueNotEnoughScript.Param
        {
            NeedTokNum = price,
            BuildingId = id,
            EndTime = end,
            NotarizeAc = () => CheckQueueJumpCD(building?.JumpCDGem ?? 0, id, end, jumpCDCallback),
        };

        WindowManager.ShowWindow(WindowType.Window_BuildQueueNotEnough, question, windowLevel: OverThePage);
        return false;
    }

    public void CheckQueueJumpCD(int costGem, int buildingId, int endTime, Action? jumpCallback)
    {
        if (JumpCD(costGem, buildingId, endTime)) EventHelper.Do(jumpCallback);
        WindowManager.HideWindow(WindowType.Window_TokTwiceNotarize);
    }

    /// <summary>Finishes a work now. True if it is as good as done, so that the next request can follow at once.</summary>
    public bool JumpCD(int costGem, int buildingId, int endTime)
    {
        if (IsOver(endTime)) return true;
        if (!HasGems(costGem)) return false;
        Home.CSCompleteBuildingWorker(buildingId);
        return true;
    }

    /// <summary>Finishes a work now, after a question.</summary>
    /// <param name="comingBack">Shows the window again whose place the question takes.</param>
    /// <param name="goingOn">What follows a yes.</param>
    public void JumpCDTwiceNotariz(int costGem, int buildingId, int endTime, Action? comingBack = null, Action? goingOn = null)
    {
        if (IsOver(endTime) || !HasGems(costGem)) return;
        WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirm, new Window_TwiceTokenConfirmScript.Param
        {
            Action_Close = comingBack,
            Action_Confirm = () =>
            {
                Home.CSCompleteBuildingWorker(buildingId);
                EventHelper.Do(goingOn);
            },
            NeedGemNum = costGem,
            Hurried = Home.GetBuildingByBId(buildingId),
        });
    }

    public void GemNotEnoughTip() => GemShop.TellOfShortage();

    [Uncalled]
    public void SetBuildQueueSound()
    {
        GetBusyQueueCount(out var busy);
        if (busy > 0 && ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && WindowManager.CurrentWindow < 0)
            SoundManager.Instance.PlaySound(CitySounds.WorkStarts);
    }

    public new void Clear()
    {
        freeQueue.Clear();
        vipQueue.Clear();
    }

    public void OnSessionEnded() => Clear();

    private static bool IsOver(int endTime) => PlayerInfoModel.Instance.CurrentTimestamp >= endTime;

    private bool HasGems(int price)
    {
        if (PlayerModel.Instance.Gem >= price) return true;
        GemNotEnoughTip();
        return false;
    }
}
