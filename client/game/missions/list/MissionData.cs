namespace Tessaroon.Client;

/// <summary>One mission as the server last reported it.</summary>
public sealed record MissionData(int MissionSn, int Progress, ConfTask ConfTask)
{
    public const int LevelCondition = 2;

    /// <summary>Worked out anew each time, because the server reports a won level only after the missions about it.</summary>
    public bool IsCanGet => IsAboutLevel ? WorldMapModel.Instance.IsPassLevel(ConfTask.taskPara1) : Progress >= ConfTask.targetNum;

    public bool IsAboutLevel => ConfTask.taskConditon == LevelCondition;

    public bool CountsForBadge => !IsAboutLevel && IsCanGet;

    /// <summary>Null for a mission without a row.</summary>
    public static MissionData? InitMissionData(DMission d) =>
        ConfTask.Get(d.missionSn) is { } row ? new(d.missionSn, d.progress, row) : null;
}
