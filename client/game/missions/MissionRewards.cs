namespace Tessaroon.Client;

/// <summary>The rewards of a drop as small cells, which its own layout arranges.</summary>
public sealed class MissionRewards : Component
{
    private readonly List<AwardForMission> cacheList = [];

    public List<ReqBaseData> Shown { get; private set; } = [];

    public void Show(int dropId)
    {
        Shown = dropId == 0 ? [] : DropHelper.GetReqBaseDatas(dropId);
        while (cacheList.Count < Shown.Count) cacheList.Add(AwardForMission.GetAwardForMission(SceneObject));
        cacheList.Fill(Shown, (cell, reward) => cell.Init(reward));
    }
}
