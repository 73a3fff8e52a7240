namespace Tessaroon.Config;

/// <summary>The tables that the game has loaded, as an <see cref="IRowSource"/>.</summary>
public sealed class LoadedRows : IRowSource
{
    private LoadedRows() { }

    public static LoadedRows Instance { get; } = new();

    public TRow? Get<TRow>(int sn)
        where TRow : ConfTable<TRow, int>, IKeyedRow<TRow, int>, new() => ConfTable<TRow, int>.Get(sn);
}
