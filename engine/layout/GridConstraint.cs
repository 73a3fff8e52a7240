namespace Tessaroon.Engine;

/// <summary>What decides how many columns and rows a grid has.</summary>
public enum GridConstraint
{
    /// <summary>As many cells as fit along the start axis.</summary>
    Flexible,
    FixedColumns,
    FixedRows,
}
