/*
 * Registers the objects that harvest icons are aimed at, counts the icons still alive and plays
 * the icons of dropped experience items.
 */
namespace Tessaroon.Client;

public sealed partial class ResourceHarvestManager
{
    private const int MostIconsOfADrop = 10;

    public int FlyingCount => resEffList.Count(icon => icon.IsAlive);

    public void SetSummonTarget(SceneObject summon) => SetResourceTarget(eHarvestTarget.Gasonline, summon);

    /// <summary>
    /// The target is the icon inside obj, not obj itself.
    /// </summary>
    public void SetMineTokenTarget(SceneObject obj) => SetResourceTarget(eHarvestTarget.MineToken, obj.Find("Image_MineTokenIcon"));

    public void SetExpItemTarget(SceneObject obj) => SetResourceTarget(eHarvestTarget.ExpItem, obj);

    public void ExpItemDesignate(IEnumerable<DBonus> dropInfo, Transform trans)
    {
        foreach (var drop in dropInfo)
        {
            Log.Info($"amount amount amount ::: {drop.amount}");
            // A drop without an item row is passed over, and the others still play.
            if (ConfItem.Get(drop.amountType) is not { } row) continue;
            // The icon count follows the amount up to ten: 3 gives 3 and 250 gives 10, while the
            // full amount is passed as well.
            Play(eHarvestTarget.ExpItem, drop.amount, trans, default, (int)Math.Min(drop.amount, MostIconsOfADrop), null, row.icon);
        }
    }
}
