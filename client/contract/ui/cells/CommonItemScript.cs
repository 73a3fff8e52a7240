/*
 * Creates a cell for each reward that IsShown admits, or a single resource cell from a given
 * picture, name and number. A null list is logged and adds nothing.
 */
namespace Tessaroon.Client;

/// <summary>Adds the cells of rewards to its own object.</summary>
public sealed class CommonItemScript : RewardCells
{
    public void SetData(List<DBonus>? dropInfo)
    {
        if (dropInfo is null) Log.Warn("dropInfo is null");
        foreach (var reward in dropInfo?.Where(IsShown) ?? []) CreateCell(reward, reward.amount, SceneObject);
    }

    public void SetData(Sprite? sprite, string name, long num)
    {
        var cell = new TokenUIItem();
        cell.Init(SceneObject, TemplateOf(RootType.RESOURCE));
        cell.FillData(sprite, num, name);
    }

    /// <summary>
    /// Resources pass only with the listed amount types; other rewards pass by their type, from
    /// ITEM to ARTIFACT inclusive.
    /// </summary>
    private static bool IsShown(DBonus reward) => (RootType)reward.type == RootType.RESOURCE
        ? reward.amountType is 1 or 2 or 3 or 4 or 6 or 101
        : (RootType)reward.type is >= RootType.ITEM and <= RootType.ARTIFACT;
}
