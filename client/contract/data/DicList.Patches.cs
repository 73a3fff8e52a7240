namespace Tessaroon.Client;

public sealed partial class DicList<TKey, TValue>
{
    /// <summary>In the dictionary's order; <see cref="GetValues"/> has the list's.</summary>
    public Dictionary<TKey, TValue>.ValueCollection Values => dic.Values;

    public void SetAt(int index, TValue value)
    {
        var replaced = list[index];
        list[index] = value;
        foreach (var (key, _) in dic.Where(pair => EqualityComparer<TValue>.Default.Equals(pair.Value, replaced)).ToArray())
            dic[key] = value;
    }

    public bool ContainsValue(TValue value) => dic.ContainsValue(value);

    public TValue[] ToArray() => GetValues();

    public void Sort(Comparison<TValue> comparison) => list.Sort(comparison);
}
