namespace Tessaroon.Config;

/// <summary>The rows of one table, in file order and by key.</summary>
internal sealed class TableContent<TRow, TKey>
    where TRow : IKeyedRow<TRow, TKey>
    where TKey : notnull
{
    public List<TRow> InOrder { get; } = [];

    public Dictionary<TKey, TRow> ByKey { get; } = [];

    public void Add_Item(TRow row)
    {
        var key = TRow.KeyOf(row);
        if (ByKey.TryAdd(key, row)) InOrder.Add(row);
        else ConfigUtil.LogWarning(FormattableString.Invariant($"duplicate key: {key}"));
    }
}
