/*
 * Collects problems from the links declared on columns, then from the rules that Implementations
 * finds. For each linked column, Follower builds one test, which then runs on each value that
 * NamedBy draws from the rows.
 */
namespace Tessaroon.Rows;

/// <summary>Finds every id that leads nowhere, every missing text and picture, and every broken rule, in one run.</summary>
public sealed class RowCheck(GameRows rows, Func<string, string, bool> iconSetHasPicture)
{
    public List<RowProblem> Run() =>
        [.. ConfFact.Tables.SelectMany(BrokenLinks), .. Implementations.Of<IRowRule>().SelectMany(rule => rule.Check(rows))];

    /// <summary>
    /// Zero, negative numbers, empty strings and null name nothing and are skipped; [5, 0, 5] gives
    /// a single 5.
    /// </summary>
    private static IEnumerable<object> NamedBy(object? cell) =>
        (cell is Array elements ? elements.Cast<object>() : [cell!]).Where(value => value is > 0 or string { Length: > 0 }).Distinct();

    private IEnumerable<RowProblem> BrokenLinks(ITable table) =>
        from column in table.Columns
        where column.Link is not null
        let follow = Follower(column)
        from row in rows.Of(table.RowType)
        from value in NamedBy(column.ValueIn(row))
        let problem = follow(row, value)
        where problem is not null
        select problem;

    private Func<IConfRow, object, RowProblem?> Follower(Column column)
    {
        switch (column.Link)
        {
            case RefersToAttribute link:
                // The link may point at a column other than the key. Its values are gathered once
                // per linking column, before the rows are walked.
                var target = ConfFact.GetTable(link.RowType.Name)!.Columns.Single(each => each.Name == link.Column);
                var known = rows.Of(link.RowType).Select(target.ValueIn).ToHashSet();
                return (row, id) => known.Contains(id) ? null : RowProblem.NoRow(row, column.Name, link.RowType, id);
            case PictureAttribute link:
                return (row, name) => link.IconSets.Any(set => iconSetHasPicture(set, (string)name))
                    ? null
                    : RowProblem.In(row, column.Name, $"no picture \"{name}\" in {string.Join(" or ", link.IconSets)}");
            // Any other kind of link is taken for a text key, so a new kind needs its own case
            // above.
            default:
                return (row, key) => rows.Get<ConfKey>((string)key) is null ? RowProblem.In(row, column.Name, $"no text \"{key}\"") : null;
        }
    }
}
