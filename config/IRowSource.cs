namespace Tessaroon.Config;

/// <summary>Rows by their key, for rules that run on the game's loaded tables as well as on the server's rows.</summary>
public interface IRowSource
{
    TRow? Get<TRow>(int sn)
        where TRow : ConfTable<TRow, int>, IKeyedRow<TRow, int>, new();
}
