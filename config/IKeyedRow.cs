namespace Tessaroon.Config;

/// <summary>What the generator writes into each row class so that one machinery can load them all.</summary>
public interface IKeyedRow<TRow, TKey> : IConfRow
    where TKey : notnull
{
    static abstract int ColumnCount { get; }

    static abstract TKey KeyOf(TRow row);

    static abstract TRow Read(ReadStream rs);
}
