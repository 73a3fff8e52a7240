using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>What is shown over the buildings: the countdowns of builders and workshops, and which workshops have a balloon up.</summary>
public sealed class BuildingTipModel : Singleton<BuildingTipModel>, ISessionState
{
    private readonly Dictionary<int, BuildingTimeData> buildingTimeDict = [], functionTimeDict = [];
    private readonly Dictionary<int, bool> functionBalloonDict = [];

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    public void SetBuildingTime(HomeBuildingData buildingData)
    {
        var id = buildingData.buildingId;
        var end = buildingData.timerEndTime;
        if (end < 1) buildingTimeDict.Remove(id);
        else buildingTimeDict[id] = new() { startTime = end - buildingData.timerTotalTime, endTime = end, progressEndTime = end };
    }

    /// <summary>Takes the seconds left of the item in progress, those left of the batch, and the batch's full length.</summary>
    public void SetFunctionTime(int buildingId, int singleRemainTime, int remianTime, int allTime, string icon, Action? action) =>
        functionTimeDict[buildingId] = new()
        {
            icon = icon,
            startTime = Now + remianTime - allTime,
            endTime = Now + remianTime,
            progressEndTime = Now + singleRemainTime,
            callBack = action,
        };

    public void SetFunctionBalloon(int buildingId, bool isShow) => functionBalloonDict[buildingId] = isShow;

    public BuildingTimeData? GetBuildingTimeData(int buildingId) => buildingTimeDict.GetValueOrDefault(buildingId);

    public bool IsBusyFunction(int bId) => IsCountDown(bId, out _);

    public bool IsCountDown(int bId, [NotNullWhen(true)] out BuildingTimeData? trainTimeData) =>
        functionTimeDict.TryGetValue(bId, out trainTimeData) && Math.Max(Now, trainTimeData.startTime) < trainTimeData.endTime;

    public bool IsBalloon(int bId) => functionBalloonDict.GetValueOrDefault(bId);

    /// <summary>A workshop that is making something, or has something to hand out. Guests who sleep in a building do not keep it busy.</summary>
    public bool IsInUse(int bId) => IsBalloon(bId) || (IsCountDown(bId, out var work) && work.icon != BuildingTimeData.Asleep)
        || CraftModel.Instance.IsWorking(bId) || TrainModel.Instance.IsWorking(bId);

    public void OnSessionEnded()
    {
        buildingTimeDict.Clear();
        functionTimeDict.Clear();
        functionBalloonDict.Clear();
    }
}
