/*
 * Describes a fault by table, row key and column, with two factories that take these from the row
 * itself.
 */
namespace Tessaroon.Rows;

/// <summary>Something wrong in one cell.</summary>
public sealed record RowProblem(string Table, object Row, string Column, string Fault)
{
    public static RowProblem In(IConfRow row, string column, string fault) => new(TableOf(row.GetType()), row.Key, column, fault);

    /// <summary>
    /// The row blamed is the one that holds the id, not the target.
    /// </summary>
    public static RowProblem NoRow(IConfRow row, string column, Type target, object id) =>
        In(row, column, $"{id} is not in the table {TableOf(target)}");

    public override string ToString() => $"{Table}, row {Row}, column {Column}: {Fault}";

    /// <summary>
    /// The row type must be known to ConfFact, or this throws.
    /// </summary>
    private static string TableOf(Type rowType) => ConfFact.GetTable(rowType.Name)!.Name;
}
