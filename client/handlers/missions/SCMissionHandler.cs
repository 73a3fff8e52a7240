namespace Tessaroon.Client;

/// <summary>Keeps the list of missions and the chests as the server has them.</summary>
public sealed class SCMissionHandler : MessageHandler
{
    private static MissionModel Missions => MissionModel.Instance;

    /// <summary>Static, because the tutorial hands it updates of its own.</summary>
    [Receives]
    public static void OnSCMissionUpdate(SCMissionUpdate message)
    {
        if (!Missions.IsInit) Missions.Load([], []);
        foreach (var mission in Build(message.add))
        {
            if (Missions.ContainsKey(mission.MissionSn)) Missions.UpdateData(mission.MissionSn, mission);
            else Missions.Add(mission.MissionSn, mission);
        }

        foreach (var sn in message.del.Where(Missions.ContainsKey)) Missions.Remove(sn);
        foreach (var mission in Build(message.mod).Where(each => Missions.ContainsKey(each.MissionSn)))
            Missions.UpdateData(mission.MissionSn, mission);
        Missions.Recount();
        EventHelper.Do(Missions.MissionModelUpdate);
    }

    [Receives]
    public void OnSCMissionInit(SCMissionInit message)
    {
        if (message.actived) LoadMissions(message.missions);
    }

    [Receives]
    public void OnSCMissionActive(SCMissionActive message) => LoadMissions(message.missions);

    [Receives]
    public void OnSCMissionComplete(SCMissionComplete message)
    {
        if (message.result) Missions.SCMissionComplete(message);
    }

    [Receives]
    public void OnSCBoxMissionInit(SCBoxMissionInit message) => Missions.InitBoxMission(message);

    [Receives]
    public void OnSCBoxMissionUpdate(SCBoxMissionUpdate message) => Missions.UpdateBoxMission(message);

    [Receives]
    public void OnSCBoxMissionComplete(SCBoxMissionComplete message)
    {
        if (!message.result || message.dropInfo.Count == 0) return;
        WindowManager.ShowWindow(
            WindowType.Window_ChapterBoxGetReward,
            new Window_ChapterBoxGetRewardScript.Param(FromType.FROM_STAGE_LEVEL, DDropInfo: message.dropInfo));
    }

    [Receives]
    public void OnSCBoxMissionRefreshNow(SCBoxMissionRefreshNow message) => Missions.UpdateBoxMissionNow(message);

    private static void LoadMissions(List<DMission> records)
    {
        Load(Missions, Build(records), mission => mission.MissionSn, mission => mission);
        Missions.Recount();
    }

    /// <summary>Leaves out missions without a row, and tells the analytics of those that are done.</summary>
    private static List<MissionData> Build(List<DMission> records)
    {
        var missions = records.Select(MissionData.InitMissionData).OfType<MissionData>().ToList();
        foreach (var mission in missions.Where(each => each.CountsForBadge))
            DataCollectionManager.Instance.TaskDataCollection(DataCollectionManager.MissionDone, $"{mission.MissionSn}");
        return missions;
    }
}
