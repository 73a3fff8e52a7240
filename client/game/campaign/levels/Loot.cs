using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Client;

/// <summary>What a drop brings, for the few cells that announce it.</summary>
internal static class Loot
{
    private static readonly Vector2 OnFootOfCell = new(0, 52);

    /// <summary>The most valuable first. Rewards that come only by chance are left out.</summary>
    public static List<DBonus> Of(int dropId) => [.. DropHelper.GetBonusList_New(dropId).OrderBy(Rank)];

    /// <summary>Fills the cells from the first on, and hides the rest.</summary>
    public static void Show(AwardItemScript1[] cells, List<DBonus> rewards, float scale, int times = 1)
    {
        const int starsOrCount = 1;
        cells.Fill(rewards, (cell, reward) =>
        {
            cell.Rect_Num.SceneObject.Active = true;
            cell.Rect_Num.AnchoredPosition = OnFootOfCell;
            cell.SetItemData(reward.type, reward.amountType, (long)reward.amount * times, scale, starsOrCount);
        });
    }

    private static int Rank(DBonus reward) => (RootType)reward.type switch
    {
        RootType.HERO or RootType.ARTIFACT or RootType.TROOP => 0,
        RootType.RESOURCE => reward.amountType switch { Gems => 1, Bread or Iron => 2, People or Experience => 5, _ => 4 },
        _ => 3,
    };
}
