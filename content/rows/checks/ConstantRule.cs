/*
 * Checks the constants in two passes. The first looks at each constant alone: is its row there,
 * and does its value have the right form? Only if that finds nothing does the second read the
 * values and look up the ids in them.
 */
namespace Tessaroon.Rows;

/// <summary>Every required constant is there, each has its form, and those that hold ids name rows.</summary>
internal sealed class ConstantRule : IRowRule
{
    public IEnumerable<RowProblem> Check(GameRows rows)
    {
        List<RowProblem> problems = [.. GameConstants.All.Select(constant => FormProblem(rows, constant)).OfType<RowProblem>()];
        // BrokenIds reads values through ValueOf, which needs them well formed, so a single form
        // problem holds back the id check.
        return problems.Count > 0 ? problems : BrokenIds(rows);
    }

    /// <summary>
    /// An optional constant without a row falls through to the last case and passes, but once it
    /// has a row, its form counts.
    /// </summary>
    private static RowProblem? FormProblem(GameRows rows, IConstant constant) => rows.Get<ConfConstants>(constant.Key) switch
    {
        null when constant.IsRequired => Problem(constant, "the row is missing"),
        { } row when !constant.Accepts(row.value) => Problem(constant, $"\"{row.value}\" has not the form of this constant"),
        _ => null,
    };

    private static RowProblem Problem(IConstant constant, string fault) => new(ConfConstants.Table.Name, constant.Key, "value", fault);

    private static IEnumerable<RowProblem> BrokenIds(GameRows rows)
    {
        // In each group the entry at index 1 names a ConfZombie row and the others name items: of
        // [7, 3, 9], 3 is the sleepwalker.
        var titanDrops = rows.ValueOf(GameConstants.TITAN_SERUM_DROP_LIST);
        (IConstant Constant, Type Table, IEnumerable<object> Ids)[] links =
        [
            (GameConstants.LOADING_TIPS_1, typeof(ConfKey), rows.ValueOf(GameConstants.LOADING_TIPS_1)),
            (GameConstants.S1_COMPLETE_LEVELID, typeof(ConfLevelInfo), [rows.ValueOf(GameConstants.S1_COMPLETE_LEVELID)]),
            (GameConstants.SIGNIN7_HERO, typeof(ConfContractHero), [rows.ValueOf(GameConstants.SIGNIN7_HERO)]),
            (GameConstants.SIGNIN7_ITEM, typeof(ConfItem), [.. rows.ValueOf(GameConstants.SIGNIN7_ITEM)]),
            (GameConstants.TITAN_SERUM_DROP_LIST, typeof(ConfZombie), [.. titanDrops.Select(group => group.ElementAtOrDefault(1))]),
            (GameConstants.TITAN_SERUM_DROP_LIST, typeof(ConfItem), [.. titanDrops.SelectMany(group => group.Where((_, at) => at != 1))]),
        ];
        // An id of 0 means none and is skipped. The row built here only carries the constant's key
        // into the report.
        return from link in links
            from id in link.Ids.Distinct()
            where id is not 0 && rows.Get(link.Table, id) is null
            select RowProblem.NoRow(new ConfConstants { sn = link.Constant.Key }, "value", link.Table, id);
    }
}
