namespace Tessaroon.Client;

/// <summary>The small cell of a reward in a list of missions.</summary>
public sealed class AwardForMission : SmallCell
{
    public static AwardForMission GetAwardForMission(SceneObject parent) =>
        CellTemplates.Add<AwardForMission>("Window_Mission/AwardForMission", parent);

    public void Init(ReqBaseData data)
    {
        Show(data);
        Text_Nums.Value =
            RewardLook.KindOf(data) == RootType.HEADICON ? "" : $"<color=#bbd7ee>x</color>{NumHelper.ToNumberString(data.NeedNum)}";
    }

    protected override void Explain(ReqBaseData data, Vector2 position)
    {
        var kind = RewardLook.KindOf(data);
        if (kind == RootType.RESOURCE) RewardDetails.ShowResource(data.ListID, position + new Vector2(0, 0.7f));
        else if (kind == RootType.ITEM) RewardDetails.ShowOwnItem(data.ListID, position + new Vector2(0, -2.3f), isTask: true);
        else RewardDetails.Show(kind, data.ListID, data.NeedNum, position);
    }
}
