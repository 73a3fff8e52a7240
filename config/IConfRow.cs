namespace Tessaroon.Config;

/// <summary>A row of any table, for code that does not care which.</summary>
public interface IConfRow
{
    /// <summary>The column <c>sn</c>: a number or a text.</summary>
    object Key { get; }
}
