/*
 * Follows rewards from two sources, the parallel lists of drop templates and the single rewards of
 * drop sets. Follow picks the table by reward type and looks up the id; a nested set goes to
 * FollowSet instead. Both return null when all is well, and Check drops the nulls at the end.
 */
namespace Tessaroon.Rows;

/// <summary>The id of a reward is a row of the table that its type stands for.</summary>
internal sealed class RewardRule : IRowRule
{
    /// <summary>
    /// Several types may share a table, as Resource and Token do. NestedSet is absent, so a
    /// template that uses it is reported as an unknown type.
    /// </summary>
    private static readonly Dictionary<int, Type> Tables = new()
    {
        [RewardTypes.Resource] = typeof(ConfGameResource),
        [RewardTypes.Item] = typeof(ConfItem),
        [RewardTypes.Hero] = typeof(ConfContractHero),
        [RewardTypes.Troop] = typeof(ConfTroops),
        [RewardTypes.Avatar] = typeof(ConfHeadPhoto),
        [RewardTypes.Artifact] = typeof(ConfArtifacts),
        [RewardTypes.ExperienceHero] = typeof(ConfContractExp),
        [RewardTypes.Sleepwalker] = typeof(ConfZombie),
        [RewardTypes.Token] = typeof(ConfGameResource),
        [RewardTypes.TokenHero] = typeof(ConfContractHero),
    };

    public IEnumerable<RowProblem> Check(GameRows rows)
    {
        var sets = rows.Of<ConfNewDropRewards>();
        // Zip ignores what is left over in the longer list; PairedListRule reports unequal
        // lengths.
        var ofTemplates =
            from template in rows.Of<ConfNewDropTemplate>()
            from reward in template.rewardType.Zip(template.rewardId)
            select Follow(rows, template, nameof(template.rewardId), reward.First, reward.Second);
        var ofSets =
            from reward in sets
            select reward.bonusType == RewardTypes.NestedSet
                ? FollowSet(sets, reward)
                : Follow(rows, reward, nameof(reward.bonusId), reward.bonusType, reward.bonusId);
        return ofTemplates.Concat(ofSets).OfType<RowProblem>();
    }

    /// <summary>
    /// A set is found by the rewardId its rows carry, not by a row's key, so one match is enough.
    /// </summary>
    private static RowProblem? FollowSet(IEnumerable<ConfNewDropRewards> sets, ConfNewDropRewards reward) =>
        sets.Any(other => other.rewardId == reward.bonusId)
            ? null
            : RowProblem.In(reward, nameof(reward.bonusId), $"there is no reward set {reward.bonusId}");

    private static RowProblem? Follow(GameRows rows, IConfRow row, string column, int type, int id)
    {
        if (!Tables.TryGetValue(type, out var table)) return RowProblem.In(row, column, $"{id} has the unknown reward type {type}");

        return rows.Get(table, id) is null ? RowProblem.NoRow(row, column, table, id) : null;
    }
}
