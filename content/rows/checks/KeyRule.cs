/*
 * Reports two faults of keys: one used twice in a table, and a gap in the listed tables.
 */
namespace Tessaroon.Rows;

/// <summary>Keys are unique, and they run without a gap where readers count rows to find one.</summary>
internal sealed class KeyRule : IRowRule
{
    private static readonly (Type Table, int FirstKey)[] Runs =
    [
        (typeof(ConfHuman), 1), (typeof(ConfHeroBag), 1), (typeof(ConfAddTeam), 1), (typeof(ConfStrongholdLimit), 1),
        (typeof(ConfRaidRank), 1), (typeof(ConfEmoji), 1), (typeof(ConfBuildingZombies), 0),
    ];

    public IEnumerable<RowProblem> Check(GameRows rows)
    {
        // Get gives one row for a key, so a second row with that key is not the one it returns.
        var repeated =
            from row in rows.All
            where rows.Get(row.GetType(), row.Key) != row
            select RowProblem.In(row, "sn", "an earlier row has this key");
        // Order counts too: with keys 1, 2, 4 the third row is reported, as it must be 3.
        var outOfRun =
            from run in Runs
            from place in rows.Of(run.Table).Index()
            where !place.Item.Key.Equals(run.FirstKey + place.Index)
            select RowProblem.In(place.Item, "sn", $"keys run without a gap here, so this row must be {run.FirstKey + place.Index}");
        return repeated.Concat(outOfRun);
    }
}
