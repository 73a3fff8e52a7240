using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Tessaroon.Config;

/// <summary>The static side of every row class: <c>ConfItem.Get(4001)</c>, <c>ConfItem.array</c>. Main thread only.</summary>
public abstract class ConfTable<TRow, TKey> : IConfRow
    where TRow : ConfTable<TRow, TKey>, IKeyedRow<TRow, TKey>, new()
    where TKey : notnull
{
    private static readonly Table<TRow, TKey> Shared = new();

    public static ITable Table => Shared;

    public static bool resLoaded => Shared.resLoaded;

    public static IReadOnlyList<string> segmentList => ConfFact.segmentList;

    /// <summary>The rows in file order. List and rows are shared with every other reader: never change them.</summary>
    public static List<TRow> array => Shared.Content.InOrder;

    public static Dictionary<TKey, TRow> dic => Shared.Content.ByKey;

    object IConfRow.Key => TRow.KeyOf((TRow)this);

    public static void Init() => Shared.Init();

    public static void LoadRes() => Init();

    /// <summary>For a patch that loads files itself: <c>ConfigUtil.LoadRes("Item.bytes", ConfItem.OnLoadFile)</c>.</summary>
    public static void OnLoadFile(string name, byte[]? data, long retCode) => Shared.OnLoadFile(name, data, retCode);

    /// <summary>Reads the next row and adds it.</summary>
    public static void Add_Item(ReadStream rs) => Shared.Content.Add_Item(TRow.Read(rs));

    public static void Clear() => Shared.Clear();

    public static TRow? Get(TKey? id) => GetConfig(id, out var config) ? config : null;

    public static bool GetConfig(TKey? id, [NotNullWhen(true)] out TRow? config)
    {
        config = null;
        return id is not null && dic.TryGetValue(id, out config);
    }

    /// <summary>Finds the first row whose column holds the value; without one, <paramref name="config"/> is a new empty row.</summary>
    public static bool GetConfig(string fieldName, object? fieldValue, out TRow config)
    {
        TRow? found = null;
        if (fieldValue is not null && Shared.Columns.FirstOrDefault(each => each.Name == fieldName) is { } column)
        {
            var wanted = column.Type.IsArray ? fieldValue : Convert.ChangeType(fieldValue, column.Type, CultureInfo.InvariantCulture);
            found = array.Find(row => wanted.Equals(column.ValueIn(row)));
        }

        config = found ?? new TRow();
        return found is not null;
    }
}
