using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>A dictionary that also lists its values in the order in which they came.</summary>
public sealed partial class DicList<TKey, TValue> where TKey : notnull
{
    private readonly Dictionary<TKey, TValue> dic = [];
    private readonly List<TValue> list = [];

    public int Count => dic.Count;
    public Dictionary<TKey, TValue>.KeyCollection Keys => dic.Keys;

    /// <summary>Writing needs a key that is there, and moves its value to the end of the list.</summary>
    public TValue this[TKey key]
    {
        get => dic[key];
        set
        {
            list.Remove(dic[key]);
            list.Add(dic[key] = value);
        }
    }

    // Positions have methods and no indexer, which integer keys would be mistaken for.
    public TValue GetAt(int index) => list[index];

    /// <summary>A key that is there keeps its value.</summary>
    public void Add(TKey key, TValue value)
    {
        if (dic.TryAdd(key, value)) list.Add(value);
    }

    public void Remove(TKey key)
    {
        if (dic.Remove(key, out var value)) list.Remove(value);
    }

    public void Clear()
    {
        dic.Clear();
        list.Clear();
    }

    public bool ContainsKey(TKey key) => dic.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => dic.TryGetValue(key, out value);

    public TValue[] GetValues() => [.. list];

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => dic.GetEnumerator();
}
