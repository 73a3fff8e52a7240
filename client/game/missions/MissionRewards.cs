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
        foreach (var (index, cell) in cacheList.Index())
        {
            cell.SceneObject.Active = index < Shown.Count;
            if (index < Shown.Count) cell.Init(Shown[index]);
        }
    }
}
