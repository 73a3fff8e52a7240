namespace Tessaroon.Client;

/// <summary>A reward in the window that claims a mission.</summary>
public sealed class ItemBoxForMission : SmallCell
{
    public static ItemBoxForMission GetItemBoxForMission(SceneObject parent) =>
        CellTemplates.Add<ItemBoxForMission>("Window_Mission/ItemBoxForMission", parent);

    public void Init(ReqBaseData data)
    {
        Show(data);
        Text_Nums.Value = $"x{NumHelper.ToNumberString(data.NeedNum)}";
    }

    protected override void Explain(ReqBaseData data, Vector2 position)
    {
        var kind = RewardLook.KindOf(data);
        if (kind == RootType.RESOURCE) RewardDetails.ShowResource(data.ListID, position - Vector2.UnitY);
        else RewardDetails.Show(kind, data.ListID, data.NeedNum, position);
    }
}
