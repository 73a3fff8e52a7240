namespace Tessaroon.Config;

/// <summary>The column names rows of a table, by their key or by another of their columns.</summary>
public sealed class RefersToAttribute(Type rowType, string column = "sn") : LinkAttribute
{
    public Type RowType => rowType;

    public string Column => column;
}
