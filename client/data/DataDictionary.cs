using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>The base of the player's collections: entries by key, with events. Until it is loaded, asking by key is an error.</summary>
public class DataDictionary<TKey, TValue> : ISessionState where TKey : notnull
{
    private readonly DicList<TKey, TValue> dataDictionary = new();

    public event Action<TValue[]>? OnLoad;
    public event Action<TValue>? OnAdd;
    public event Action<TValue>? OnUpdate;
    public event Action<TKey, TValue>? OnUpdateByKey;
    public event Action<TValue>? OnRemove;
    public event Action? OnClear;
    public event Action<int>? OnNumberChange;

    public int Length => dataDictionary.Count;
    public bool IsInit { get; private set; }

    /// <summary>The values; none before they are loaded.</summary>
    public TValue[] All => IsInit ? GetAllValues() : [];

    private DicList<TKey, TValue> Loaded => IsInit ? dataDictionary : throw new InvalidOperationException("this dictionary has not init.");

    [MaybeNull]
    public virtual TValue this[TKey key]
    {
        get => GetDataByKey(key);
        set => UpdateData(key, value);
    }

    /// <summary>A key that comes twice keeps its first value.</summary>
    public virtual DataOperateResult Load(TKey[]? keys, TValue[]? items)
    {
        if (keys is null || items is null || keys.Length != items.Length) return DataOperateResult.Error;
        dataDictionary.Clear();
        for (var i = 0; i < keys.Length; i++) dataDictionary.Add(keys[i], items[i]);
        IsInit = true;
        EventHelper.Do(OnLoad, items);
        return Counted();
    }

    public virtual DataOperateResult Load(IReadOnlyDictionary<TKey, TValue>? dic) => Load(dic?.Keys.ToArray(), dic?.Values.ToArray());

    public virtual DataOperateResult Add(TKey key, TValue value)
    {
        if (ContainsKey(key)) return DataOperateResult.HasItem;
        dataDictionary.Add(key, value);
        EventHelper.Do(OnAdd, value);
        return Counted();
    }

    public virtual DataOperateResult Remove(TKey key)
    {
        if (!Loaded.TryGetValue(key, out var value)) return DataOperateResult.NoFind;
        dataDictionary.Remove(key);
        EventHelper.Do(OnRemove, value);
        return Counted();
    }

    /// <summary>Afterwards it counts as not loaded.</summary>
    public virtual DataOperateResult Clear()
    {
        dataDictionary.Clear();
        IsInit = false;
        EventHelper.Do(OnClear);
        return Counted();
    }

    /// <summary>The entry moves to the end of the values.</summary>
    public virtual DataOperateResult UpdateData(TKey key, TValue value)
    {
        if (!ContainsKey(key)) return DataOperateResult.NoFind;
        dataDictionary[key] = value;
        EventHelper.Do(OnUpdateByKey, key, value);
        EventHelper.Do(OnUpdate, value);
        return DataOperateResult.Success;
    }

    public virtual bool ContainsKey(TKey key) => Loaded.ContainsKey(key);

    public virtual TValue? GetDataByKey(TKey key) => Loaded.TryGetValue(key, out var value) ? value : default;

    public virtual TValue GetDataByIndex(int index) => dataDictionary.GetAt(index);

    public virtual TKey[] GetAllKeys() => [.. Loaded.Keys];

    public virtual TValue[] GetAllValues() => Loaded.GetValues();

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => dataDictionary.GetEnumerator();

    /// <summary>A model that holds more than its entries lets go of that here too.</summary>
    public virtual void OnSessionEnded() => Clear();

    private DataOperateResult Counted()
    {
        EventHelper.Do(OnNumberChange, Length);
        return DataOperateResult.Success;
    }
}
