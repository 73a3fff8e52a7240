namespace Tessaroon.Client;

/// <summary>The darts in the bag, which fly along with the next attack. Without any, and without a Hunter Lodge, it is hidden.</summary>
public sealed class DartRow : Component
{
    private static readonly int[] Kinds = [ItemIds.DrowsyDart, ItemIds.SleepyDart, ItemIds.GoodNightDart];

    [Child("Cells")] private readonly GameButton[] cells = null!;
    [Child("Cells/*/Icon")] private readonly Image[] icons = null!;
    [Child("Cells/*/Amount")] private readonly Text[] amounts = null!;

    public void Refresh()
    {
        var owned = Kinds.Select(ItemModel.Instance.GetItemNumber).ToList();
        SceneObject.Active = owned.Sum() > 0 || AllianceModel.Instance.AllianceBossShowHarpoonHit();
        foreach (var (index, kind) in Kinds.Index())
        {
            icons[index].Sprite = RewardLook.Of(RootType.ITEM, kind)?.Icon;
            amounts[index].Value = NumHelper.ToNumberString(owned[index]);
        }
    }

    protected override void OnAwake()
    {
        foreach (var (kind, cell) in Kinds.Zip(cells))
        {
            cell.Clicked += () =>
                RewardDetails.Show(RootType.ITEM, kind, ItemModel.Instance.GetItemNumber(kind), cell.Transform.WorldPosition);
        }
    }
}
