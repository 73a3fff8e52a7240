namespace Tessaroon.Client;

/// <summary>The player's missions by their sn, and the chests, which only another server sends.</summary>
public sealed class MissionModel : DataDictionary<int, MissionData>
{
    /// <summary>Where the thanks for a claim float: neither over the title nor over the next claim, as those stand first.</summary>
    private const float AtTheFootOfTheList = -860;

    /// <summary>Called after each update of the list, but not after a load.</summary>
    public Action? MissionModelUpdate;

    private int sn;

    public static MissionModel Instance => Singleton<MissionModel>.Instance;

    public Dictionary<int, DBoxMission> boxMissonDic { get; } = [];

    public int RefreshAmount { get; private set; }

    public long NextAddTime { get; private set; }

    public bool IsInitBoxMisson { get; private set; }

    public void Recount() => RedDotManager.Instance.SetPoint(RedDotType.Task, GetAllValues().Count(mission => mission.CountsForBadge));

    public void CSMissionComplete(int missionSn)
    {
        sn = missionSn;
        Net.Send(new CSMissionComplete { missionSn = missionSn }, true);
    }

    public void SCMissionComplete(SCMissionComplete answer)
    {
        WindowManager.HideWindow(WindowType.Window_MissionGetReward);
        DataCollectionManager.Instance.TaskDataCollection(DataCollectionManager.MissionClaimed, $"{sn}");

        // In a guide Lia speaks next, and would hide the thanks.
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
        else TipManager.Instance.ShowErrorTip("mail_main_panel_desc_004", AtTheFootOfTheList);
    }

    public void InitBoxMission(SCBoxMissionInit message)
    {
        boxMissonDic.Clear();
        RefreshAmount = message.refreshAmount;
        NextAddTime = message.nextAddTime;
        message.missions.ForEach(Keep);
        IsInitBoxMisson = true;
    }

    public void UpdateBoxMission(SCBoxMissionUpdate message)
    {
        RefreshAmount = message.refreshAmount;
        NextAddTime = message.nextAddTime;
        message.del.ForEach(type => boxMissonDic.Remove(type));
        message.mod.ForEach(Keep);
        message.add.ForEach(Keep);
        NotificationManager.Instance.Notify(ApplicationCMD.MISSION_BOX_UPDATE);
    }

    public void UpdateBoxMissionNow(SCBoxMissionRefreshNow answer)
    {
        if (answer.mission is null) return;
        Keep(answer.mission);
        NotificationManager.Instance.Notify(ApplicationCMD.MISSION_BOX_UPDATE);
    }

    public override void OnSessionEnded()
    {
        base.OnSessionEnded();
        boxMissonDic.Clear();
        NextAddTime = RefreshAmount = sn = 0;
        IsInitBoxMisson = false;
    }

    private void Keep(DBoxMission chest) => boxMissonDic[chest.type] = chest;
}
