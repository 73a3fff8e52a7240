namespace Tessaroon.Client;

/// <summary>The rewards of a drop as small cells, which its own layout arranges.</summary>
public sealed class MissionRewards : Component
{
    private readonly List<AwardForMission> cacheList = [];

    public List<ReqBaseData> Shown { get; private set; } = [];

    /// <param name="withHeroes">False where the hero of the drop is shown in person.</param>
    public void Show(int dropId, bool withHeroes = true)
    {
        Shown = dropId == 0 ? [] : DropHelper.GetReqBaseDatas(dropId);
        if (!withHeroes) Shown.RemoveAll(reward => RewardLook.KindOf(reward) == RootType.HERO);
        while (cacheList.Count < Shown.Count) cacheList.Add(AwardForMission.GetAwardForMission(SceneObject));
        cacheList.Fill(Shown, (cell, reward) => cell.Init(reward));
    }
}
