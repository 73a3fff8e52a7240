namespace Tessaroon.Rows;

/// <summary>The rows of all tables, apart from the game's loaded ones. Never changes, so any thread may read it.</summary>
public sealed class GameRows : IRowSource
{
    private static readonly Lazy<GameRows> AllSets = new(() => new(Implementations.Of<RowSet>().SelectMany(set => set.Collect())));

    private readonly Dictionary<Type, Array> byClass;
    private readonly Dictionary<(Type, object), IConfRow> byKey = [];

    public GameRows(IEnumerable<IConfRow> rows)
    {
        All = [.. rows];
        byClass = All.GroupBy(row => row.GetType()).ToDictionary(group => group.Key, group => TypedArray(group.Key, [.. group]));
        foreach (var row in All) byKey.TryAdd((row.GetType(), row.Key), row);
    }

    /// <summary>What the game is shipped with: the builder packs these rows, and the local server plays by them.</summary>
    public static GameRows Shipped => AllSets.Value;

    public IReadOnlyList<IConfRow> All { get; }

    /// <summary>A table's rows in file order.</summary>
    public IReadOnlyList<TRow> Of<TRow>()
        where TRow : class, IConfRow => (TRow[]?)byClass.GetValueOrDefault(typeof(TRow)) ?? [];

    public IReadOnlyList<IConfRow> Of(Type rowType) => (IConfRow[]?)byClass.GetValueOrDefault(rowType) ?? [];

    public TRow? Get<TRow>(int sn)
        where TRow : class, IKeyedRow<TRow, int> => (TRow?)Get(typeof(TRow), sn);

    public TRow? Get<TRow>(string sn)
        where TRow : class, IKeyedRow<TRow, string> => (TRow?)Get(typeof(TRow), sn);

    public IConfRow? Get(Type rowType, object sn) => byKey.GetValueOrDefault((rowType, sn));

    public T ValueOf<T>(Constant<T> constant) => constant.From(Get<ConfConstants>(constant.Key));

    /// <summary>The files of all tables, the empty ones too.</summary>
    public IEnumerable<TableFile> Files() => ConfFact.Tables.SelectMany(table => TableWriter.Write(table, Of(table.RowType)));

    TRow? IRowSource.Get<TRow>(int sn)
        where TRow : class => (TRow?)Get(typeof(TRow), sn);

    private static Array TypedArray(Type rowType, IConfRow[] rows)
    {
        var typed = Array.CreateInstance(rowType, rows.Length);
        rows.CopyTo(typed, 0);
        return typed;
    }
}
