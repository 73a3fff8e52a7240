namespace Tessaroon.Client;

/// <summary>A bar that counts down over a building, and keeps its size at any zoom.</summary>
public sealed class BuildingTime
{
    private readonly SceneObject bar;

    [Child("Fore")] private readonly Image progressImage = null!;
    [Child("CoolTime")] private readonly Text timeText = null!;
    [Child("Tool")] private readonly SceneObject tool = null!;
    [Child("Moon")] private readonly SceneObject moon = null!;
    [Child("BuildQueueInfo")] private readonly SceneObject buildQueueInfoGo = null!;
    [Child("BuildQueueInfo/QueueText")] private readonly Text queueText = null!;

    private BuildingTimeData? data;
    private Transform? target;
    private Vector2 offset;
    private bool isBuildQueue;
    private int shownSeconds;

    public BuildingTime(SceneObject bar)
    {
        this.bar = bar;
        bar.Bind(this);
        RunTimer.Instance.AddLateUpdate(ShowTimeLeft, bar);
        RunTimer.Instance.AddLateUpdate(SetPosition, bar);
    }

    /// <param name="xOffset">From the target, in world units, like <paramref name="yOffset"/>.</param>
    public void SetData(BuildingTimeData countdown, Transform followed, float xOffset, float yOffset)
    {
        data = countdown;
        target = followed;
        offset = new(xOffset, yOffset);
        moon.Active = countdown.icon == BuildingTimeData.Asleep;
        tool.Active = !moon.Active;
        SetTime();
        SetPosition();
    }

    /// <summary>A builder's bar also says how many of the two are at work.</summary>
    public void SetBuildQueue() => isBuildQueue = true;

    public void SetTime()
    {
        if (data is null) return;
        if (data.endTime <= PlayerInfoModel.Instance.CurrentTimestamp) EventHelper.Do(data.callBack);
        else ShowTimeLeft();
    }

    /// <summary>The bar lies beside the city, so it has to hide with it by itself.</summary>
    public void SetPosition()
    {
        if (!target.IsAlive) return;
        bar.Transform.WorldPosition = target.WorldPosition + offset;
        bar.Active = target.SceneObject.ActiveInHierarchy && !Window_BuildingOperate.Covers(bar.Transform.BoundsIn(null), target);
    }

    public void Dispose()
    {
        data = null;
        target = null;
        if (bar.IsAlive) bar.DestroyNow();
    }

    /// <summary>In every frame, as the builders' own clocks do, so that both always show the same second.</summary>
    private void ShowTimeLeft()
    {
        if (data is null) return;
        var now = PlayerInfoModel.Instance.CurrentTimestamp;
        var remaining = data.endTime - now;
        if (remaining <= 0) return;
        progressImage.FillAmount = (float)(now - data.startTime) / Math.Max(1, data.progressEndTime - data.startTime);
        if (remaining == shownSeconds) return;
        shownSeconds = remaining;
        timeText.Value = TimeHelper.ToTimeText4(remaining);
        buildQueueInfoGo.Active = BuildQueueModel.Instance.GetBusyQueueCount(out var busy) && isBuildQueue;
        if (buildQueueInfoGo.Active) queueText.Value = $"{busy}/2";
    }
}
