/*
 * Compares the lengths of array columns within one row, group by group, and reports each column
 * that differs from the first of its group.
 */
namespace Tessaroon.Rows;

/// <summary>Lists that are read side by side have the same length.</summary>
internal sealed class PairedListRule : IRowRule
{
    /// <summary>
    /// The first column sets the length for its group. ConfSkill stands here twice because its
    /// friend lists and its enemy lists may differ in length from each other. Names are plain
    /// strings, so a renamed column must be renamed here too.
    /// </summary>
    private static readonly (ITable Table, string[] Columns)[] Pairs =
    [
        (ConfHeroUpgrade.Table, ["material", "costNum"]),
        (ConfCraftFormula.Table, ["produceCostItem", "produceCostItemNum"]),
        (ConfTrainningFormula.Table, ["produceCostItem", "produceCostItemNum"]),
        (ConfNewDropTemplate.Table, ["rewardType", "rewardId", "rewardCount"]),
        (ConfSkill.Table, ["impactFriend", "targetFriend"]),
        (ConfSkill.Table, ["impactEnemy", "targetEnemy"]),
        (ConfDispatchTask.Table, ["power", "exp", "showrank"]),
        (ConfHeroCityMove.Table, ["heroId", "heroSize", "heroFace", "routePosDic"]),
        (ConfBuildingZombies.Table, ["monsterRoute", "monsterSize"]),
        (ConfChapterInfo.Table, ["heroImg", "scale", "isMirror", "xPos", "yPos"]),
        (ConfVIP.Table, ["image", "rewardDesc"]),
    ];

    public IEnumerable<RowProblem> Check(GameRows rows) =>
        from pair in Pairs
        from row in rows.Of(pair.Table.RowType)
        let wanted = Length(row, pair.Columns[0])
        from column in pair.Columns
        where Length(row, column) != wanted
        select RowProblem.In(row, column, $"has {Length(row, column)} entries, but {pair.Columns[0]} has {wanted}");

    /// <summary>
    /// The cell must hold an array: an empty one counts as 0, but null throws.
    /// </summary>
    private static int Length(IConfRow row, string column) => ConfigUtil.GetFieldValue<Array>(row, column)!.Length;
}
