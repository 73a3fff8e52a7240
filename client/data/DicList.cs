using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>A dictionary that also lists its values in the order in which they came.</summary>
public sealed class DicList<TKey, TValue> where TKey : notnull
{
    private readonly Dictionary<TKey, TValue> dic = [];
    private readonly List<TValue> list = [];

    public int Count => dic.Count;
    public Dictionary<TKey, TValue>.KeyCollection Keys => dic.Keys;

    /// <summary>In the dictionary's order; <see cref="GetValues"/> has the list's.</summary>
    public Dictionary<TKey, TValue>.ValueCollection Values => dic.Values;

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

    public void SetAt(int index, TValue value)
    {
        var replaced = list[index];
        list[index] = value;
        foreach (var (key, _) in dic.Where(pair => EqualityComparer<TValue>.Default.Equals(pair.Value, replaced)).ToArray())
            dic[key] = value;
    }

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

    public bool ContainsValue(TValue value) => dic.ContainsValue(value);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => dic.TryGetValue(key, out value);

    public TValue[] GetValues() => [.. list];

    public TValue[] ToArray() => GetValues();

    public void Sort(Comparison<TValue> comparison) => list.Sort(comparison);

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => dic.GetEnumerator();
}
