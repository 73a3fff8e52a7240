namespace Tessaroon.Rows;

/// <summary>Something that readers take for granted and no single link in the schema can say. Rules are found by themselves.</summary>
internal interface IRowRule
{
    IEnumerable<RowProblem> Check(GameRows rows);
}
