/*
 * Reads a drop template in three ways: GetDropInfo lists whole groups, GetBonusList_New takes one
 * reward per group, and GetReqBaseDatas makes icon data. A template holds resource fields, listed
 * rewards and ids of drop groups; a group points to a list of rows. For the first two, Certain
 * merges the fields with the listed rewards, and the groups' rewards follow unmerged, each at its
 * least amount.
 */
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Client;

/// <summary>Turns a drop template into the list of things to show. The server alone rolls the dice.</summary>
public static class DropHelper
{
    private static bool IsTokenClosed => ApplicationModel.Instance.GetSwitch(SwitchConstants.QORB_FUNCTION_CLOSE) == "1";

    /// <summary>Everything that each group can bring; no zest.</summary>
    public static List<DBonus> GetDropInfo(int templateId)
    {
        if (ConfNewDropTemplate.Get(templateId) is not { } drop) return [];
        // Certain skips fields of 0 or less and adds up what agrees in kind and id: a Gem field of
        // 50 and a listed resource Gems of 20 become one reward of 70.
        var rewards = Certain(
            drop, (Bread, drop.food), (Iron, drop.iron), (Experience, drop.exp), (Gems, drop.Gem),
            (People, drop.trainee), (SunCoin, drop.Qorb));
        rewards.AddRange(drop.dropGroupId.SelectMany(GetDropByGroupId));
        var hidesToken = IsTokenClosed;
        // This also catches a token that came from a listed reward or a group, and a draw whose
        // least amount is 0.
        rewards.RemoveAll(reward => IsNothing(reward) || (hidesToken && reward.type == (int)RootType.Qorb));
        return rewards;
    }

    /// <summary>With gold, and each group by its first reward.</summary>
    public static List<DBonus> GetBonusList_New(int templateId)
    {
        if (ConfNewDropTemplate.Get(templateId) is not { } drop) return [];
        // A closed token is passed as 0, which Certain leaves out.
        var rewards = Certain(
            drop, (Bread, drop.food), (Iron, drop.iron), (People, drop.trainee), (Experience, drop.exp), (Gems, drop.Gem),
            (Zest, drop.Gold), (SunCoin, IsTokenClosed ? 0 : drop.Qorb));
        // Distinct makes a group that is named twice give a single reward; the first one is the
        // first in table order.
        rewards.AddRange(drop.dropGroupId.Distinct().SelectMany(group => GetDropByGroupId(group).Take(1)));
        rewards.RemoveAll(IsNothing);
        return rewards;
    }

    /// <summary>For icon boxes: nothing is merged, and a draw shows the most that it can bring.</summary>
    public static List<ReqBaseData> GetReqBaseDatas(int templateId)
    {
        if (ConfNewDropTemplate.Get(templateId) is not { } drop)
        {
            EngineLog.Error($"can not find config in ConfNewDropTemplate id:{templateId}");
            return [];
        }

        (int Id, int Amount)[] resources =
        [
            (Experience, drop.exp), (Gems, drop.Gem),
            (Bread, Math.Max(drop.food, 0)), (Iron, Math.Max(drop.iron, 0)), (People, Math.Max(drop.trainee, 0)),
        ];
        // A row of 1 to 5 pieces shows 5 here, where GetDropByGroupId gives 1.
        var drawn = drop.dropGroupId.SelectMany(RowsOfGroup)
            .Select(row => (Kind: row.bonusType, Id: row.bonusId, Amount: row.bonusCountMax));
        return
        [
            .. from resource in resources
               where resource.Amount != 0
               select new ReqBaseData(resource.Id, resource.Amount, IconType.Token) { RootType = RootType.RESOURCE },
            .. from reward in Listed(drop).Concat(drawn)
               where reward.Amount > 0
               select new ReqBaseData(reward.Id, reward.Amount, GetIconType(reward.Kind)) { RootType = (RootType)reward.Kind },
        ];
    }

    /// <summary>
    /// A group without a reward list but with icon, name and tip stands as one item: group 7
    /// becomes kind 999, id 7, amount 1. An unknown group gives an empty list without a log entry.
    /// </summary>
    public static List<DBonus> GetDropByGroupId(int groupId) => ConfNewDropGroups.Get(groupId) switch
    {
        { rewardId: > 0 } group => [.. RowsOfList(group.rewardId).Select(Least)],
        { icon.Length: > 0, name.Length: > 0, tipContent.Length: > 0 } => [Bonus((int)RootType.FakeItem, groupId, 1)],
        _ => [],
    };

    [Uncalled]
    public static List<DBonus> GetDropByBonusId(int listId) => GetNewDropRewardsByRewardId(listId).ConvertAll(Least);

    /// <summary>
    /// Keeps table order and leaves a nested list as the row that names it; RowsOfList opens those,
    /// one level deep.
    /// </summary>
    public static List<ConfNewDropRewards> GetNewDropRewardsByRewardId(int listId) =>
        ConfNewDropRewards.array.FindAll(row => row.rewardId == listId);

    [Uncalled]
    public static List<DBonus> GetDDropInfo(int templateId) => [];

    public static IconType GetIconType(int kind) => GetIconType((RootType)kind);

    /// <summary>
    /// The set also decides where ReqBaseData looks up the icon name and the owned count.
    /// </summary>
    public static IconType GetIconType(RootType kind) => kind switch
    {
        RootType.RESOURCE => IconType.Token,
        RootType.HERO => IconType.HeroIcon,
        RootType.HEADICON => IconType.HeadBgIcon,
        RootType.ARTIFACT => IconType.ArtifactIcon,
        _ => IconType.Item,
    };

    // Ids repeat from kind to kind, so only rewards that agree in both are one thing.
    private static List<DBonus> Certain(ConfNewDropTemplate drop, params (int Id, int Amount)[] resources) =>
    [
        .. resources.Where(resource => resource.Amount > 0)
            .Select(resource => (Kind: (int)(resource.Id == SunCoin ? RootType.Qorb : RootType.RESOURCE), resource.Id, resource.Amount))
            .Concat(Listed(drop))
            .GroupBy(reward => (reward.Kind, reward.Id), reward => (long)reward.Amount)
            .Select(same => Bonus(same.Key.Kind, same.Key.Id, int.CreateSaturating(same.Sum()))),
    ];

    /// <summary>
    /// Zip ends with the shortest of the three, so 3 kinds, 3 ids and 2 counts give two rewards.
    /// </summary>
    private static IEnumerable<(int Kind, int Id, int Amount)> Listed(ConfNewDropTemplate drop) =>
        drop.rewardType.Zip(drop.rewardId, drop.rewardCount);

    private static IEnumerable<ConfNewDropRewards> RowsOfGroup(int groupId)
    {
        // 0 stands for no group, so it does not log the error that an unknown id does.
        if (groupId == 0) return [];
        if (ConfNewDropGroups.Get(groupId) is { } group) return RowsOfList(group.rewardId);
        EngineLog.Error($"can not find config in ConfNewDropGroups id:{groupId}");
        return [];
    }

    // A row that names a further list gives its place to the rows of that list.
    private static IEnumerable<ConfNewDropRewards> RowsOfList(int listId) => GetNewDropRewardsByRewardId(listId)
        .SelectMany(row => row.bonusType == RewardTypes.NestedSet ? GetNewDropRewardsByRewardId(row.bonusId) : [row]);

    private static bool IsNothing(DBonus reward) => reward.amount == 0 || reward.amountType == 0;

    private static DBonus Least(ConfNewDropRewards row) => Bonus(row.bonusType, row.bonusId, row.bonusCountMin);

    private static DBonus Bonus(int kind, int id, int amount) => new() { type = kind, amountType = id, amount = amount };
}
