namespace Tessaroon.Client;

/// <summary>One builder and its work. Times are server seconds.</summary>
public sealed class BuildQueueData(eBuildQueueType type)
{
    public readonly eBuildQueueType queueType = type;
    public int queueId, buildingId;
    public eBuildingState queueState;
    public int endTime = -1, lifeTime;
    public int targetBuildingId;
    public bool isVip;

    public bool IsBusy => Now < endTime && queueState != eBuildingState.Idle;

    /// <summary>The second builder leaves when his time is up, of which the server says nothing.</summary>
    public bool IsActive => queueType == eBuildQueueType.Free || (isVip && Now < lifeTime);

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    public void SetQueue(DBuildingWorker data)
    {
        queueId = data.id;
        queueState = (eBuildingState)data.status;
        isVip = data.isVip;
        endTime = After(data.leftTime);
        lifeTime = After(data.leftLifeTime);
        if (data.buildingId > 0) buildingId = data.buildingId;
        if (data.targetBuildingIdSpecified) targetBuildingId = data.targetBuildingId;
    }

    /// <summary>The building's id stays, for <see cref="HomeModel.SetBuildingTime"/> to end the work there.</summary>
    public void RemoveQueue()
    {
        queueState = eBuildingState.Idle;
        endTime = -1;
    }

    public void Clear()
    {
        RemoveQueue();
        buildingId = 0;
        lifeTime = 0;
        isVip = false;
    }

    private static int After(long milliseconds) => int.CreateSaturating(Now + milliseconds / 1000);
}
