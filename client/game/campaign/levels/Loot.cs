using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Client;

/// <summary>What a drop brings, for the few cells that announce it.</summary>
internal static class Loot
{
    /// <summary>The most valuable first. Rewards that come only by chance are left out.</summary>
    public static List<DBonus> Of(int dropId)
    {
        var rewards = DropHelper.GetBonusList_New(dropId);
        foreach (var draw in ConfNewDropTemplate.Get(dropId)?.dropGroupId ?? []) ShowAsDraw(rewards, draw);
        return [.. rewards.OrderBy(Rank)];
    }

    /// <summary>Fills the cells from the first on, and hides the rest.</summary>
    public static void Show(AwardItemScript1[] cells, List<DBonus> rewards, float scale, int times = 1)
    {
        const int starsOrCount = 1;
        cells.Fill(rewards, (cell, reward) =>
        {
            cell.Rect_Num.SceneObject.Active = true;
            cell.SetItemData(reward.type, reward.amountType, (long)reward.amount * times, scale, starsOrCount);
        });
    }

    /// <summary>Names the resources that the player's stores cannot take whole; empty if everything fits.</summary>
    public static string LineAboutRoom(List<DBonus> rewards, int times)
    {
        return LineAboutFull(rewards.Where(IsTooMuch));

        bool IsTooMuch(DBonus reward) => reward is { type: (int)RootType.RESOURCE, amountType: Bread or Iron or People }
            && PlayerModel.Instance.GetResourceNumber(reward.amountType) + ((long)reward.amount * times)
                > PlayerModel.Instance.GetMaxResourceNumber(reward.amountType);
    }

    /// <summary>Names these resources as those whose stores are full.</summary>
    public static string LineAboutFull(IEnumerable<DBonus> lost)
    {
        var names = string.Join(", ", lost.Select(reward => GameText.Of(ConfGameResource.Get(reward.amountType)?.name)));
        return names == "" ? "" : GameText.Of("loot_no_room", names);
    }

    /// <summary>A draw with a picture of its own stands in the place of the first thing that it can bring, which may not be what comes.</summary>
    private static void ShowAsDraw(List<DBonus> rewards, int draw)
    {
        if (ConfNewDropGroups.Get(draw) is not { icon: not "" } || DropHelper.GetDropByGroupId(draw) is not [var first, ..]) return;
        var place = rewards.FindLastIndex(reward => reward.type == first.type && reward.amountType == first.amountType);
        if (place >= 0) rewards[place] = new() { type = (int)RootType.FakeItem, amountType = draw, amount = first.amount };
    }

    private static int Rank(DBonus reward) => (RootType)reward.type switch
    {
        RootType.HERO or RootType.ARTIFACT or RootType.TROOP => 0,
        RootType.RESOURCE => reward.amountType switch { Gems => 1, Bread or Iron => 2, People or Experience => 5, _ => 4 },
        _ => 3,
    };
}
